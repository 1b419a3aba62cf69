/*
 * Offers buttons that shift the season event, the attendance, the daily mails and the game's clock
 * for testing. The two event buttons work out a start and an end and pass them to Reschedule,
 * which writes them into the loaded schedule and refreshes the event list. The actions are public
 * and can be called without the panel, so each checks IsAllowed itself, directly or in Reschedule.
 * A click on the overlay closes it.
 */
using static LadleLane.Game.DevWidgets;

namespace LadleLane.Game;

/// <summary>A panel over the options that moves dates and the clock. In a player's build it stays hidden and does nothing.</summary>
public sealed class OptionDevView : Button
{
    private const int AttendanceGroup = 4;

    public OptionDevView() : base("devView")
    {
        Anchor = Anchor.Fill;
        Sinks = false;
        SetActive(false);
        Clicked += OnClickOverlay;
        Add(new Panel("card", Looks.Card) { Size = new Vector2(80), Fit = true }).Add(Keys(
        [
            Key("Start the last event", OnClickSeasonEventDevBtn_Start, "goDevSeasonEventStartBtn"),
            Key("End the last event", OnClickSeasonEventDevBtn_End, "goDevSeasonEventEndBtn"),
            Key("Event day +1", OnClickSeasonEventDevBtn_Attendance, "goDevSeasonEventAttendanceBtn"),
            Key("Daily mails again", OnClickDev_ShopMailReset, "goDevShopDailyMailReset"),
            Key("+1 minute", () => AddTime(60), "goDevTimeMinBtn"),
            Key("+1 hour", () => AddTime(3600), "goDevTimeHourBtn"),
            Key("+1 day", () => AddTime(86400), "goDevTimeDayBtn"),
        ], columns: 2, width: 760));
    }

    public static bool IsAllowed => PlatformUtil.IsDev || PlatformUtil.IsQA;

    public void OnClickOverlay() => SetActive(false);

    /// <summary>An event's last week is for buying only, so it can be played for 70 minutes.</summary>
    public static void OnClickSeasonEventDevBtn_Start()
    {
        var start = TimeUtil.Now.AddSeconds(10);
        // Pressed at 12:00, this ends the event in a week at 13:10, so its last week starts at
        // 13:10 today.
        var end = TimeUtil.Now.AddDays(7).AddMinutes(70);
        Reschedule(start, end, $"(개발) 시즌 이벤트의 시작시간이 10초 뒤인 {start}, 정산시간이 1시간 뒤인 {end}로 설정됩니다.");
    }

    public static void OnClickSeasonEventDevBtn_End()
    {
        var end = TimeUtil.Now.AddSeconds(10);
        // The start lies 10 seconds back, so the event counts as begun and has only its end ahead.
        Reschedule(TimeUtil.Now.AddSeconds(-10), end, $"(개발) 시즌 이벤트의 종료시간이 10초 뒤인 {end}로 설정됩니다.");
    }

    public static void OnClickSeasonEventDevBtn_Attendance()
    {
        if (IsAllowed) UserData.SeasonEventAttendance.AddAttendanceDayCounter(AttendanceGroup);
    }

    public static void OnClickDev_ShopMailReset()
    {
        if (!IsAllowed) return;
        // The list pattern wants at least one reward id, and also drops purchases whose Info or
        // list is null.
        var daily = UserData.Shop.ListPurchase.Where(purchase => purchase.Info?.DailyShopRewardIdList is [_, ..]);
        foreach (var id in daily.Select(purchase => purchase.shop_idx).Concat(UserData.Shop.ListMonthly.Select(month => month.shop_idx)))
            UserData.Info.SetDailyContentsCount(id + "_received", 0);
        // Comes after the counts are cleared, so that whoever listens for the new day finds them
        // at zero.
        TimeUtil.OnDayAction?.Invoke();
    }

    public static void AddTime(int sec)
    {
        if (IsAllowed) TimeUtil.AddTime(sec);
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        // Hiding calls this method again, but by then IsActive is false and it goes no further.
        if (IsActive && !IsAllowed) SetActive(false);
    }

    private static void Reschedule(DateTime start, DateTime end, string message)
    {
        // Takes the last schedule in the table; an empty table ends it here, with no message
        // shown.
        if (!IsAllowed || TableDataManager.dicSeasonEventSchedule.Values.LastOrDefault() is not { } schedule) return;
        schedule.StartDate = SeasonEventUtil.ParseToIntArray(start);
        schedule.EndDate = SeasonEventUtil.ParseToIntArray(end);
        MessagePopup.ShowString(message);
        UserData.SeasonEventAttendance.ResetAttendanceData(AttendanceGroup);
        // Comes last, so that the refresh works from the new dates and the cleared attendance.
        SeasonEventUtil.RefreshEventList(GameController.Instance?.Object.Alive ?? default).Forget();
    }
}
