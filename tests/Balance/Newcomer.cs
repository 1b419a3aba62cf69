namespace LadleLane.Tests;

/// <summary>
/// Plays as a new player would: looks at the street every few seconds, buys what is new as soon as it can be had,
/// and puts the rest into the dish that pays it back first. What happened when is kept.
/// </summary>
internal sealed class Newcomer
{
    private const double Glance = 3;

    private readonly Queue<(double Time, double Gold)> earned = new();
    private double lastOffer;

    public Newcomer() => RewardTransactor.OnCurrencyAdd += (id, count) =>
    {
        if (id == "gold" && count > 0) earned.Enqueue((Clocks.Unscaled, count));
    };

    /// <summary>When something was had for the first time, in minutes.</summary>
    public Dictionary<string, double> Firsts { get; } = [];

    /// <summary>The longest time in which nothing at all could be paid.</summary>
    public double LongestWait { get; private set; }

    /// <summary>What to read when the pace is to be tuned.</summary>
    public List<string> Diary { get; } = [];

    /// <summary>Gold in the last minute.</summary>
    private double Income
    {
        get
        {
            while (earned.Count > 0 && earned.Peek().Time < Clocks.Unscaled - 60) earned.Dequeue();
            return Math.Max(1, earned.Sum(meal => meal.Gold));
        }
    }

    private static double Gold => UserData.Info.Gold;

    /// <summary>Goes on until that has happened, or the time is up.</summary>
    public void PlayUntil(string first, double minutes)
    {
        for (var end = Clocks.Unscaled + minutes * 60; Clocks.Unscaled < end && !Firsts.ContainsKey(first);)
        {
            Street.Run(Glance);
            for (var taps = 0; taps < 6 && Buy(); taps++) Street.Run(0.5);
        }
    }

    private bool Buy()
    {
        if (Wishes().Any(wish => wish.Cost <= Gold) || UserData.Cooking.GetAllCooking().Any(station => CookingUtil.GetNextLevelRequiredGold(station.id) <= Gold))
            lastOffer = Clocks.Unscaled;
        LongestWait = Math.Max(LongestWait, Clocks.Unscaled - lastOffer);
        return OpenArea() || Wishes().Any(wish => wish.Cost <= Gold && Do(wish)) || Improve();
    }

    private bool OpenArea()
    {
        if (AreaUtil.GetAreaExtendInfo(UserData.Info.AreaLevel + 1) is not { } next || UserData.Info.CatPoint < next.RequiredStarCount) return false;
        UserData.Info.AreaLevel++;
        return Note($"area {UserData.Info.AreaLevel}");
    }

    /// <summary>Whatever is new on the street, the cheapest first.</summary>
    private static List<Wish> Wishes()
    {
        var wishes = new List<Wish>();
        foreach (var dish in TableDataManager.dicCookingInfo.Values)
            if (CookingUtil.CanUnlock(dish.CookingId, 0)) wishes.Add(new($"station {dish.CookingId}", dish.BuildGold, () => CookingUtil.Purchase(dish.CookingId) is not null));
        foreach (var table in TableDataManager.dicTableInfo.Values)
            if (TableUtil.CanUnlock(table.TableId)) wishes.Add(new($"table {table.TableId}", table.BuildCost, () => TableUtil.Purchase(table.TableId) is not null));
        for (var kind = FoodType.FRIED; kind <= FoodType.ALL_IN_ONE; kind++)
        {
            if (CatUtil.GetNextChefData(kind) is { } chef && chef.RequiredStarCount <= UserData.Info.CatPoint) wishes.Add(Cat("chef", CatCategory.Chef, kind, chef.EmploymentCost));
            if (CatUtil.GetNextWaiterData(kind) is { } server && server.RequiredStartCount <= UserData.Info.CatPoint) wishes.Add(Cat("server", CatCategory.Server, kind, server.EmploymentCost));
        }
        if (CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE) is StatusCode.OK or StatusCode.GOLD_LACK)
            wishes.Add(new("guest", CatUtil.GetNextCustomerData()!.RecruitCost, () => CatUtil.CustomerPurchase() is { } guest && Tell(CatCategory.Customer, guest)));
        wishes.Sort((one, other) => one.Cost.CompareTo(other.Cost));
        return wishes;
    }

    private static Wish Cat(string name, CatCategory category, FoodType kind, double cost) =>
        new($"{name} {kind}", cost, () => CatUtil.ServerAndChefPurchase(category, kind) is { } cat && Tell(category, cat));

    private static bool Tell(CatCategory category, UCatData cat)
    {
        G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(category, cat.idx));
        return true;
    }

    /// <summary>Raises the dish that pays its next level back first, unless that eats up what the next wish needs.</summary>
    private bool Improve()
    {
        var stations = UserData.Cooking.GetAllCooking();
        if (stations.Count == 0) return false;
        var best = stations.MinBy(station => CookingUtil.GetNextLevelRequiredGold(station.id) / Gain(station))!;
        var cost = CookingUtil.GetNextLevelRequiredGold(best.id);
        var wish = Wishes().Select(next => next.Cost).DefaultIfEmpty(double.MaxValue).First();
        var worthIt = cost / Gain(best) < 60 || cost < wish * 0.1;
        return cost <= Gold && worthIt && CookingUtil.Upgrade(best.id) is not null && Note("upgrade");

        static double Gain(UCookingData station) => CookingUtil.GetFoodPrice(station.id, station.level + 1) - CookingUtil.GetFoodPrice(station.id, station.level);
    }

    private bool Do(Wish wish) => wish.Buy() && Note(wish.Name);

    private bool Note(string what)
    {
        Firsts.TryAdd(what.Split(' ')[0] is "chef" or "server" ? "staff" : what, Clocks.Unscaled / 60);
        if (what != "upgrade")
            Diary.Add($"{Clocks.Unscaled / 60,6:0.0} min  {what,-18} income {Income,8:0.###e0}/min  {earned.Count,3} meals/min  points {UserData.Info.CatPoint,3}  levels {string.Join(' ', UserData.Cooking.GetAllCooking().Select(station => station.level))}");
        return true;
    }

    private sealed record Wish(string Name, double Cost, Func<bool> Buy);
}
