namespace LadleLane.Tests;

/// <summary>The whole street, all its guests and a good staff, and jobs that fail at any moment.</summary>
public sealed class SoakTests
{
    /// <summary>No order and no seat is held as long as this, even with all the trouble.</summary>
    private const double Patience = 600;

    /// <summary>SOAK_MINUTES=1440 plays a day.</summary>
    private static readonly int minutes = int.Parse(Environment.GetEnvironmentVariable("SOAK_MINUTES") ?? "15");

    private readonly Random random = new(7);
    private readonly GameController street;
    private Dictionary<FoodProgress, double> heldSince = [];

    public SoakTests()
    {
        Street.Load();
        UserData.Info.AreaLevel = (byte)AreaUtil.GetMaxAreaLevel();
        UserData.Info.Gold = 1e30;
        UserData.Info.CatPoint = 1000;
        foreach (var table in TableUtil.GetAll()) UserData.Table.Create(table.TableId, 0);
        foreach (var dish in CookingUtil.GetAll()) UserData.Cooking.Create(dish.CookingId);
        while (CatUtil.HasAnyCanPurchaseCustomer()) CatUtil.CustomerPurchase();
        for (var food = FoodType.FRIED; food <= FoodType.SASHIMI; food++)
        {
            CatUtil.ServerAndChefPurchase(CatCategory.Chef, food);
            CatUtil.ServerAndChefPurchase(CatCategory.Server, food);
        }
        street = Street.Open();
    }

    /// <summary>
    /// Rows vanish for a moment, walks are cut off, payments and listeners fail;
    /// then the trouble ends, the guests go home, and all must be free.
    /// </summary>
    [Fact]
    public void Nothing_stays_stuck_or_grows_however_often_jobs_fail()
    {
        var (trouble, sold) = (true, 0);
        RewardTransactor.OnCurrencyAdd += (_, _) => Fail();
        FoodUtil.OnFoodSellEvent += () => sold++;
        FoodUtil.OnFoodSellEvent += Fail;
        PlayWithTrouble(5);
        var things = CountThings();
        PlayWithTrouble(minutes);
        Assert.InRange(CountThings(), 0, things * 1.2);
        Assert.InRange(sold, minutes * 5, int.MaxValue);

        trouble = false;
        UserData.Cat.GetCatWithType(CatCategory.Customer).Clear();
        Street.Run(400);
        Assert.True(IsQuiet(), Street.Describe(street));

        void Fail()
        {
            if (trouble && random.NextDouble() < 0.02) throw new InvalidOperationException("trouble");
        }
    }

    /// <summary>An idle game spends most of its life like this.</summary>
    [Fact]
    public void Nothing_piles_up_behind_the_sleep_screen()
    {
        Street.Set("default_tip_percent", "100");
        SleepPopup.Show().Forget();
        Street.Run(300);
        var (waits, things) = (Wait.Count, CountThings());
        Street.Run(minutes * 60);
        Assert.True(Popups.IsUp(SleepPopup.popupName));
        Assert.InRange(Wait.Count, 0, waits * 1.5);
        Assert.InRange(CountThings(), 0, things * 1.2);
    }

    private void PlayWithTrouble(int minutesLeft)
    {
        for (; minutesLeft > 0; minutesLeft--)
        {
            Miss(TableDataManager.dicDefaultInfo, "order_time");
            Miss(TableDataManager.dicDefaultInfo, "eat_time");
            Miss(TableDataManager.dicCookingInfo, random.Next(1, 11).ToString());
            Miss(TableDataManager.dicCatShapeInfo, random.Next(1, 19).ToString());
            for (var i = 0; i < 13; i++) CutOffSomebody();
            AssertNothingIsStuck();
        }
    }

    private void CutOffSomebody()
    {
        Street.Run(4);
        var atWork = street.AllSpawnCats.FindAll(cat => cat.isBusy || cat.HasSeat);
        if (atWork.Count > 0) _ = atWork[random.Next(atWork.Count)].GetDisableToken;
    }

    /// <summary>A guest has a new order with each visit, so that stands for its seat and its place in the line too.</summary>
    private void AssertNothingIsStuck()
    {
        var held = street.AllSpawnCats.Where(cat => cat.catType == CatCategory.Customer).Select(cat => cat._foodProgress)
            .Union(street.foodProgresses.Values);
        heldSince = held.ToDictionary(order => order, order => heldSince.GetValueOrDefault(order, Clocks.Unscaled));
        Assert.True(heldSince.Values.All(since => Clocks.Unscaled - since < Patience), Street.Describe(street));
        Assert.All(street.AllSpawnCats, cat => Assert.InRange(cat.Object.WorldScale.Y, 0, 1.2f));
    }

    private static void Miss<T>(Table<T> table, string key) where T : class
    {
        var (index, row) = (table.IndexOf(key), table[key]);
        table.Remove(key);
        Street.Run(2);
        table.Insert(index, key, row);
    }

    private static int CountThings() => Scenes.Roots.Sum(root => root.Below().Count());

    private bool IsQuiet() =>
        street.AllSpawnCats.All(cat => cat.catType != CatCategory.Customer && !cat.isBusy)
        && street.foodProgresses.Count + street.waitCustomer.Count + street.spawnCatCustomerIdx.Count == 0
        && street._waittingTrans.All(spot => spot.IsFree)
        && street.tableGroupArea.SelectMany(table => table._tableAreas).All(seat => seat.IsFree)
        && street.cookGroupArea.SelectMany(station => station._cookAreas).All(area => !area.isBusy && !area.isRealCooking)
        && street.streetRestaurants.SelectMany(stall => stall._streetAreas)
            .SelectMany(stall => stall.streetRestaurantLines).All(place => !place.isBusy);
}
