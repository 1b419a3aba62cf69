namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    /// <summary>For how many minutes of income the player holds still to buy something new.</summary>
    private const double Patience = 2;

    /// <summary>What costs no more than this share of the next wish is taken without thinking.</summary>
    private const double SmallChange = 0.03;

    private const int PressesAtOnce = 40;

    private static MapAreaOpenEffect? LitSign => Scenes.All<MapAreaOpenEffect>().FirstOrDefault(sign => sign.IsRunning && sign.CanPurchase());

    private static IEnumerable<CatFoodGold> Tips => Scenes.All<CatFoodGold>().Where(tip => tip.IsRunning && tip.gold > 0);

    private void RunTheRestaurant()
    {
        Chore("area", 0, () => LitSign is not null, OpenArea);
        for (var things = 0; things < 5; things++) Buy("gold", Offer.ForGold, Gold);
        Chore("tips", 45, () => Tips.Any(), () => Tips.OrderByDescending(tip => tip.gold).Take(4).ToList().Count(Collect) > 0);
        Chore("tables", 120, () => IsWorthATableLevel() && Hand.Offers(HudPlace.QuickUpgrades), RaiseTables);
        Chore("dishes", 0, () => IsWorthADishLevel() && Hand.Offers(HudPlace.QuickUpgrades), () => Raise("cook", IsWorthADishLevel));
    }

    private bool OpenArea()
    {
        var next = UserData.Info.AreaLevel + 1;
        if (!hand.TapOnStreet(LitSign!.Object) || !game.RunUntil(() => UserData.Info.AreaLevel == next, 10)) return false;
        Diary.Note($"area {next}");
        return true;
    }

    private void Buy(string currency, Func<List<Offer>> offers, double purse)
    {
        if (offers() is not [var offer, ..] || offer.Cost > purse) return;
        Chore($"buy for {currency}", 0, () => true, () =>
        {
            if (!offer.Buy(hand)) return false;
            if (offer.Name != "" && double.IsInfinity(Diary.First(offer.Name)) || offer.Name.StartsWith("staff")) Diary.Note(offer.Name);
            return true;
        });
    }

    private bool Collect(CatFoodGold tip) => hand.TapOnStreet(tip.Object);

    /// <summary>Unless something new is near: then the gold is kept for that.</summary>
    private bool CanSpare(double cost)
    {
        if (cost > Gold) return false;
        var wish = Offer.ForGold().FirstOrDefault()?.Cost ?? double.PositiveInfinity;
        return cost <= wish * SmallChange || wish > Gold + Diary.Income * Patience;
    }

    private bool IsWorthADishLevel() => CanSpare(AutoUpgradeUtil.GetLowestCooking().gold);

    /// <summary>Tables bring recipe points and no gold, so they get what a dish wouldn't miss.</summary>
    private bool IsWorthATableLevel() =>
        AutoUpgradeUtil.GetLowestTable().gold is var cost && cost * 4 < AutoUpgradeUtil.GetLowestCooking().gold && CanSpare(cost);

    private bool RaiseTables() => Raise("table", IsWorthATableLevel);

    /// <summary>The two quick upgrades lie one behind the other.</summary>
    private bool Raise(string kind, Func<bool> isWorthIt)
    {
        var wanted = Enum.Parse<AutoUpgradeType>(kind, ignoreCase: true);
        if (AutoUpgradeTypeChanger.Instance?._autoUpgradeType != wanted && !hand.Press("AutoUpgradeHelper/goChangeBtn")) return false;
        var presses = 0;
        while (presses < PressesAtOnce && isWorthIt() && hand.PressWhenThere($"HUD/_{kind}AutoUpgradeHelperButton", 0.5)) presses++;
        return presses > 0;
    }
}
