namespace LadleLane.Tests;

/// <summary>Three full areas, every guest and a good staff, and jobs that fail at any moment.</summary>
public sealed class SoakTests
{
    private const int Minutes = 15;

    private readonly Random random = new(7);
    private readonly GameController street;

    public SoakTests()
    {
        Street.Load();
        UserData.Info.AreaLevel = 3;
        UserData.Info.Gold = 1e30;
        UserData.Info.CatPoint = 1000;
        for (var id = 1; id <= 9; id++) UserData.Table.Create(id, 0);
        for (var id = 1; id <= 10; id++) UserData.Cooking.Create(id);
        while (CatUtil.HasAnyCanPurchaseCustomer()) CatUtil.CustomerPurchase();
        for (var food = FoodType.FRIED; food <= FoodType.SASHIMI; food++)
        {
            CatUtil.ServerAndChefPurchase(CatCategory.Chef, food);
            CatUtil.ServerAndChefPurchase(CatCategory.Server, food);
        }
        street = Street.Open();
    }

    /// <summary>Rows vanish for a moment, payments and listeners fail; then the trouble ends, the guests go home, and all must be free.</summary>
    [Fact]
    public void Nothing_stays_stuck_or_grows_however_often_jobs_fail()
    {
        var (trouble, sold) = (true, 0);
        RewardTransactor.OnCurrencyAdd += (_, _) => Fail();
        FoodUtil.OnFoodSellEvent += () => sold++;
        FoodUtil.OnFoodSellEvent += Fail;
        PlayWithMissingRows(minutes: 5);
        var things = CountThings();
        PlayWithMissingRows(Minutes);
        Assert.InRange(CountThings(), 0, things * 1.2);
        Assert.InRange(sold, Minutes * 5, int.MaxValue);

        trouble = false;
        UserData.Cat.GetCatWithType(CatCategory.Customer).Clear();
        Street.Run(400);
        Assert.True(IsQuiet(), Street.Describe(street));

        void Fail()
        {
            if (trouble && random.NextDouble() < 0.02) throw new InvalidOperationException("trouble");
        }
    }

    private void PlayWithMissingRows(int minutes)
    {
        for (; minutes > 0; minutes--)
        {
            Miss(TableDataManager.dicDefaultInfo, "order_time");
            Miss(TableDataManager.dicDefaultInfo, "eat_time");
            Miss(TableDataManager.dicCookingInfo, random.Next(1, 11).ToString());
            Miss(TableDataManager.dicCatShapeInfo, random.Next(1, 19).ToString());
            Street.Run(52);
        }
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
        && street.streetRestaurants.SelectMany(stall => stall._streetAreas).SelectMany(stall => stall.streetRestaurantLines).All(place => !place.isBusy);
}
