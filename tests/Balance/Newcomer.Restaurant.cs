namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    /// <summary>For how many minutes of income the player holds still to buy something new.</summary>
    private const double Patience = 2;

    /// <summary>And for how many days, once days are what things cost. To anything dearer, levels are the quicker way.</summary>
    private const double PatientDays = 0.75;

    /// <summary>What costs no more than this share of the next wish is taken without thinking.</summary>
    private const double SmallChange = 0.01;

    private const int PressesAtOnce = 40;

    private static MapAreaOpenEffect? LitSign =>
        Scenes.All<MapAreaOpenEffect>().FirstOrDefault(sign => sign.IsRunning && sign.CanPurchase());

    private static IEnumerable<CatFoodGold> Tips => Scenes.All<CatFoodGold>().Where(tip => tip.IsRunning && tip.gold > 0);

    private bool KnowsTips => FindsTips || TutorialUtil.HasClearedTutorial(CatFoodGold.TipTutorial);

    private static int BestDish => UserData.Cooking.GetAllCooking().MinBy(Payback)!.id;

    /// <summary>All is built, and the next area is what the player wants.</summary>
    private static bool NeedsFame => !CookingUtil.GetAll().Any(dish => CookingUtil.CanUnlock(dish.CookingId, 0));

    private void RunTheRestaurant()
    {
        Chore("area", 0, () => LitSign is not null, OpenArea);
        Repeat(5, () => Buy("gold", Offer.ForGold(), Gold));
        Chore("tips", 45, () => KnowsTips && Tips.Any(), () => Tips.OrderByDescending(tip => tip.gold).Take(4).ToList().Count(Collect) > 0);
        Chore("tables", 120, () => IsWorthATableLevel() && Hand.Offers(HudPlace.QuickUpgrades), RaiseTables);
        Chore("best dish", 10, () => AutoUpgradeUtil.CanShow && CanSpare(LevelCost(BestDish)), RaiseBestDish);
        Chore("dishes", 0, () => Hand.Offers(HudPlace.QuickUpgrades) && IsWorthADishLevel(), () => Raise("cook", IsWorthADishLevel));
    }

    private bool OpenArea()
    {
        var next = UserData.Info.AreaLevel + 1;
        if (!hand.TapOnStreet(LitSign!.Object) || !game.RunUntil(() => UserData.Info.AreaLevel == next, 10)) return false;
        Diary.Note($"area {next}");
        return true;
    }

    /// <summary>The first, if the purse holds enough.</summary>
    private bool Buy(string currency, List<Offer> offers, double purse)
    {
        if (offers is not [var offer, ..] || offer.Cost > purse) return false;
        var isBought = offer.Buy(hand);
        Diary.Count($"buy for {currency}", isBought);
        if (isBought && offer.Name != "") Diary.NoteOnce(offer.Name);
        hand.BackToTheStreet();
        return isBought;
    }

    private bool Collect(CatFoodGold tip) => hand.TapOnStreet(tip.Object);

    /// <summary>Unless something new is near: then the gold is kept for that.</summary>
    private bool CanSpare(double cost)
    {
        if (cost > Gold) return false;
        var wish = Offer.ForGold().FirstOrDefault()?.Cost ?? double.PositiveInfinity;
        var yesterday = Diary.Pages is [.., var page, _] ? page.Gained("gold") : 0;
        return cost <= wish * SmallChange || wish > Gold + Math.Max(Diary.Income * Patience, yesterday * PatientDays);
    }

    /// <summary>The cheapest levels are bought for their fame, and must not eat up the gold for the level that earns most.</summary>
    private bool IsWorthADishLevel() => AutoUpgradeUtil.GetLowestCooking().gold is var cost && CanSpare(cost)
        && (cost <= LevelCost(BestDish) / 2 || NeedsFame);

    private static double LevelCost(int dish) => CookingUtil.GetNextLevelRequiredGold(dish);

    /// <summary>How many more of the dish must be sold before its next level has paid for itself.</summary>
    private static double Payback(UCookingData dish) =>
        LevelCost(dish.id) / (CookingUtil.GetFoodPrice(dish.id, dish.level + 1) - CookingUtil.GetFoodPrice(dish.id, dish.level));

    private bool RaiseBestDish()
    {
        var dish = BestDish;
        return hand.TapOnStreet(new StationBuilding(dish).OnStreet!) && Repeat(PressesAtOnce, () =>
            BestDish == dish && CanSpare(LevelCost(dish)) && hand.PressWhenThere("upgradeBtnImage")) > 0;
    }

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
