namespace LadleLane.Game;

/// <summary>Where every countable thing the player does is reported, once.</summary>
public static partial class MissionUtil
{
    public static void AddValue(MissionType missionType, int value = 1)
    {
        UserData.DailyMission.AddValue((int)missionType, value);
        UserData.Achieve.AddValueAllTargetMission(missionType, value);
    }

    public static DailyMissionInfo? GetDailyMissionInfo(int id) =>
        TableDataManager.dicDailyMissionInfo.Values.FirstOrDefault(mission => mission.DailyMissionId == id);

    /// <summary>Every mission that the player's cat points have opened; from then on each has a record.</summary>
    public static List<(int id, int count, bool completed, bool claimed)> GetAllMyDailyMissionProgress() =>
        [.. TableDataManager.dicDailyMissionInfo.Values.Where(mission => mission.RequiredCatPoint <= UserData.Info.CatPoint).Select(Progress)];

    public static AchievementInfo? GetAchievementInfo(int id) =>
        TableDataManager.dicAchievementInfo.GetValueOrDefault(id.ToString());

    public static List<AchievementInfo> GetAllAchieveInfo() => [.. TableDataManager.dicAchievementInfo.Values];

    /// <summary>The step that follows the given one in its chain.</summary>
    public static AchievementInfo? FindNextAchieveMissionData(int id) =>
        TableDataManager.dicAchievementInfo.Values.FirstOrDefault(step => step.StartAchievementId == id);

    private static (int, int, bool, bool) Progress(DailyMissionInfo mission)
    {
        var (count, claimed) = UserData.DailyMission.GetState(mission.DailyMissionId);
        return (mission.DailyMissionId, count, count >= mission.DailyMissionCount, claimed);
    }
}
