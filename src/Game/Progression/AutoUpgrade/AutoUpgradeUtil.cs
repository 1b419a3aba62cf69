namespace LadleLane.Game;

public enum AutoUpgradeType { COOK, TABLE }

/// <summary>Finds what is cheapest to make better.</summary>
public static class AutoUpgradeUtil
{
    /// <summary>The id where there is nothing to find.</summary>
    public const int Nothing = int.MaxValue;

    public static bool CanShow => UserData.Cooking.GetAllCooking().Count > 0;

    public static (int id, double gold) GetLowestCooking() =>
        GetLowest(UserData.Cooking.GetAllCooking().Select(station => station.id), CookingUtil.GetNextLevelRequiredGold);

    public static (int id, double gold) GetLowestTable() =>
        GetLowest(UserData.Table.GetAllTable().Select(table => table.id), TableUtil.GetNextLevelRequiredGold);

    /// <summary>In a tie the later one wins, since it has more to catch up on.</summary>
    private static (int, double) GetLowest(IEnumerable<int> ids, Func<int, double> price)
    {
        var lowest = (id: Nothing, gold: double.PositiveInfinity);
        foreach (var id in ids)
            if (price(id) is var gold && lowest.gold >= gold) lowest = (id, gold);
        return lowest;
    }
}
