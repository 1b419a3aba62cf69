namespace LadleLane.Tests;

/// <summary>The two ends between which real players lie.</summary>
public enum Habit
{
    /// <summary>Never saves: takes what is new when the gold happens to be there, and else presses the quick upgrade.</summary>
    Hasty,

    /// <summary>Raises the dish that pays back first, and saves for what is new once that is near.</summary>
    Thrifty,
}

/// <summary>
/// Plays the real street as a new player would, with a look at it every few seconds. Tips, looks and films are left alone.
/// </summary>
internal sealed class Newcomer(Habit habit)
{
    private const double Glance = 3, Tap = 0.5;
    private const int TapsAtOnce = 10;

    /// <summary>For how many minutes of income the thrifty one holds still.</summary>
    private const double Patience = 1.5;

    /// <summary>A level that costs no more than this share of the next wish is taken without thinking.</summary>
    private const double SmallChange = 0.125;

    public Diary Diary { get; } = new();

    private static double Gold => UserData.Info.Gold;

    /// <summary>Opens the street that has been loaded, and takes what it earned meanwhile.</summary>
    public void Enter()
    {
        Street.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize || Popups.IsUp(OfflinePopup.popupName), 30));
        if (Popups.IsUp(OfflinePopup.popupName)) TakeOfflineGold();
        Diary.Listen();
    }

    /// <summary>Goes on until the time is up, or that has happened.</summary>
    public void Play(double minutes, string until = "")
    {
        for (var end = Diary.Minute + minutes; Diary.Minute < end && double.IsInfinity(Diary.First(until));)
        {
            Pass(Glance);
            for (var taps = 0; taps < TapsAtOnce && (OpenArea() || BuyNew() || Research() || Improve()); taps++) Pass(Tap);
        }
    }

    private void TakeOfflineGold()
    {
        var gold = OfflineUtil.Claim(1);
        OfflinePopup.Hide().Forget();
        Diary.Remark($"back: {TextUtil.ToCurrencyString(gold)}, {gold / Diary.Income:0} min");
    }

    private void Pass(double seconds)
    {
        Street.Run(seconds);
        Diary.Pass(seconds, AutoUpgradeUtil.GetLowestCooking().gold <= Gold || Offer.All().Any(offer => offer.Cost <= Gold));
    }

    private bool OpenArea()
    {
        if (AreaUtil.GetAreaExtendInfo(UserData.Info.AreaLevel + 1) is not { } next || UserData.Info.CatPoint < next.RequiredStarCount)
            return false;
        Diary.Note($"area {++UserData.Info.AreaLevel}");
        return true;
    }

    private bool BuyNew()
    {
        if (Offer.All() is not [var offer, ..] || offer.Cost > Gold) return false;
        offer.Buy();
        Diary.Note(offer.Name);
        return true;
    }

    /// <summary>Recipes come with the second area. Their points go to the newest dish.</summary>
    private static bool Research() =>
        UserData.Info.AreaLevel > 1 && RecipeUtil.RecipeResearchUpgrade(UserData.Cooking.GetAllCooking()[^1].id) is not null;

    private bool Improve() => AutoUpgradeUtil.CanShow
        && (habit == Habit.Hasty ? AutoUpgradeUtil.GetLowestCooking().id : BestBargain()) is { } station
        && CookingUtil.Upgrade(station) is not null;

    private int? BestBargain()
    {
        var (cheapest, wish) = (AutoUpgradeUtil.GetLowestCooking(), Offer.All().FirstOrDefault()?.Cost ?? double.PositiveInfinity);
        if (cheapest.gold <= wish * SmallChange) return cheapest.id;
        if (wish < Gold + Diary.Income * Patience) return null;
        return UserData.Cooking.GetAllCooking().MinBy(station => Cost(station) / Gain(station))!.id;

        static double Cost(UCookingData station) => CookingUtil.GetNextLevelRequiredGold(station.id);

        static double Gain(UCookingData station) =>
            CookingUtil.GetFoodPrice(station.id, station.level + 1) - CookingUtil.GetFoodPrice(station.id, station.level);
    }
}
