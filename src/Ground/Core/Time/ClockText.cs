namespace LadleLane.Game;

/// <summary>A time that runs, in digits. What is over reads as nothing left.</summary>
public static class ClockText
{
    public static string Hours(TimeSpan left) => left > TimeSpan.Zero ? $"{(int)left.TotalHours:00}:{left:mm\\:ss}" : "00:00:00";

    public static string Minutes(TimeSpan left) => left > TimeSpan.Zero ? $"{(int)left.TotalMinutes:00}:{left:ss}" : "00:00";
}
