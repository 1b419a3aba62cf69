namespace LadleLane.Tests;

public class MissionTests : PlayerTests
{
    private readonly List<string> told = [];

    public MissionTests()
    {
        TableDataManager.dicDailyMissionInfo = new()
        {
            ["1"] = new() { DailyMissionId = 1, DailyMissionCount = 3, RewardItemId = "gem", RewardItemCount = 5 },
            ["2"] = new() { DailyMissionId = 2, DailyMissionCount = 1, RewardItemId = "no such item", RewardItemCount = 5 },
        };
        TableDataManager.dicAchievementInfo = new()
        {
            ["801"] = new() { AchievementId = 801, RewardItemId = "gem", RewardItemCount = 10 },
            ["802"] = new() { AchievementId = 802, StartAchievementId = 801, RewardItemId = "gem", RewardItemCount = 20 },
        };
        UserData.Achieve.OnChangedMissionData += id => told.Add($"changed {id}");
        UserData.Achieve.OnClaimedMissionData += id => told.Add($"claimed {id}");
    }

    [Fact]
    public void One_report_counts_for_the_day_and_for_the_chain()
    {
        MissionUtil.AddValue(MissionType.CellFood, 2);
        MissionUtil.AddValue(MissionType.CellFood);
        MissionUtil.AddValue(MissionType.WatchMovieAds);
        Assert.Equal([(1, 3, false), (9, 1, false)], UserData.DailyMission.GetAllState());
        Assert.Equal([(801, 3, false)], UserData.Achieve.GetAllState());
        Assert.Equal((0, false), UserData.Achieve.GetState(802));
    }

    [Fact]
    public void A_chain_moves_on_with_its_count_ends_and_opens_again_when_it_grows()
    {
        MissionUtil.AddValue(MissionType.CellFood, 7);
        told.Clear();
        Assert.True(UserData.Achieve.Claim(801));
        Assert.Equal(["changed 801", "claimed 801"], told);
        Assert.True(UserData.Achieve.Claim(802));
        Assert.False(UserData.Achieve.Claim(802));
        Assert.Equal([(802, 7, true)], UserData.Achieve.GetAllState());
        Assert.Equal(30, UserData.Info.Gem);

        TableDataManager.dicAchievementInfo["803"] = new() { AchievementId = 803, StartAchievementId = 802 };
        UserData.Achieve.RefreshAchieveDataForHasClaim();
        Assert.Equal([(803, 7, false)], UserData.Achieve.GetAllState());
    }

    [Fact]
    public void A_daily_mission_pays_once_a_day()
    {
        Assert.False(UserData.DailyMission.Claim(1));
        MissionUtil.AddValue(MissionType.CellFood, 3);
        Assert.True(UserData.DailyMission.Claim(1));
        Assert.False(UserData.DailyMission.Claim(1));
        GoTo("2025-06-02 00:00:00");
        UserData.DailyMission.ResetIfCan();
        Assert.Equal((0, false), UserData.DailyMission.GetState(1));
        Assert.True(UserData.DailyMission.Claim(1));
        Assert.Equal(2, UserData.DailyMission.GetAllMissions()[0].claimedCount);
        Assert.Equal(10, UserData.Info.Gem);
    }

    [Fact]
    public void A_goal_is_announced_each_day_also_when_yesterdays_reward_was_left()
    {
        var announced = 0;
        MissionUtil.Initialize();
        MissionUtil.OnCompleteMomentAction += () => announced++;
        foreach (var day in (string[])["2025-06-02", "2025-06-03"])
        {
            GoTo(day + " 00:00:00");
            UserData.DailyMission.ResetIfCan();
            UserData.DailyMission.AddValue(1, 3);
            UserData.DailyMission.AddValue(1, 1);
        }
        Assert.Equal(2, announced);
    }

    [Fact]
    public void A_reward_that_does_not_exist_leaves_the_claim_open()
    {
        MissionUtil.AddValue(MissionType.PiggyBank);
        Assert.False(UserData.DailyMission.Claim(2));
        Assert.Equal((1, false), UserData.DailyMission.GetState(2));
    }

    [Theory]
    [InlineData(-1, true)]
    [InlineData(0, true)]
    [InlineData(3_600, false)]
    [InlineData(86_400, false)]
    [InlineData(90_000, true)]
    public void A_day_is_over_when_its_time_has_come_or_cannot_be_true(int secondsAhead, bool isOver)
    {
        MissionUtil.AddValue(MissionType.CellFood);
        UserData.Info.NextResetDailyMissionTimestamp = TimeUtil.NowUnixSeconds + secondsAhead;
        UserData.DailyMission.ResetIfCan();
        Assert.Equal(isOver ? 0 : 1, UserData.DailyMission.GetState(1).count);
    }

    [Theory]
    [InlineData("CraftingTable", null, 2)]
    [InlineData("craftingtable", "7", 2)]
    [InlineData("CraftingTable", "8", 0)]
    [InlineData("UpgradeTable", null, 0)]
    [InlineData("nonsense", null, 0)]
    public void The_guide_mission_counts_what_it_asks_for(string type, string? condition, int count)
    {
        TableDataManager.dicGuideMissionInfo = new()
        {
            ["1"] = new() { MissionIdx = 1, MissionType = type, MissionConditionId = condition },
        };
        UserData.Info.GuidMissionIdx = 1;
        Deeds.Report(MissionType.CraftingTable, 2, 7);
        Assert.Equal(count, UserData.Info.GuideMissionCount);
    }
}
