namespace LadleLane.Tests;

public sealed class StartUpTests
{
    [Fact]
    public void The_street_wakes_up_step_by_step()
    {
        var steps = new List<string>();
        Street.Load();
        Log.Sink = (_, line) =>
        {
            if (line.StartsWith("main_flow")) steps.Add(line["main_flow main_step=".Length..]);
        };
        Street.Open();
        Street.Run(20);
        Assert.Equal(
        [
            "1_SetCamera", "2_MainBGM", "3_InitArea", "4_LoadingBuilding", "5_SetPath", "6_SetOwnerCat", "7_ShowLogo", "8_SpawnCustomer",
            "9_SpawnChef", "10_SpawnServer", "11_InitIAP", "12_InitOther", "13_InitTutorial",
        ], steps);
    }

    [Fact]
    public void After_a_sleep_the_gold_is_offered_before_anything_saves()
    {
        Street.Load();
        TimeUtil.Initialize().Forget();
        Street.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize, 30));
        UserData.Cooking.Create(1);
        UserData.Info.StampLastPlayedTime(TimeUtil.NowUnixSeconds);
        GameEtcController.blockSave_Network = false;
        var (gold, blocked) = (UserData.Info.Gold, false);
        TimeUtil.OnWakeAction += _ => blocked = GameEtcController.blockSave;
        GameLoop.Step(Street.Frame, Clocks.UtcNow.AddHours(1));
        Assert.True(blocked);
        Assert.True(Street.RunUntil(() => Popups.IsUp("Offline Popup"), 5));
        Street.Run(15);
        Assert.True(GameEtcController.blockSave);

        Popups.Get("Offline Popup")!.Get<OfflinePopup>()!.ClaimReward();
        Assert.True(UserData.Info.Gold > gold);
        Street.Run(1);
        Assert.False(GameEtcController.blockSave);
        GameEtcController.blockSave_Network = true;
    }
}
