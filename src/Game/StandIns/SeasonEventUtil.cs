namespace LadleLane.Game;

/// <summary>Stands in until food earns candy in season events.</summary>
public static partial class SeasonEventUtil
{
    public static void EventSetting(string eventUid, bool isProgress)
    {
    }
}
