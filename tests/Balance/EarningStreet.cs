namespace LadleLane.Tests;

/// <summary>A dish or a table, as the player buys them one after the other.</summary>
internal sealed record Building(bool IsTable, int Id, int Area, double Cost)
{
    public static List<Building> InOrder() =>
    [
        .. CookingUtil.GetAll().Select(row => new Building(false, row.CookingId, row.UnlockedAreaLevel, row.BuildGold))
            .Concat(TableUtil.GetAll().Select(row => new Building(true, row.TableId, row.UnlockedAreaLevel, row.BuildCost)))
            .OrderBy(building => building.Area).ThenBy(building => building.Cost),
    ];

    public override string ToString() => $"{(IsTable ? "table" : "dish")} {Id}";
}

/// <summary>The real street with certain buildings, and what its guests pay.</summary>
internal sealed class EarningStreet
{
    /// <summary>Guests need a moment to fill the seats.</summary>
    private const double SettlingMinutes = 1;

    /// <summary>Players keep each dish about ten levels above the next, newer one.</summary>
    private const int NewestLevel = 10, LevelsBetween = 11;

    /// <summary>Players reach ten levels in the second square and thirty in the fourth.</summary>
    private const double TrainingAtOneFame = 2.4;

    private readonly List<int> dishes;
    private int meals;
    private double snackGold;
    private bool isSnack;

    /// <summary>How many meals were paid at the tables of each square.</summary>
    private readonly int[] mealsInArea = new int[AreaUtil.GetMaxAreaLevel() + 1];

    /// <param name="fame">Whoever comes and works for that much is here.</param>
    /// <param name="newestDish">The one by whose level all others go, though it may still be missing.</param>
    public EarningStreet(List<Building> buildings, int fame, int newestDish)
    {
        Street.Load();
        dishes = [.. buildings.Where(building => !building.IsTable).Select(building => building.Id)];
        (UserData.Info.AreaLevel, UserData.Info.CatPoint, UserData.Info.Gold) = ((byte)buildings[^1].Area, fame, 1e40);
        foreach (var dish in dishes) Cook(dish, NewestLevel + LevelsBetween * (newestDish - dish));
        foreach (var table in buildings.Where(building => building.IsTable)) UserData.Table.Create(table.Id, 0).showedEffect = true;
        HireEverybody(newestDish);
        foreach (var row in TableDataManager.dicTrainingInfo.Values)
            UserData.Info.SetTrainingAbility(row.AbilityId, Math.Min(row.MaxLevel, (int)(TrainingAtOneFame * Math.Sqrt(fame))));
        Deeds.Done += CountMeal;
        RewardTransactor.OnCurrencyBooked += (goods, log) =>
        {
            CountSnack(goods.ItemCount);
            CountPlace(log);
        };
        Street.Open();
    }

    /// <summary>Gold a minute, as if all dishes had been ordered equally often and none had been perfect.</summary>
    public double Earn(double minutes)
    {
        Street.Run(SettlingMinutes * 60);
        (meals, snackGold) = (0, 0);
        Street.Run(minutes * 60);
        return (meals * AveragePrice + snackGold) / minutes;
    }

    /// <summary>Gold a minute that guests leave at the tables of one square.</summary>
    public double EarnAtTablesOf(int area, double minutes)
    {
        Street.Run(SettlingMinutes * 60);
        mealsInArea[area] = 0;
        Street.Run(minutes * 60);
        return mealsInArea[area] * AveragePrice / minutes;
    }

    private double AveragePrice => dishes.Where(dish => !IsSnack(dish)).Average(CookingUtil.GetFoodPrice);

    private static bool IsSnack(int dish) => CookingUtil.GetCookingData(dish)!.FoodType == (int)FoodType.ALL_IN_ONE;

    private static void Cook(int dish, int level)
    {
        var station = UserData.Cooking.Create(dish);
        station.level = level;
        (station.lv2Unlocked, station.lv3Unlocked) = (CookingUtil.CanUnlock(dish, 1), CookingUtil.CanUnlock(dish, 2));
        station.playedLv1Effect = station.playedLv2Effect = station.playedLv3Effect = true;
    }

    private static void HireEverybody(int newestDish)
    {
        while (CatUtil.HasAnyCanPurchaseCustomer()) CatUtil.CustomerPurchase();
        foreach (var dish in CookingUtil.GetAll().Where(row => row.CookingId <= newestDish))
            foreach (var role in new[] { CatCategory.Chef, CatCategory.Server })
                while (CatUtil.ServerAndChefPurchase(role, (FoodType)dish.FoodType) is not null) { }
    }

    private void CountMeal(Deed deed)
    {
        if (deed.Type != MissionType.CellFood) return;
        isSnack = deed.Of == nameof(FoodType.ALL_IN_ONE);
        if (!isSnack) meals++;
    }

    /// <summary>At a stall the guest pays as soon as it has eaten, so its gold is the next.</summary>
    private void CountSnack(double gold)
    {
        if (isSnack) snackGold += gold;
        isSnack = false;
    }

    private void CountPlace(LogData log)
    {
        if (log.subCategory != nameof(LogData.SubCategory.CUSTOMER_FOOD_PRICE)) return;
        var guest = GameController.Instance!.AllSpawnCats.Find(cat => $"{cat.catIdx}" == log.etc && cat._foodProgress.FoodState == FoodState.EAT);
        if (guest?.myTable?.Object.GetAbove<LevelArea>() is { } square) mealsInArea[square.area]++;
    }
}
