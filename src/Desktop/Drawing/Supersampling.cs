using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// The world is drawn at twice the window's width and height and then shrunk, wherever the machine can keep that up:
/// a face is a dozen pixels wide, and only so does it stay a face. Large windows need it least.
/// </summary>
internal sealed class Supersampling(GL gl)
{
    /// <summary>Pixels of the window that can be drawn fourfold in time.</summary>
    private const int ByCard = 4_200_000, ByOneCore = 80_000;

    private readonly int most = GlState.IsSoftware(gl) ? ByOneCore * Environment.ProcessorCount : ByCard;

    /// <summary>Pixels of the world along one of the window.</summary>
    public int FactorFor(int width, int height) => width * height <= most ? 2 : 1;
}
