namespace LadleLane.Tests;

internal static class MissionRules
{
    public const string TooDear = "will take a day's gold and more";

    private const string NoIcon = "a text can't hold this item's icon";

    /// <summary>
    /// Levels become dearer faster than the street earns: after two months, one takes a sixtieth of a day's gold. What counts on for ever
    /// must not ask for more than a quarter of it.
    /// </summary>
    private const int LevelsForAQuarterDay = 15;

    /// <summary>The next step is in sight: at most so many times the last one, or the usual first one.</summary>
    private const int LongStep = 10, FirstStep = 10;

    /// <summary>Each counted deed has a hundred ids of its own.</summary>
    private static readonly int[] blocks = [1, 201, 301, 401, 501, 601, 701, 801, 901, 1001, 1101, 1201, 1301, 1401];

    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicDailyMissionInfo)
            .Each("daily_mission_id", row => row.DailyMissionId is (>= 1 and <= 16) or 18, "no such deed is reported")
            .Each("daily_mission_id", row => MostOf((MissionType)row.DailyMissionId) == int.MaxValue,
                "runs out one day, and from then on the mission can never be done")
            .Each("daily_mission_count", row => IsADaysWork((MissionType)row.DailyMissionId, row.DailyMissionCount), TooDear)
            .Each("reward_item_id", row => TextSpriteUtil.IconOf(row.RewardItemId) is not null, NoIcon)
            .Each("daily_mission_count", row => row.DailyMissionCount > 0, "must be above 0");
        Achievements(faults);
        GuideRules.Run(faults);
        faults.Of(TableDataManager.dicAttendanceInfo)
            .CountsUp("index", row => row.Index)
            .Whole(() => TableDataManager.dicAttendanceInfo.Count >= 7, "a board has seven days");
        faults.Of(TableDataManager.dicFriendsInviteInfos).CountsUp("index", row => row.Index);
    }

    /// <summary>How often a deed can be done in a whole game. The last guest of the table is never offered.</summary>
    public static int MostOf(MissionType? deed) => deed switch
    {
        MissionType.JoinCustomer => CatUtil.GetBalanceCustomerCount() - 1,
        MissionType.JoinChef => TableDataManager.dicChefInfo.Count,
        MissionType.JoinServer => TableDataManager.dicWaiterfInfo.Count,
        MissionType.CraftingCookArea => TableDataManager.dicCookingInfo.Count,
        MissionType.CraftingTable => TableDataManager.dicTableInfo.Count,
        MissionType.Training => TableDataManager.dicTrainingInfo.Values.Sum(row => row.MaxLevel),
        _ => int.MaxValue,
    };

    public static bool IsADaysWork(MissionType? deed, int count) =>
        deed is not (MissionType.UpgradeCookArea or MissionType.UpgradeTable) || count <= LevelsForAQuarterDay;

    private static bool IsWithinReach(AchievementInfo step) => Enum.GetValues<MissionType>()
        .Where(deed => AchievementBlocks.StepsOf(deed)?.Contains(step.AchievementId) == true)
        .All(deed => step.AchievementCount <= MostOf(deed));

    private static void Achievements(Faults faults)
    {
        var steps = TableDataManager.dicAchievementInfo;
        faults.Of(steps)
            .Each("reward_item_id", step => TextSpriteUtil.IconOf(step.RewardItemId) is not null, NoIcon)
            .Whole(() => blocks.All(block => steps.Values.Count(step => step.StartAchievementId == 0 && Block(step) == block) == 1),
                "each deed's block of ids needs exactly one first step")
            .Each("start_achievement_id", step => step.StartAchievementId == 0
                || Before(step) is { } before && Block(before) == Block(step), "leads to no step of the same deed")
            .Each("achievement_count", step => step.AchievementCount > (Before(step)?.AchievementCount ?? 0),
                "the count goes on along the chain, so each step asks for more")
            .Each("achievement_count", step => step.AchievementCount <= (Before(step)?.AchievementCount ?? FirstStep) * LongStep,
                "is a wild jump from the step before")
            .Each("achievement_count", step => IsWithinReach(step), "asks for more than the game holds");

        static int Block(AchievementInfo step) => (step.AchievementId - 1) / 100 * 100 + 1;
        AchievementInfo? Before(AchievementInfo step) => steps.GetValueOrDefault(step.StartAchievementId.ToString());
    }
}
