namespace LadleLane.Game;

using static ItemUtil;

/// <summary>What the player can be rich in, in the order of the goods guide.</summary>
public enum GoodsType
{
    CatPoint, Gold, Dia, RecipePoint, FishingPoint, CatLeaf,
    GoldTicket, RecipePointTicket, AdTicket, RiceBall_Heart, RiceBall_GachaCoin,
}

/// <summary>All currencies, in the order of their counters.</summary>
/// <remarks>
/// A new one needs a row here, an item and the two texts of its guide; and to be saved, a member in <see cref="UInfoData"/>, a property
/// in <see cref="UserInfo"/> and a line in tests/Player/FullSave.json.
/// </remarks>
public static class Currencies
{
    public static readonly IReadOnlyList<Currency> All =
    [
        new("gold", info => info.Gold, (info, by) => info.Gold += by)
        {
            Type = GoodsType.Gold, Guide = GuideTo("gold"), Counter = new(256), Riches = OfIncome, IsBoundless = true,
        },
        new("gem", info => info.Gem, (info, by) => info.Gem += (int)by)
        {
            Type = GoodsType.Dia, Guide = GuideTo("gem"), Counter = new(226), Riches = OfTreasure,
            IsWrittenOut = true, IsLogged = true,
        },
        new("recipe_point", info => info.RecipePoint, (info, by) => info.RecipePoint += Math.Truncate(by))
        {
            Type = GoodsType.RecipePoint, Guide = GuideTo("recipe"), Counter = new(220), Riches = OfIncome, IsBoundless = true,
        },
        new("catpoint", info => info.CatPoint, (info, by) => info.AddCatPoint((int)by))
        {
            Type = GoodsType.CatPoint, Guide = ("goods_guide_cat_point_title", "goods.guide_cat_point_content"), Counter = new(186),
        },
        new("cat_leaf", info => info.CatLeaf, (info, by) => info.CatLeaf += (int)by)
        {
            Type = GoodsType.CatLeaf, Guide = GuideTo("cat_leaf"), Counter = new(206, IsRare: true), Riches = OfTreasure,
            IsLogged = true,
        },
        new("fish", info => info.FishingPoint, (info, by) => info.FishingPoint += (int)by)
        {
            Type = GoodsType.FishingPoint, Guide = GuideTo("fishing_point"), Counter = new(206, IsRare: true), IsOfMinigame = true,
        },
        new("bait", info => info.FishingBaitCount, GiveBait) { IsOfMinigame = true },
        new("lucky_coin", info => info.FountainCoinCount, GiveLuckyCoins) { IsOfMinigame = true },
        new("heart", info => info.riceballGameGameCoin, (info, by) => info.riceballGameGameCoin += (int)by)
        {
            Type = GoodsType.RiceBall_Heart, Guide = GuideTo("heart"), IsOfMinigame = true,
        },
        new("heart_2", info => info.ramenMiniGameGameCoin, (info, by) => info.ramenMiniGameGameCoin += (int)by) { IsOfMinigame = true },
        new("riceball_coin", info => info.riceballGameGachaCoin, (info, by) => info.riceballGameGachaCoin += (int)by)
        {
            Type = GoodsType.RiceBall_GachaCoin, Guide = GuideTo("gachaCoin"), IsOfMinigame = true,
        },
    ];

    private static readonly Dictionary<string, Currency> byId = All.ToDictionary(currency => currency.Id);

    private static readonly Dictionary<GoodsType, Currency> byType =
        All.Where(currency => currency.Type is not null).ToDictionary(currency => currency.Type!.Value);

    public static Currency? Find(string? itemId) => itemId is null ? null : byId.GetValueOrDefault(itemId);

    /// <summary>None for tickets, which are things.</summary>
    public static Currency? Find(GoodsType type) => byType.GetValueOrDefault(type);

    private static void GiveBait(UserInfo info, double count) =>
        info.AddFishingBait((int)count, ignoreMaximum: true, restartClock: false);

    private static void GiveLuckyCoins(UserInfo info, double count) =>
        info.AddFountainCoin((int)count, ignoreMaximum: true, restartClock: false);

    /// <summary>By what the restaurant earns.</summary>
    private static Riches OfIncome()
    {
        var income = FoodUtil.GetAllFoodPriceWithUserData_ApplyBuff();
        return new Riches(income * 4, income * 3, income * 2);
    }

    private static Riches OfTreasure() => new(10000, 1000, 500);
}
