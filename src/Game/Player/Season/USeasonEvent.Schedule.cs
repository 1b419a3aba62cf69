using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed partial class USeasonEvent
{
    public const int PurchaseOnlyDays = 7;

    /// <summary>The clock watches it. An event without a schedule stays as it was.</summary>
    [JsonIgnore] public bool IsScheduled { get; private set; }

    [JsonIgnore] public bool IsOpen => currentState is eSeasonEventState.InProgress or eSeasonEventState.Only_Purchase;

    /// <summary>Takes over the schedule; one with a new hash starts the player's progress afresh.</summary>
    public void CheckAndInit(SeasonEventSchedule schedule)
    {
        event_uid = schedule.Id;
        start_time = SeasonEventUtil.ParseToTime(schedule.StartDate);
        expired_time = SeasonEventUtil.ParseToTime(schedule.EndDate);
        CheckAndSetState();
        if (hash != schedule.Hash) ResetProgress();
        hash = schedule.Hash;
        SeasonEventUtil.EventSetting(event_uid, currentState == eSeasonEventState.InProgress);
        IsScheduled = true;
    }

    public void CheckAndSetState() => SetEventState(StateAt(TimeUtil.Now));

    public void SetEventState(eSeasonEventState state)
    {
        if (state == currentState) return;
        currentState = state;
        if (state == eSeasonEventState.InProgress) Start();
        else if (state == eSeasonEventState.Only_Purchase) OnlyPurchase();
        else if (state == eSeasonEventState.After) Expire();
    }

    public void ResetProgress()
    {
        level = 0;
        exp = 0;
        dict_counter = [];
        ResetPassProgress();
        foreach (var itemId in Info?.ResetItemIds ?? []) TakeAll(itemId);
        if (Info is { AttendanceId: not 0 } row) UserData.SeasonEventAttendance.ResetAttendanceData(row.AttendanceId);
    }

    private eSeasonEventState StateAt(DateTime now) =>
        start_time > now ? eSeasonEventState.Yet
        : expired_time < now ? eSeasonEventState.After
        : expired_time < now.AddDays(PurchaseOnlyDays) ? eSeasonEventState.Only_Purchase
        : eSeasonEventState.InProgress;

    private void Start()
    {
        OnStart.Raise();
        SeasonEventUtil.EventSetting(event_uid!, true);
        UserData.SaveAll().Forget();
    }

    private void OnlyPurchase()
    {
        SeasonEventUtil.EventSetting(event_uid!, false);
        UserData.SaveAll().Forget();
    }

    private void Expire()
    {
        OnExpired.Raise();
        SeasonEventUtil.EventSetting(event_uid!, false);
        UserData.SaveAll().Forget();
        var candy = UserData.Inventory.GetItemCount("candy");
        CloudServicesController.LogEvent("first_event_remain_candy", "remain_candy_count", candy.ToString());
    }

    private static void TakeAll(string itemId)
    {
        var count = UserData.Inventory.GetItemCount(itemId);
        if (count != 0) UserData.Inventory.AddItem(itemId, -count);
    }
}
