namespace LadleLane.Tests;

internal static class EventRules
{
    private static readonly string[] events =
    [
        "40858789-92bf-4020-85a8-5d47559baeb6", "3af27758-8e01-4b19-adb5-2055ab71c29e", "9ffb65cd-1d2c-4a13-99d9-385a41e6e946",
        "d17e84c9-df1e-45bc-8ba9-f633776667ae", "e1dad263-8b28-439e-9a02-43886384e0bd",
    ];

    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicSeasonEventInfo).OneOf("id", row => row.Id, events);
        faults.Of(TableDataManager.dicPassGroupInfo).Each("id", row => row.Id.All(char.IsAsciiDigit), "must be a number");
        faults.Of(TableDataManager.dicPassDataInfo)
            .Each("id", row => row.Id.All(char.IsAsciiDigit), "must be a number")
            .Each("reward_item_counts", row => row.RewardItemCounts.Length == row.RewardItemIds.Length, "has another length than \"reward_item_ids\"")
            .Each("item_icon_image", row => row.ItemIconImage.Length == row.RewardItemCountsString.Length, "has another length than \"reward_item_counts_string\"")
            .Each("paid_id", row => row.IsPaid != 1 || !string.IsNullOrEmpty(row.PaidId), "a step of the paid track names its package");
        Schedule(faults);
        Event(faults, TableDataManager.dicFirstSeasonEventInfo, TableDataManager.dicFirstSeasonEventShopInfo);
        Event(faults, TableDataManager.dicSecondSeasonEventInfo, TableDataManager.dicSecondSeasonEventShopInfo);
        Event(faults, TableDataManager.dicThirdSeasonEventInfo, TableDataManager.dicThirdSeasonEventShopInfo);
        Event(faults, TableDataManager.dicFourthSeasonEventInfo, TableDataManager.dicFourthSeasonEventShopInfo);
        Event(faults, TableDataManager.dicFifthSeasonEventInfo, TableDataManager.dicFifthSeasonEventShopInfo);
        var days = TableDataManager.dicSeasonEventAttendanceData.Values;
        faults.Of(TableDataManager.dicSeasonEventAttendanceData)
            .Whole(() => days.GroupBy(day => day.GroupId).Select(track => track.Max(day => day.CompleteValue)).Distinct().Count() == 1, "every track has the same number of days");
    }

    private static void Schedule(Faults faults)
    {
        var runs = TableDataManager.dicSeasonEventSchedule.Values;
        faults.Of(TableDataManager.dicSeasonEventSchedule)
            .Each("end_date", run => Date(run.EndDate) > Date(run.StartDate).AddDays(7), "the last seven days earn no candy, so it must run longer")
            .Each("start_date", run => !runs.Any(other => other != run && Date(other.StartDate) < Date(run.EndDate) && Date(run.StartDate) < Date(other.EndDate)), "overlaps another event, and a new one takes all candy away");
    }

    private static DateTime Date(int[] date) => new(date[0], date[1], date[2], date[3], date[4], date[5]);

    private static void Event<TLevel, TGood>(Faults faults, Table<TLevel> levels, Table<TGood> goods)
        where TLevel : SeasonEventLevel where TGood : SeasonEventGood
    {
        faults.Of(levels).CountsUp("id", level => int.Parse(level.Id), from: 0);
        faults.Of(goods).Each("purchase_limit_count", good => good.PurchaseLimitCount > 0, "must be above 0")
            .OneOf("cost_item_id", good => good.CostItemId, "candy", "gem");
    }
}
