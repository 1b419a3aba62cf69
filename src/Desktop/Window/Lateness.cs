namespace LadleLane.Desktop;

/// <summary>Tells a machine that can't keep up from one that stumbles now and then.</summary>
internal sealed class Lateness
{
    /// <summary>Seconds of late frames, less those that came in time.</summary>
    private const double Patience = 4;

    /// <summary>However long a frame takes, it is one stumble: a screen is loaded, or the computer slept.</summary>
    private const double Stumble = 0.1;

    private const double Tolerance = 1.25;

    private double late;

    public bool IsLasting => late > Patience;

    /// <param name="took">Seconds from the frame before to this one.</param>
    /// <param name="wanted">What they should have been.</param>
    public void Note(double took, double wanted) =>
        late = Math.Max(0, late + (took > wanted * Tolerance ? Math.Min(took, Stumble) : -took));
}
