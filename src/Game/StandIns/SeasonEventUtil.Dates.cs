namespace LadleLane.Game;

/// <summary>Stands in until the events write their own dates.</summary>
public static partial class SeasonEventUtil
{
    public static int[] ParseToIntArray(DateTime time) => [time.Year, time.Month, time.Day, time.Hour, time.Minute, time.Second];
}
