namespace LadleLane.Desktop;

/// <summary>
/// The world is drawn at twice the window's width and height and then shrunk, wherever the machine can keep that up:
/// a face is a dozen pixels wide, and only so does it stay a face. Large windows need it least.
/// </summary>
internal sealed class Supersampling(bool hasCard)
{
    /// <summary>Pixels of the window that can be drawn fourfold in time.</summary>
    private const int ByCard = 4_200_000, ByOneCore = 80_000;

    private int most = hasCard ? ByCard : ByOneCore * Environment.ProcessorCount;

    /// <summary>Pixels of the world along one of the window.</summary>
    public int FactorFor(int width, int height) => width * height <= most ? 2 : 1;

    /// <summary>For good: a street that turns fine and coarse by turns would be worse than a coarse one.</summary>
    public void GiveUp() => most = 0;
}
