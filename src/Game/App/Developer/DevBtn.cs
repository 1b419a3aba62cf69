/*
 * Brings about by button what seldom happens in play: popups, draws, and the end of a season
 * event. A press passes its number to DevBtn.OnClick, which looks up the action in ActionOf and
 * runs it in a dev build only. GachaButton draws through the same GachaUtil call as button 1, but
 * lists the prizes in a popup.
 */
namespace LadleLane.Game;

/// <summary>Numbered buttons for what is hard to bring about by playing.</summary>
public static class DevBtn
{
    private const string SecondEvent = "3af27758-8e01-4b19-adb5-2055ab71c29e";

    public static IEnumerable<(int Idx, string Label)> Labels =>
    [
        (0, "Sleep"), (1, "Draw 3"), (2, "Mission done"), (3, "New guest"), (98, "Event 2: new day"),
        (99, "Event 2: over in 6 s"), (100, "Event 2: last week in 6 s"), (101, "Event 2: last week in 60 s"),
    ];

    public static void OnClick(int idx)
    {
        if (PlatformUtil.IsDev) ActionOf(idx)?.Invoke();
    }

    /// <summary>
    /// Each number in Labels needs its case here. A number without one gives null, and the press
    /// does nothing.
    /// </summary>
    private static Action? ActionOf(int idx) => idx switch
    {
        0 => () => SleepPopup.Show().Forget(),
        1 => () => GachaUtil.ClaimRandomGacha(3),
        2 => MissionUtil.OnCompleteMomentAction,
        3 => () => NewCustomerPopup.Show().Forget(),
        98 => () => UserData.Info.SetDailyContentsCount("SeasonEventAttendance_2", 0),
        99 => () => Expire(days: 0, seconds: 6),
        100 => () => Expire(days: 7, seconds: 6),
        101 => () => Expire(days: 7, seconds: 60),
        _ => null,
    };

    /// <summary>
    /// At 12:00:00, 7 days and 6 seconds put the end a week ahead at 12:00:06, so the last week
    /// begins in 6 seconds. Without data for the event nothing is set.
    /// </summary>
    private static void Expire(int days, int seconds) =>
        UserData.SeasonEvent.GetSeasonEventData(SecondEvent)?.expired_time = TimeUtil.Now.AddDays(days).AddSeconds(seconds);
}

public static class DevPurchaseTest
{
    public static void PurchaseTest() => ShopUtil.PurchaseByPaying("dev_subscription_payment").Forget();
}

/// <summary>Draws from the lucky drum without the show, and lists what came.</summary>
public static class GachaButton
{
    public static void OnClaim(int count)
    {
        if (!PlatformUtil.IsDev) return;
        OkPopup.ShowWithString(
            string.Join('\n', GachaUtil.ClaimRandomGacha(count).Select(prize => $"{prize.itemId} - {prize.count}")), "OK");
    }
}
