namespace LadleLane.Tests;

/// <summary>Something that the game gives for something else. Where chance has a say, the goods are what comes on average.</summary>
internal sealed record Exchange(string Name, string Currency, double Price, IReadOnlyList<(string Item, double Count)> Goods)
{
    private const string Gem = "gem", Coin = "riceball_coin";

    /// <summary>It can be bought, so whatever a film pays for has a price as well.</summary>
    private const string FilmTicket = "ads_ticket";

    /// <summary>Half as many again as the balance player's cook earns, whose finger is quicker than a person's.</summary>
    private const double CoinsOfAPlay = 1500;

    /// <summary>All that can be had more than once. What the store sells for money is no part of a loop.</summary>
    public static List<Exchange> All() => [.. Shop(), .. Visitors(), .. SmallGames(), .. Festival.All.SelectMany(Stall)];

    private static IEnumerable<Exchange> Shop() =>
    [
        .. from package in TableDataManager.dicShopPackageInfo.Values
           where (PaymentType)package.PaymentType is PaymentType.Gems or PaymentType.Film
           select package.PaymentType == (int)PaymentType.Gems
               ? new Exchange(package.Id, Gem, package.PaymentAmount, ContentsOf(package))
               : new Exchange(package.Id, FilmTicket, 1, ContentsOf(package)),
        .. from goods in (string[])["gold", "recipe_point"]
           from hours in ShopTicketCell.Hours
           let ticket = $"{goods}_ticket_{hours}"
           from exchange in (Exchange[])
           [
               new($"buying {ticket}", Gem, ShopTicketCell.PriceOf(hours), [(ticket, 1)]),
               new($"using {ticket}", ticket, 1, [(goods, hours * 60)]),
           ]
           select exchange,
        new("one outfit", Gem, GachaUtil.Gacha1DiaPrice, Outfit()),
        new("three outfits", Gem, GachaUtil.Gacha3DiaPrice / 3.0, Outfit()),
        new("outfit for a film", FilmTicket, 1, Outfit()),
    ];

    private static IEnumerable<Exchange> Visitors() =>
    [
        .. TableDataManager.dicDealerInfo.Values.Select(row => row.BuyType == (int)DealerBuyType.GEM
            ? new Exchange($"dealer {row.Index}", Gem, row.BuyCost, [(row.ItemId, row.Count)])
            : new Exchange($"dealer {row.Index}", FilmTicket, 1, [(row.ItemId, row.Count)])),
        new("mole's gift", FilmTicket, 1,
            Drawn(TableDataManager.dicThiefMoleGift.Values, row => (row.RewardItemId!, row.RewardItemCount, row.Probability))),
    ];

    private static IEnumerable<Exchange> SmallGames() =>
    [
        new("rice balls", "heart", 1, [(Coin, CoinsOfAPlay)]),
        new("ramen", "heart_2", 1, [(Coin, CoinsOfAPlay)]),
        new("ramen for a film", FilmTicket, 1, [(Coin, CoinsOfAPlay)]),
        new("capsule", Coin, RiceBallMinigameUtil.GachaPrice,
            Drawn(TableDataManager.dicOnigiriGacha.Values, row => (row.RewardItemId, row.RewardItemCount, row.Probability))),
        new("coin for a film", FilmTicket, 1, [("lucky_coin", 1)]),
        new("fountain", "lucky_coin", 1,
            Drawn(TableDataManager.dicFountain.Values, row => (row.ItemId, (row.MinCount + row.MaxCount - 1) / 2.0, row.Weighted))),
        new("fishing", "bait", 1, Drawn(FishingUtil.GetFishAll(), fish => ("fish", fish.Score, fish.WeightNumber))),
    ];

    private static IEnumerable<Exchange> Stall(Festival festival) =>
    [
        new($"{festival.Ordinal} candy", Gem, festival.CandyGemCost, [(Festival.Candy, festival.CandyGemGetAmount)]),
        new($"{festival.Ordinal} candy for a film", FilmTicket, 1, [(Festival.Candy, festival.CandyAdGetAmount)]),
        .. festival.Goods.Select(good => new Exchange(
            $"{festival.Ordinal} good {good.Id}", good.CostItemId!, good.CostItemAmount, [(good.RewardItemId!, good.RewardItemAmount)])),
    ];

    private static List<(string, double)> ContentsOf(ShopPackageInfo package) =>
    [
        .. (package.ShopRewardIdList ?? []).Select(id => TableDataManager.dicShopRewardInfo[id])
            .Select(reward => (reward.AllItemId, (double)reward.ShopRewardCount)),
    ];

    private static List<(string, double)> Outfit() =>
        Drawn(TableDataManager.dicBelongingsGachaInfo.Values, row => (row.ItemId, (row.MinCount + row.MaxCount) / 2.0, row.Weighted));

    private static List<(string, double)> Drawn<T>(IEnumerable<T> rows, Func<T, (string Item, double Count, double Weight)> read)
    {
        var prizes = rows.Select(read).ToList();
        return [.. prizes.Select(prize => (prize.Item, prize.Count * prize.Weight / prizes.Sum(other => other.Weight)))];
    }
}
