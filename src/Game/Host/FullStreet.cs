namespace LadleLane.Game;

/// <summary>Buys and hires all that the first area can hold, so that the game can be measured at its busiest.</summary>
public static class FullStreet
{
    public const int Cats = 25;

    private const int Staff = 8;
    private const double Patience = 60;

    public static async Task Fill(ScriptedPlayer player)
    {
        await player.Do("taught all");
        await player.Do("give gold 1e14");
        await player.Do("give catpoint 100");
        while (Build() || Hire()) await Wait.Frames();
        var end = Clocks.Unscaled + Patience;
        await player.InNoTime(() => Wait.Until(() => CatCount >= Cats || Clocks.Unscaled > end).AsTask());
    }

    /// <summary>The whole street, and whatever else can be owned.</summary>
    public static async Task FillAll(ScriptedPlayer player)
    {
        await Fill(player);
        foreach (var (fill, _) in Tagged<FillsStreetAttribute>.Methods)
            if (fill() is Task filling) await player.InNoTime(() => filling);
    }

    public static int CatCount => GameController.Instance?.AllSpawnCats.Count(cat => cat.IsRunning) ?? 0;

    private static bool Build() =>
        TableDataManager.dicCookingInfo.Values.Any(dish => CookingUtil.CanUnlock(dish.CookingId, 0) && CookingUtil.Purchase(dish.CookingId) is not null)
        || TableDataManager.dicTableInfo.Values.Any(table => TableUtil.CanUnlock(table.TableId) && TableUtil.Purchase(table.TableId) is not null);

    private static bool Hire()
    {
        if (CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE) == StatusCode.OK) return CatUtil.CustomerPurchase() is not null;
        if (UserData.Cat.GetCatWithType(CatCategory.Chef).Count() + UserData.Cat.GetCatWithType(CatCategory.Server).Count() >= Staff) return false;
        for (var kind = FoodType.FRIED; kind <= FoodType.ALL_IN_ONE; kind++)
            foreach (var role in (CatCategory[])[CatCategory.Chef, CatCategory.Server])
                if (CatUtil.ServerAndChefPurchase(role, kind) is { } cat)
                {
                    G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(role, cat.idx));
                    return true;
                }
        return false;
    }
}

/// <summary>On a static method without parameters that gives the player all that a feature lets them own.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FillsStreetAttribute : Attribute;
