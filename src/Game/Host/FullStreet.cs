namespace LadleLane.Game;

/// <summary>Buys and hires all that the first area or the whole street can hold, so that the game can be seen at its busiest.</summary>
public static class FullStreet
{
    /// <summary>How many are about in the first area, and on the whole street.</summary>
    public const int Cats = 25, AllCats = 70;

    private const int Staff = 8;
    private const double Patience = 120;

    public static async Task Fill(ScriptedPlayer player)
    {
        await player.Do("taught all");
        await player.Do("give gold 1e14");
        await player.Do("give catpoint 100");
        while (Build() || Hire(Staff)) await Wait.Frames();
        await player.InNoTime(() => Crowd(Cats));
    }

    /// <summary>The whole street, and whatever else can be owned.</summary>
    public static async Task FillAll(ScriptedPlayer player)
    {
        await player.Do("taught all");
        await player.Do("give gold 1e32");
        UserData.Info.AreaLevel = (byte)AreaUtil.GetMaxAreaLevel();
        await player.Do("give catpoint 1000");
        await player.InNoTime(BuildAndHireAll);
        foreach (var (fill, _) in Tagged<FillsStreetAttribute>.Methods)
            if (fill() is Task filling) await player.InNoTime(() => filling);
        await player.InNoTime(() => Crowd(AllCats));
    }

    public static int CatCount => GameController.Instance?.AllSpawnCats.Count(cat => cat.IsRunning) ?? 0;

    private static async Task Crowd(int cats)
    {
        var end = Clocks.Unscaled + Patience;
        await Wait.Until(() => CatCount >= cats || Clocks.Unscaled > end);
    }

    private static async Task BuildAndHireAll()
    {
        while (Build()) await Wait.Frames();
        foreach (var station in UserData.Cooking.GetAllCooking().ToArray())
        {
            station.level = Math.Max(station.level, DefaultUtil.GetDefaultIntValue("add_cooking_3level"));
            UserData.Cooking.Unlock(station.id, 1);
            UserData.Cooking.Unlock(station.id, 2);
        }
        while (Hire(int.MaxValue, welcome: false)) await Wait.Frames();
    }

    private static bool Build() =>
        TableDataManager.dicCookingInfo.Values.Any(
            dish => CookingUtil.CanUnlock(dish.CookingId, 0) && CookingUtil.Purchase(dish.CookingId) is not null)
        || TableDataManager.dicTableInfo.Values.Any(
            table => TableUtil.CanUnlock(table.TableId) && TableUtil.Purchase(table.TableId) is not null);

    /// <param name="welcome">Without it the newcomers just appear, and the camera stays where it is.</param>
    private static bool Hire(int mostStaff, bool welcome = true)
    {
        if (CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE) == StatusCode.OK) return CatUtil.CustomerPurchase() is not null;
        if (UserData.Cat.GetCatWithType(CatCategory.Chef).Count() + UserData.Cat.GetCatWithType(CatCategory.Server).Count() >= mostStaff)
            return false;
        for (var kind = FoodType.FRIED; kind <= FoodType.ALL_IN_ONE; kind++)
            foreach (var role in (CatCategory[])[CatCategory.Chef, CatCategory.Server])
                if (CatUtil.ServerAndChefPurchase(role, kind) is { } cat)
                {
                    if (welcome) G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(role, cat.idx));
                    return true;
                }
        return false;
    }
}

/// <summary>On a static method without parameters that gives the player all that a feature lets them own.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FillsStreetAttribute : Attribute;
