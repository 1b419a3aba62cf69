namespace LadleLane.Game;

public static partial class NetworkManager
{
    private const int NetworkCheckPeriod = 1, SecondsOfPatience = 5, Retries = 3;

    /// <summary>Over every screen and popup: nothing else helps now.</summary>
    private const int AboveAll = 30000;

    private static int raisedMessages;

    /// <summary>Looks after the connection once a second, as long as the game runs.</summary>
    public static async Task PeriodicNetworkCheck()
    {
        while (true)
        {
            await Wait.Real(NetworkCheckPeriod);
            await CheckNetwork_Period();
        }
    }

    /// <summary>
    /// Done when the internet can be reached. After five seconds without it the game stops and the player is asked.
    /// </summary>
    public static async Task CheckNetwork_Period()
    {
        if (IsReachable()) return;
        await (PlatformUtil.IsDev ? LetDeveloperWork() : SitOutOutage());
    }

    /// <summary>Developers work on trains: they get a line in the log once a minute and nothing else.</summary>
    private static async Task LetDeveloperWork()
    {
        Log.Error(devCheck ? "DEV - 네트워크 x" : "네트워크에 연결되지 않는점이 감지되었으나 DEV버전이라 주기적 검사가 1분에 한번씩 돌도록 조정됩니다.");
        devCheck = true;
        await Wait.Real(60);
    }

    private static async Task SitOutOutage()
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.NetworkConnection_Period);
        using var unsaved = GameEtcController.blockSave_Network.Take();
        try
        {
            for (var second = 0; second < SecondsOfPatience && !IsReachable(); second++) await Wait.Real(1);
            using var stopped = IsReachable() ? null : Clocks.Stop();
            while (!IsReachable()) await AskToRetry();
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.NetworkConnection_Period);
        }
    }

    private static async Task AskToRetry()
    {
        for (var retry = 0; retry < Retries; retry++)
        {
            if (IsReachable()) return;
            await Insist("connection_is_bad", "Yes");
            await Wait.Real(0.1);
        }
        await Insist("connection_is_bad_quit", "OK");
        Device.Quit();
    }

    /// <summary>Waits for the press.</summary>
    private static Task Insist(string textId, string buttonId)
    {
        var told = OkPopup.Tell(TextUtil.GetLocalizingText(textId), buttonId);
        OkPopup.PunchScale();
        return OverEverything(told);
    }

    /// <summary>Whoever waits for the network has the busy indicator up, and under that a message could never be confirmed.</summary>
    private static async Task OverEverything(Task message)
    {
        var popup = Popups.Get("Ok")!;
        popup.Order = AboveAll;
        raisedMessages++;
        await message;
        if (--raisedMessages == 0) popup.Order = (int)popup.Rank;
    }
}
