namespace LadleLane.Game;

/// <summary>Where every countable thing the player does is reported, once.</summary>
public static partial class MissionUtil
{
    public static void AddValue(MissionType missionType, int value = 1)
    {
    }
}
