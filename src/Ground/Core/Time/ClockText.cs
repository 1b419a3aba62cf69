namespace LadleLane.Game;

/// <summary>How the shop writes a time that is left. What is over reads as nothing left.</summary>
internal static class ShopClock
{
    public static string Hours(TimeSpan left) => left > TimeSpan.Zero ? $"{(int)left.TotalHours:00}:{left:mm\\:ss}" : "00:00:00";

    public static string Minutes(TimeSpan left) => left > TimeSpan.Zero ? $"{(int)left.TotalMinutes:00}:{left:ss}" : "00:00";
}
