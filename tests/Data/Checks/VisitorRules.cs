namespace LadleLane.Tests;

internal static class VisitorRules
{
    public static void Run(Faults faults)
    {
        Dealer(faults);
        Tuning(faults);
        Dialogs(faults);
        faults.Of(TableDataManager.dicFriendsInfo)
            .Has("AF_CottonCandy_Group", "AF_MarchingBand_Group")
            .Each("item_id", friend => friend.ItemId == friend.Id, "a friend's item is called as its row is");
        faults.Of(TableDataManager.dicChickEgg)
            .Draws("probability", egg => egg.Probability)
            .Each("reputation_max", egg => egg.ReputationMin <= egg.ReputationMax, "is below \"reputation_min\"")
            .Each("reputation_max", egg => egg.RewardItemId == "gold" || egg.ReputationMax <= 1, "multiplies the fame: keep it small");
        faults.Of(TableDataManager.dicThiefMoleGift).Draws("probability", gift => gift.Probability);
    }

    private static void Dealer(Faults faults)
    {
        var goods = TableDataManager.dicDealerInfo;
        faults.Of(goods)
            .Whole(() => goods.Values.Count(good => good.Type == 2) >= 2 && goods.Values.Count(good => good.Type == 3) >= 6,
                "the dealer shows 2 goods of type 2 and 6 of type 3")
            .Whole(() => goods["1"] is { Type: 1, BuyType: (int)DealerBuyType.ADS }, "row 1 is a lesson's gift: type 1, paid by film")
            .Each("buy_type", good => Enum.IsDefined((DealerBuyType)good.BuyType), "there is no such way to pay")
            .Each("item_id", good => IsExplained(good.ItemId), "must be a belonging or an item with a guide text")
            .Whole(() => MoreHoursCostLessEach("gold") && MoreHoursCostLessEach("recipe_point"),
                "tickets for more hours cost more, and less an hour");
    }

    private static bool MoreHoursCostLessEach(string goods)
    {
        var offers = TableDataManager.dicDealerInfo.Values
            .Where(good => good.BuyType == (int)DealerBuyType.GEM && good.ItemId.StartsWith($"{goods}_ticket_"))
            .Select(good => (Hours: good.Count * int.Parse(good.ItemId[^1..]), Price: good.BuyCost))
            .OrderBy(offer => offer.Hours).ToList();
        return offers.Zip(offers.Skip(1), (less, more) =>
            less.Price < more.Price && less.Price * more.Hours > more.Price * less.Hours).All(isFair => isFair);
    }

    private static void Tuning(Faults faults) => faults.Of(TableDataManager.dicDefaultInfo)
        .Each("data", row => row.Id != "lucky_cat_reward" || Value(row.Id) > 20, "must be above the 20 seconds that the saucer takes")
        .Each("data", row => row.Id != "thiefmole_cool_time" || Value(row.Id) > Value("thiefmole_life_time") + 3,
            "the last mole must have gone when the next one comes");

    private static void Dialogs(Faults faults) => faults.Of(TableDataManager.dicDialogInfo)
        .Whole(() => TableDataManager.dicDialogInfo.Values.Any(line => line.GroupId == 1), "the cotton-candy seller needs dialog 1")
        .Each("option1_id", line => IsSure(line.Option1Id, line.Option1Condition) || IsSure(line.Option2Id, line.Option2Condition),
            "one answer must always be there")
        .Each("resource_id", line => line.ResourecType == 1 || line.ResourceId == "" || Assets.Has<ObjectTemplate>(line.ResourceId),
            "there is no such talker");

    private static bool IsExplained(string itemId) =>
        BelongingsUtil.GetBelongingsInfo(itemId) is not null || ItemUtil.GetItemGuideText(itemId).Title != "";

    private static bool IsSure(string? answer, string? condition) => !string.IsNullOrEmpty(answer) && string.IsNullOrEmpty(condition);

    private static int Value(string key) => DefaultUtil.GetDefaultIntValue(key);
}
