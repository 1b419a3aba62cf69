namespace LadleLane.Tests;

public sealed class MissionScreenTests : OpenStreetTests
{
    private const string Button = nameof(MissionPopupButton), Popup = MissionPopup.popupName;

    [Fact]
    public void A_daily_goal_is_announced_once_claimed_once_and_begins_anew_at_midnight()
    {
        Start(TenDishesADay);
        var announced = 0;
        MissionUtil.OnCompleteMomentAction += () => announced++;
        Serve(9);
        Assert.Equal((0, false), (announced, HasDot(Button)));
        Serve(1);
        Assert.Equal((5, true), (CountPulses(), HasDot(Button)));

        var gems = UserData.Info.Gem;
        Press(Button);
        Assert.Equal((true, false), Dots());
        Press("mission 1/receiveBtn");
        Serve(2);
        Assert.Equal((1, gems + 7, "12/10", false), (announced, UserData.Info.Gem, Says(Popup, "mission 1", "fillText"), HasDot(Button)));
        Assert.Equal("mission 1", Rows().First());

        Restart(TenDishesADay);
        Press(Button);
        Assert.Equal(("mission 1", "12/10"), (Rows().Last(), Says(Popup, "mission 1", "fillText")));
        Assert.Null(Screens.FindPressable("mission 1/receiveBtn"));

        Press("achieveTab");
        TimeUtil.AddTime((int)DailyResetContentUtil.GetNextResetTime().TotalSeconds);
        Street.Run(0.5);
        Assert.Equal(("0/10", Text("Update_Screen_Message")), (Says(Popup, "mission 1", "fillText"), Toast));
    }

    [Fact]
    public void An_achievement_goes_on_to_its_next_step_with_the_same_count()
    {
        Start(() =>
        {
            foreach (var (id, goal) in new[] { ("801", 10), ("802", 30), ("803", 100) })
                TableDataManager.dicAchievementInfo[id].AchievementCount = goal;
        });
        Serve(35);
        Press(Button);
        Assert.Equal((false, true), Dots());
        Press("achieveTab");
        foreach (var shown in new[] { "35/10", "35/30" })
        {
            Assert.Equal(shown, Says(Popup, "mission 801", "fillText"));
            Press("mission 801/receiveBtn");
        }
        Assert.Equal(("35/100", false), (Says(Popup, "mission 801", "fillText"), HasDot(Button)));
    }

    [Fact]
    public void A_mission_beyond_the_players_fame_is_neither_listed_nor_dotted()
    {
        Start(() => TableDataManager.dicDailyMissionInfo["5"].RequiredCatPoint = 3);
        UserData.DailyMission.AddValue((int)MissionType.ClaimTip, 1000);
        Press(Button);
        Assert.False(HasDot(Button));
        Assert.DoesNotContain("mission 5", Rows());
    }

    private static void TenDishesADay()
    {
        var dishes = TableDataManager.dicDailyMissionInfo["1"];
        dishes.DailyMissionCount = 10;
        dishes.RewardItemCount = 7;
    }

    private static void Serve(int dishes)
    {
        for (var i = 0; i < dishes; i++) MissionUtil.AddValue(MissionType.CellFood);
    }

    private static (bool Today, bool Achievements) Dots() =>
        (Find(Popup, "dailyRedDot").ActiveSelf, Find(Popup, "achieveRedDot").ActiveSelf);

    private static List<string> Rows() =>
        [.. Find(Popup).Below().OfType<MissionCell>().Where(row => row.ActiveSelf).Select(row => row.Name)];

    /// <summary>Each pulse begins larger than the one before it ended.</summary>
    private static int CountPulses()
    {
        var circle = Find(Button, "imgNotiCircle");
        var pulses = 0;
        for (var last = 0f; circle.ActiveSelf; Street.Run(Street.Frame))
        {
            if (circle.LocalScale.X > last) pulses++;
            last = circle.LocalScale.X;
        }
        return pulses;
    }
}
