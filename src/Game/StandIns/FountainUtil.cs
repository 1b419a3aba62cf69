namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static class FountainUtil
{
    public static void Initialize()
    {
    }

    public static TimeSpan GetRemainCompleteTime() => TimeSpan.Zero;

    public static TimeSpan GetRemainTime_ForMax() => TimeSpan.Zero;
}
