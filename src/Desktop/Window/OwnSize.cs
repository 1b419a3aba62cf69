namespace LadleLane.Desktop;

/// <summary>
/// The size that a window has when nothing stretches it. One that is being maximised changes first and says why later, on some
/// desktops in several steps: a size counts only once it has stood for a while, or when it is the last.
/// </summary>
internal sealed class OwnSize
{
    private const double Seconds = 0.5;

    private (int Width, int Height)? newest, settled;
    private double since;

    /// <summary>None while the window has had none.</summary>
    public (int Width, int Height)? Last => newest ?? settled;

    /// <param name="size">None while the window is maximised, minimised or fills the screen.</param>
    /// <param name="now">In seconds.</param>
    public void Note((int Width, int Height)? size, double now)
    {
        if (size != newest) (newest, since) = (size, now);
        else if (now - since >= Seconds) settled = size ?? settled;
    }
}
