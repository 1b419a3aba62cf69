namespace LadleLane.Tests;

/// <summary>The game's own street with its own rows, in virtual time and without a window.</summary>
internal static class Street
{
    public const double Frame = 0.05;

    /// <param name="dataFolder">Where the game is saved; without one nothing is.</param>
    /// <param name="taught">No lesson is in the way, and nothing is locked.</param>
    public static void Load(string dataFolder = "", int seed = 1, int day = 5, bool taught = true)
    {
        TestGame.Start($"{new DateOnly(2024, 3, 1).AddDays(day - 1):yyyy-MM-dd} 10:00:00", dataFolder, seed);
        TestGame.OpenAssets();
        TableDataManager.LoadAllAsync().WaitFor();
        if (dataFolder != "") ServerEncryptController.SetServerEncrypt().WaitFor();
        UserData.InitAllUserBase();
        UserData.LoadAll().WaitFor();
        if (taught) Taught.Record(Taught.All);
        if (dataFolder == "") GameEtcController.blockSave_Network.Take();
    }

    public static GameController Open()
    {
        Scenes.Open(Assets.Load<SceneTemplate>("Main")!.Root.Create());
        return GameController.Instance!;
    }

    /// <summary>Opens it, and waits until the player may do something.</summary>
    public static GameController Enter()
    {
        var street = Open();
        Assert.True(RunUntil(() => GameController.Initialize, 30), Describe(street));
        return street;
    }

    /// <summary>A gift, which costs the player nothing.</summary>
    public static void Give(string item, double count = 1) =>
        RewardTransactor.Transact(new RewardData(item, count), new LogData("TEST", ""));

    /// <summary>At no cost to the player.</summary>
    public static void InviteGuestsUpTo(int count)
    {
        while (UserData.Cat.GetCatWithType(CatCategory.Customer).Count < count)
        {
            UserData.Info.Gold += CatUtil.GetNextCustomerData()!.RecruitCost;
            Assert.NotNull(CatUtil.CustomerPurchase());
        }
    }

    public static void Run(double seconds) => TestGame.Run(seconds, Frame);

    /// <summary>Lets time pass until it holds; true when it did in time.</summary>
    public static bool RunUntil(Func<bool> condition, double seconds)
    {
        for (; seconds > 0 && !condition(); seconds -= Frame) TestGame.Run(Frame, Frame);
        return condition();
    }

    /// <summary>Another value for one of the game's tuning numbers.</summary>
    public static void Set(string key, string value) => TableDataManager.dicDefaultInfo[key] = new() { Id = key, Data = [value] };

    public static string Describe(GameController street) => string.Join('\n',
    [
        .. street.AllSpawnCats.Select(
            cat => $"{cat.Name} {cat.catState} busy={cat.isBusy} at {cat.Object.Position:0.0} to {cat.target:0.0}"),
        .. street.foodProgresses.Values.Select(order => $"{order.FoodState} for {order.orderCat?.Name} by {order.chefCat?.Name}"),
        .. Log.Recent().TakeLast(20),
    ]);
}
