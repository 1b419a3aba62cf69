namespace LadleLane.Game;

/// <summary>Stands in until season events can be played.</summary>
public static partial class SeasonEventUtil
{
    public static void EventSetting(string eventUid, bool isProgress)
    {
    }

    public static bool IsActiveOrProgress(string eventUid) => false;

    public static Task NavigateToSeasonEvent(string eventUid) => Task.CompletedTask;
}
