namespace LadleLane.Tests;

public sealed class ConnectionTests
{
    private readonly List<string> told = [];
    private bool online = true;

    public ConnectionTests()
    {
        Street.Load();
        GameEtcController.Reset();
        Device.Quit = () => told.Add("quit");
        NetworkManager.IsReachable = () => online;
        NetworkManager.PeriodCheckStart().WaitFor();
        TestGame.Run(1.5, 0.1);
        online = false;
    }

    [Fact]
    public void A_short_break_only_makes_the_player_wait()
    {
        TestGame.Run(3, 0.1);
        Assert.Equal((true, true, 1f), (LoadingIndicator.GetPopup().IsUp, GameEtcController.blockSave, Clocks.Scale));
        online = true;
        TestGame.Run(1.5, 0.1);
        Assert.Equal((false, false, false), (LoadingIndicator.GetPopup().IsUp, GameEtcController.blockSave, Popups.IsUp("Ok")));
    }

    [Fact]
    public void What_others_have_stopped_stays_so_when_the_network_is_back()
    {
        using var film = Clocks.Stop();
        using var request = GameEtcController.blockSave_Network.Take();
        TestGame.Run(7, 0.1);
        online = true;
        Finger.Press("Ok/okBtn");
        TestGame.Run(1.5, 0.1);
        Assert.Equal((false, true, 0f), (LoadingIndicator.GetPopup().IsUp, GameEtcController.blockSave, Clocks.Scale));
    }

    [Fact]
    public void A_long_one_stops_the_game_and_asks_three_times()
    {
        for (var time = 0; time < 3; time++)
        {
            TestGame.Run(time == 0 ? 7 : 0.5, 0.1);
            Assert.Equal((TextUtil.GetLocalizingText("connection_is_bad"), 0f), (Screens.FindByName("description")!.Says, Clocks.Scale));
            Finger.Press("Ok/okBtn");
        }
        TestGame.Run(0.5, 0.1);
        Finger.Press("Ok/okBtn");
        TestGame.Run(0.2, 0.1);
        Assert.Equal(["quit"], told);
    }
}
