namespace LadleLane.Desktop;

/// <summary>
/// Some Wayland desktops don't say that nobody sees a window. They only take none of its pictures, and SDL gives up on each after 50 ms.
/// </summary>
internal sealed class HiddenWindow
{
    private const double GivenUp = 0.049;

    /// <summary>Half a second in all. It isn't timed, so that a slow machine, which draws in between, has longer to take one.</summary>
    private const int Enough = 10;

    private int lost;
    private double next;

    public bool IsHidden => lost >= Enough;

    /// <summary>Once a second a picture finds out. By then a desktop that shows the window has long taken the one before.</summary>
    /// <param name="now">In seconds.</param>
    public bool TriesAgain(double now)
    {
        if (!IsHidden || now < next) return false;
        next = now + 1;
        return true;
    }

    /// <param name="waited">For how many seconds the desktop didn't take a picture.</param>
    public void Note(double waited) => lost = waited < GivenUp ? 0 : lost + 1;
}
