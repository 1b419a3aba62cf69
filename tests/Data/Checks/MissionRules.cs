namespace LadleLane.Tests;

internal static class MissionRules
{
    /// <summary>Each counted deed has a hundred ids of its own.</summary>
    private static readonly int[] blocks = [1, 201, 301, 401, 501, 601, 701, 801, 901, 1001, 1101, 1201, 1301, 1401];

    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicDailyMissionInfo)
            .Each("daily_mission_id", row => Enum.IsDefined((MissionType)row.DailyMissionId), "there is no such deed to count")
            .Each("daily_mission_count", row => row.DailyMissionCount > 0, "must be above 0");
        Achievements(faults);
        GuideMissions(faults);
        faults.Of(TableDataManager.dicAttendanceInfo)
            .CountsUp("index", row => row.Index)
            .Whole(() => TableDataManager.dicAttendanceInfo.Count >= 7, "a board has seven days");
        faults.Of(TableDataManager.dicFriendsInviteInfos).CountsUp("index", row => row.Index);
    }

    private static void Achievements(Faults faults)
    {
        var steps = TableDataManager.dicAchievementInfo;
        faults.Of(steps)
            .Whole(() => blocks.All(block => steps.Values.Count(step => step.StartAchievementId == 0 && Block(step) == block) == 1), "each deed's block of ids needs exactly one first step")
            .Each("start_achievement_id", step => step.StartAchievementId == 0 || Before(step) is { } before && Block(before) == Block(step), "leads to no step of the same deed")
            .Each("achievement_count", step => step.AchievementCount > (Before(step)?.AchievementCount ?? 0), "the count goes on along the chain, so each step asks for more");

        static int Block(AchievementInfo step) => (step.AchievementId - 1) / 100 * 100 + 1;
        AchievementInfo? Before(AchievementInfo step) => steps.GetValueOrDefault(step.StartAchievementId.ToString());
    }

    private static void GuideMissions(Faults faults)
    {
        var missions = TableDataManager.dicGuideMissionInfo;
        faults.Of(missions)
            .CountsUp("missionIdx", row => row.MissionIdx)
            .Each("mission_type", row => Enum.TryParse<MissionType>(row.MissionType, true, out _), "there is no such deed to count")
            .Each("mission_condition_id", row => row.UiType != "A" || int.TryParse(row.MissionConditionId, out _), "a mission of kind A names what it is about")
            .Whole(() => TableDataManager.dicExtendInfo.Values.All(area => missions.Values.Any(row =>
                row.RepeatType && row.AreaStartLevel <= area.ExtendId && area.ExtendId <= row.AreaEndLevel)), "every area needs a mission that can be repeated, or the chain runs dry");
    }
}
