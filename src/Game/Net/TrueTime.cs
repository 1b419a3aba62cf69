namespace LadleLane.Game;

/// <summary>Sets the game's clock by the network, which the clock itself knows nothing of.</summary>
public static class TrueTime
{
    extension(TimeUtil)
    {
        public static async Task Initialize()
        {
            TimeUtil.Set(Clocks.UtcNow);
            await TimeUtil.RefreshNowTime();
            TimeUtil.OneSecondActionStart();
            TimeUtil.OnWakeAction -= CorrectAfterSleep;
            TimeUtil.OnWakeAction += CorrectAfterSleep;
            TimeUtil.OnSetBackAction -= FollowClockBack;
            TimeUtil.OnSetBackAction += FollowClockBack;
        }

        /// <summary>Without an answer the game can't be played fairly: the player is told, and confirming it ends the game.</summary>
        public static async Task RefreshNowTime()
        {
            if (!await Ask()) OkPopup.Show("error_600_9997", "OK", QuitSoon);
        }
    }

    /// <summary>The device may have been set to another time meanwhile; without an answer its time is good enough.</summary>
    private static void CorrectAfterSleep(TimeSpan away) => Ask().Forget();

    private static void FollowClockBack() => AskOrTrustDevice().Forget();

    private static async Task AskOrTrustDevice()
    {
        if (!await Ask()) TimeUtil.Set(Clocks.UtcNow);
    }

    private static async Task<bool> Ask()
    {
        var (isKnown, time) = await NetworkManager.GetInternetTime();
        if (isKnown) TimeUtil.Set(time);
        return isKnown;
    }

    private static async Task QuitSoon()
    {
        await Wait.Unscaled(0.5);
        Device.Quit();
    }
}
