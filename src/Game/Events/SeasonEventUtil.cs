using R3;

namespace LadleLane.Game;

/// <summary>The season events by their ids: their start, their state and the way to them.</summary>
public static partial class SeasonEventUtil
{
    /// <summary>Every scheduled event has its record.</summary>
    public static bool IsInitialized { get; private set; }

    [StartsWithStreet(StreetStep.Features, 13, IsAwaited = true)]
    public static Task StartWithStreet()
    {
        var street = GameController.Instance!.Alive;
        G.Msg.Receive<OnGoToSeasonEvent>().Subscribe(message => NavigateToSeasonEvent(message.EventUid).Forget()).RegisterTo(street);
        return Initialize(street);
    }

    public static async Task Initialize(CancellationToken token)
    {
        await RefreshEventList(token);
        UserData.Shop.OnPurchaseListChanged -= ClaimPaidSteps;
        UserData.Shop.OnPurchaseListChanged += ClaimPaidSteps;
        ClaimPaidSteps();
        IsInitialized = true;
    }

    [FreshStart]
    public static void InitializeOnLoad() => IsInitialized = false;

    /// <summary>Hands every schedule to the player's records. The passes must be tidied before.</summary>
    public static Task RefreshEventList(CancellationToken token)
    {
        foreach (var schedule in TableDataManager.dicSeasonEventSchedule.Values) RefreshEvent(schedule);
        return Task.CompletedTask;
    }

    public static void RefreshEvent(SeasonEventSchedule schedule) => UserData.SeasonEvent.GetOrAddSeasonEventData(schedule);

    /// <summary>Year, month, day, hour, minute, second.</summary>
    public static DateTime ParseToTime(int[] time) => new(time[0], time[1], time[2], time[3], time[4], time[5]);

    public static int[] ParseToIntArray(DateTime time) => [time.Year, time.Month, time.Day, time.Hour, time.Minute, time.Second];

    /// <summary>Lets the dishes that are sold count for the event, or no longer.</summary>
    public static void EventSetting(string eventUid, bool isProgress)
    {
        FoodUtil.OnFoodSellEvent -= FoodSellHandler(eventUid);
        if (isProgress) FoodUtil.OnFoodSellEvent += FoodSellHandler(eventUid);
    }

    /// <summary>One name for each event that runs, under which its candy is counted.</summary>
    public static List<string> GetSeasonEventInfoName() => UserData.SeasonEvent.GetActivatedSeasonEvent()
        .ConvertAll(record => $"{record.event_uid?[..6]}_{record.hash}");

    public static bool IsProgress(string eventUid) =>
        UserData.SeasonEvent.GetSeasonEventData(eventUid)?.currentState == eSeasonEventState.InProgress;

    public static bool IsActiveOrProgress(string eventUid) => UserData.SeasonEvent.GetSeasonEventData(eventUid)?.IsOpen == true;

    public static Task NavigateToSeasonEvent(string eventUid)
    {
        foreach (var popup in Popups.Up.ToList()) popup.Hide();
        return Festival.Find(eventUid) is { } festival ? SeasonEventPopup.Show(festival) : Task.CompletedTask;
    }

    public static bool CanPurchaseAnySeasonShop(string eventUid) =>
        CanPurchaseAnySeasonShop(UserData.SeasonEvent.GetSeasonEventData(eventUid));

    public static bool CanPurchaseAnySeasonShop(USeasonEvent? record) =>
        Festival.Find(record?.event_uid) is { } festival
            && festival.Goods.Any(good => festival.CheckExchange(good) == ExchangeRefusal.None);

    /// <summary>An order of an event's last minutes can arrive when the event is over, or with the next start.</summary>
    private static void ClaimPaidSteps()
    {
        foreach (var festival in Festival.All)
            if (UserData.SeasonEvent.GetSeasonEventData(festival.Uid) is not null) festival.PaidRewardedCheck();
    }
}
