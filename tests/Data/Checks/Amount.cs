namespace LadleLane.Tests;

/// <summary>So much of an item, wherever a table gives or asks it. Gold is left out: it counts in other sizes each day.</summary>
internal sealed record Amount(string Table, string Row, string Column, string Item, double Count)
{
    /// <summary>What a player gets for a deed, a day or a step.</summary>
    public static IEnumerable<Amount> Gifts() =>
    [
        .. Of(TableDataManager.dicGuideMissionInfo, "reward_count", row => (row.RewardItemId, row.RewardCount)),
        .. Of(TableDataManager.dicAchievementInfo, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicDailyMissionInfo, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicAttendanceInfo, "free_item_count", row => (row.FreeItemId, row.FreeItemCount)),
        .. Of(TableDataManager.dicAttendanceInfo, "paid_item1_count", row => (row.PaidItem1Id, row.PaidItem1Count)),
        .. Of(TableDataManager.dicAttendanceInfo, "paid_item2_count", row => (row.PaidItem2Id, row.PaidItem2Count)),
        .. Of(TableDataManager.dicSeasonEventAttendanceData, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicFriendsInviteInfos, "reward_count", row => (row.ItemId, row.RewardCount)),
        .. Of(TableDataManager.dicThiefMoleGift, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. Of(TableDataManager.dicOnigiriGacha, "reward_item_count", row => (row.RewardItemId, row.RewardItemCount)),
        .. TableDataManager.dicPassDataInfo.SelectMany(step => (step.Value.RewardItemIds ?? []).Zip(step.Value.RewardItemCounts ?? [],
            (item, count) => new Amount(nameof(PassDataInfo), step.Key, "reward_item_counts", item, count))),
    ];

    public static IEnumerable<Amount> Prices() =>
    [
        .. Of(TableDataManager.dicShapeInfo, "shape_buy_cost", row => (Money(row.ShapeBuyType), row.ShapeBuyCost)),
        .. Of(TableDataManager.dicCatShapeInfo, "shape_buy_cost", row => (Money(row.ShapeBuyType), row.ShapeBuyCost)),
        .. Of(TableDataManager.dicDealerInfo, "buy_cost", row => (row.BuyType == (int)DealerBuyType.GEM ? "gem" : null, row.BuyCost)),
        .. Of(TableDataManager.dicFirstSeasonEventShopInfo, "cost_item_amount", row => (row.CostItemId, row.CostItemAmount)),
        .. Of(TableDataManager.dicSecondSeasonEventShopInfo, "cost_item_amount", row => (row.CostItemId, row.CostItemAmount)),
        .. Of(TableDataManager.dicThirdSeasonEventShopInfo, "cost_item_amount", row => (row.CostItemId, row.CostItemAmount)),
        .. Of(TableDataManager.dicFourthSeasonEventShopInfo, "cost_item_amount", row => (row.CostItemId, row.CostItemAmount)),
        .. Of(TableDataManager.dicFifthSeasonEventShopInfo, "cost_item_amount", row => (row.CostItemId, row.CostItemAmount)),
    ];

    private static string? Money(int buyType) => (ShapeBuyType)buyType switch
    {
        ShapeBuyType.Gem => "gem",
        ShapeBuyType.CatLeaf => "cat_leaf",
        _ => null,
    };

    private static IEnumerable<Amount> Of<T>(Table<T> table, string column, Func<T, (string? Item, double Count)> amount) where T : class =>
        from row in table
        let of = amount(row.Value)
        where of.Item is not (null or "gold")
        select new Amount(typeof(T).Name, row.Key, column, of.Item!, of.Count);
}
