using R3;

namespace LadleLane.Tests;

/// <summary>The clock jumps while the street is open.</summary>
public sealed class WakingTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    private int resets;

    public WakingTests()
    {
        Street.Load(folder.FullName);
        UserData.Cooking.Create(1);
        TimeUtil.Initialize().WaitFor();
        Street.Enter();
        Street.Run(12);
        G.Msg.Receive<OnDailyReset>().Subscribe(_ => resets++);
    }

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void A_night_of_sleep_brings_one_new_day_and_gold_that_no_save_takes_away()
    {
        GameLoop.Step(Street.Frame, Clocks.UtcNow.AddHours(20));
        Street.Run(15);
        Assert.Equal((1, true), (resets, Popups.IsUp(OfflinePopup.popupName)));

        Street.Load(folder.FullName);
        GameLoop.Step(Street.Frame, Clocks.UtcNow.AddHours(20));
        TimeAway.Remember();
        Assert.True(OfflineUtil.CanCollect);
    }

    /// <summary>A day that has begun already doesn't begin again, and nobody was away.</summary>
    [Fact]
    public void A_clock_that_was_ahead_and_is_set_right_takes_the_game_back_with_it()
    {
        GameLoop.Step(Street.Frame, Clocks.UtcNow.AddDays(3));
        Street.Run(1);
        Finger.Press("goNormalRewardBtn");
        Street.Run(12);
        UserData.Info.GoldBuffExpiredTimestamp = TimeUtil.NowUnixSeconds + 1200;
        var (days, gold) = (0, UserData.Info.Gold);
        TimeUtil.OnDayAction += () => days++;
        resets = 0;

        GameLoop.Step(Street.Frame, Clocks.UtcNow.AddDays(-3));
        Street.Run(3);
        Assert.Equal(Clocks.UtcNow, TimeUtil.Now, TimeSpan.FromSeconds(2));
        Assert.InRange(AdsGoldBuff.GetRemainBuffTime().TotalSeconds, 1190, 1210);
        Assert.Equal((false, 0, 0, gold), (Popups.IsUp(OfflinePopup.popupName), days, resets, UserData.Info.Gold));

        GameLoop.Step(Street.Frame, DailyTimeController.GetEndTimeOf(TimeUtil.Now).AddSeconds(-30));
        Street.Run(40);
        Assert.Equal((1, true), (days, resets > 0));
    }

    [Fact]
    public void The_daily_reset_follows_a_clock_that_is_set()
    {
        TimeUtil.AddTime(DailyTimeController.GetRemainTimeBeforeToReset(TimeUtil.Now) - 5);
        Street.Run(3);
        Assert.Equal(0, resets);
        Street.Run(5);
        Assert.Equal(1, resets);
    }
}
