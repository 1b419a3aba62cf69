namespace LadleLane.Tests;

internal static class VisitorRules
{
    public static void Run(Faults faults)
    {
        var goods = TableDataManager.dicDealerInfo;
        faults.Of(goods)
            .Whole(() => goods.Values.Count(good => good.Type == 2) >= 2 && goods.Values.Count(good => good.Type == 3) >= 6, "the dealer shows 2 goods of type 2 and 6 of type 3")
            .Whole(() => goods.Values.Any(good => good is { Type: 1, BuyType: (int)DealerBuyType.ADS }), "one good of type 1 is free for a film")
            .Each("buy_type", good => Enum.IsDefined((DealerBuyType)good.BuyType), "there is no such way to pay");
        faults.Of(TableDataManager.dicFriendsInfo)
            .Whole(() => TableDataManager.dicFriendsInfo.Values.Any(friend => friend.ItemId == "AF_CottonCandy_Group"), "the cotton-candy cat's friends are given away, so they must be here");
        faults.Of(TableDataManager.dicChickEgg)
            .Draws("probability", egg => egg.Probability)
            .Each("reputation_max", egg => egg.ReputationMin <= egg.ReputationMax, "is below \"reputation_min\"");
        faults.Of(TableDataManager.dicThiefMoleGift).Draws("probability", gift => gift.Probability);
    }
}
