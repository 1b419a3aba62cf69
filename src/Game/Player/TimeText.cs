using System.Globalization;

namespace LadleLane.Game;

/// <summary>A time that a record keeps as text: UTC, month/day/year hours:minutes:seconds, wherever the player lives.</summary>
public static class TimeText
{
    private const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;

    public static string Write(DateTime time) => time.ToString(CultureInfo.InvariantCulture);

    public static DateTime? Read(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, Utc, out var time) ? time : null;
}
