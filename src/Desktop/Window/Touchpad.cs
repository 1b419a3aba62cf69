namespace LadleLane.Desktop;

/// <summary>
/// Macs and Wayland desktops tell how far two fingers went on a touchpad. SDL makes a click of a mouse's wheel of every ten points, and
/// doesn't say which of the two was used.
/// </summary>
internal sealed class Touchpad(bool isOnMac)
{
    public const int PointsInAClick = 10;

    /// <summary>The finest wheels tell so many parts of a click.</summary>
    private const int WheelParts = 120;

    /// <summary>By chance fingers go as far as a wheel would, but not for so many seconds in a row.</summary>
    private const double Chance = 0.25;

    private double lastSure = double.NegativeInfinity;

    /// <param name="clicks">What SDL made of it.</param>
    /// <param name="now">In seconds.</param>
    public bool WasMoved(float clicks, double now)
    {
        // On a Mac fingers go by whole points, and a wheel never does: it counts in tenths of a line that are a little too long.
        if (isOnMac ? float.IsInteger(clicks * PointsInAClick) : !IsWhole(clicks * WheelParts)) lastSure = now;
        return now - lastSure < Chance;
    }

    private static bool IsWhole(float parts) => Math.Abs(parts - MathF.Round(parts)) < 0.002f;
}
