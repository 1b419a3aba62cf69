namespace LadleLane.Game;

/// <summary>The cotton-candy seller, whom every player gets, and the clock of her takings.</summary>
public static partial class AnimalFriendUtil
{
    public const string CottonCandyId = "AF_CottonCandy_Group";

    private const int CottonCandyTutorial = 40000, CottonCandySeconds = 4 * 60 * 60, QuietTicks = 25;

    public static Action? OnChangedActive_CottonCandy, OnChangedRewardableState;

    public static bool IsCottonCandyUnlock() => TutorialUtil.HasClearedTutorial(CottonCandyTutorial);

    public static bool RewardableCottonCandyReward() => UserData.Info.cottonCandyNextRewardSec < TimeUtil.NowUnixSeconds;

    /// <summary>Below zero once the time has passed.</summary>
    public static TimeSpan GetRemainCottonCandyRewardTime() =>
        TimeSpan.FromSeconds(UserData.Info.cottonCandyNextRewardSec - TimeUtil.NowUnixSeconds);

    [Reminds]
    public static ReminderTime Reminder() => new(NotificationController.eNotiType.CottonCandy, GetRemainCottonCandyRewardTime, () => true);

    [HasShortcut]
    public static Shortcut SellerShortcut() => new(
        ShortCutBtn.eBtnType.Cotton, "hud_cotton_candy", () => AF_CottonCandy.IsActive, RewardableCottonCandyReward,
        () => AF_CottonCandy.Instance?.Object);

    public static string GetRemainCottonCandyRewardTimeText() => ShortTime(GetRemainCottonCandyRewardTime());

    public static void ResetCottonCandyRewardTime()
    {
        UserData.Info.cottonCandyNextRewardSec = TimeUtil.NowUnixSeconds + CottonCandySeconds;
        NotificationController.ScheduledTransferNotification(NotificationController.eNotiType.CottonCandy);
    }

    public static void OnSpawn_CottonCandy() => OnChangedActive_CottonCandy?.Invoke();

    public static async Task AwaitForCottonCandySpawn(CancellationToken token)
    {
        await Visits.StreetIsReady(token);
        if (OwnsCottonCandy) return;
        await Visits.Poll(IsCottonCandyUnlock, 10, token);
        await Wait.Unscaled(2, token);
        for (var quiet = 0; quiet < QuietTicks; await Wait.Unscaled(0.2, token)) quiet = Visits.IsScreenQuiet ? quiet + 1 : 0;
        if (!OwnsCottonCandy) RewardTransactor.Transact(new RewardData(CottonCandyId, 1), new LogData(LogData.Category.GAME_PROGRESS, ""));
    }

    internal static string ShortTime(TimeSpan time) =>
        time.Hours != 0 ? $"{time.Hours}h{time.Minutes}m" : $"{time.Minutes}m{time.Seconds}s";

    private static bool OwnsCottonCandy => UserData.AnimalFriend.CheckPackageAnimal(CottonCandyId);
}
