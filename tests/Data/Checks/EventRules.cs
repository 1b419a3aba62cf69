namespace LadleLane.Tests;

internal static class EventRules
{
    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicSeasonEventInfo)
            .Each("id", row => Festival.Find(row.Id) is not null, "is none of the five events")
            .Each("attendance_id", row => row.AttendanceId != 0, "every event has its days")
            .Each("pass_group_ids", row => row.PassGroupIds is [_, ..], "every event has a pass")
            .Each("reset_item_ids", row => row.ResetItemIds?.Contains(Festival.Candy) == true,
                "candy that is left over would buy half of the next event on its first day")
            .Each("id", row => Festival.Find(row.Id)?.SellingStandard is null or > 0, "its \"selling_standard\" must be above 0");
        faults.Of(TableDataManager.dicShopPackageInfo).Has("event_shop_1", "event_shop_2", "event_shop_3")
            .Each("shop_reward_id_list", row => row.Id != "event_shop_1" || BeginsWithCandy(row), "candy is its first line");
        faults.Of(TableDataManager.dicPassGroupInfo).Each("id", row => row.Id.All(char.IsAsciiDigit), "must be a number");
        faults.Of(TableDataManager.dicPassDataInfo)
            .Each("id", row => row.Id.All(char.IsAsciiDigit), "must be a number")
            .Each("reward_item_counts", row => row.RewardItemCounts.Length == row.RewardItemIds.Length,
                "has another length than \"reward_item_ids\"")
            .Each("item_icon_image", row => row.ItemIconImage.Length == row.RewardItemCountsString.Length,
                "has another length than \"reward_item_counts_string\"")
            .Each("reward_item_counts_string",
                row => row.RewardItemCountsString.Zip(row.RewardItemCounts).All(pair => pair.First == "" || pair.First == $"{pair.Second}"),
                "shows another number than \"reward_item_counts\" gives")
            .Each("paid_id", row => row.IsPaid != 1 || !string.IsNullOrEmpty(row.PaidId), "a step of the paid track names its package");
        Schedule(faults);
        Event(faults, TableDataManager.dicFirstSeasonEventInfo, TableDataManager.dicFirstSeasonEventShopInfo);
        Event(faults, TableDataManager.dicSecondSeasonEventInfo, TableDataManager.dicSecondSeasonEventShopInfo);
        Event(faults, TableDataManager.dicThirdSeasonEventInfo, TableDataManager.dicThirdSeasonEventShopInfo);
        Event(faults, TableDataManager.dicFourthSeasonEventInfo, TableDataManager.dicFourthSeasonEventShopInfo);
        Event(faults, TableDataManager.dicFifthSeasonEventInfo, TableDataManager.dicFifthSeasonEventShopInfo);
        var days = TableDataManager.dicSeasonEventAttendanceData.Values;
        faults.Of(TableDataManager.dicSeasonEventAttendanceData)
            .Whole(() => days.GroupBy(day => day.GroupId).Select(track => track.Max(day => day.CompleteValue)).Distinct().Count() == 1,
                "every track has the same number of days");
    }

    private static void Schedule(Faults faults)
    {
        var runs = TableDataManager.dicSeasonEventSchedule.Values.ToDictionary(row => row, row => Editions(row).ToList());
        faults.Of(TableDataManager.dicSeasonEventSchedule)
            .Each("return_days", row => row.ReturnDays is 0 or >= 21 and <= 42, "three to six weeks can be looked forward to")
            .Each("end_date", row => runs[row].All(run => run.End > run.Start.AddDays(USeasonEvent.PurchaseOnlyDays)),
                "the last seven days earn no candy, so it must run longer")
            .Each("start_date", row => !runs.Where(other => other.Key != row).SelectMany(other => other.Value)
                .Any(other => runs[row].Any(run => other.Start < run.End && run.Start < other.End)),
                "overlaps another event, and they share their candy");
    }

    /// <summary>The first, and those of the years after it.</summary>
    private static IEnumerable<Edition> Editions(SeasonEventSchedule row)
    {
        var run = Edition.At(row, DateTime.MinValue);
        for (var years = 0; years < 5; years++, run = Edition.At(row, run.End.AddSeconds(1))) yield return run;
    }

    private static bool BeginsWithCandy(ShopPackageInfo package) =>
        ShopUtil.GetContents(package.ShopRewardIdList).First().AllItemId == Festival.Candy;

    private static void Event<TLevel, TGood>(Faults faults, Table<TLevel> levels, Table<TGood> goods)
        where TLevel : SeasonEventLevel where TGood : SeasonEventGood
    {
        faults.Of(levels).CountsUp("id", level => int.Parse(level.Id), from: 0)
            .Each("require_exp", level => level.RequireExp > 0, "must be above 0");
        faults.Of(goods).Each("purchase_limit_count", good => good.PurchaseLimitCount > 0, "must be above 0")
            .OneOf("cost_item_id", good => good.CostItemId, "candy", "gem");
    }
}
