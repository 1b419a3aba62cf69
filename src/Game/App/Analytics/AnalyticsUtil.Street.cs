using Property = (string Name, object Value);

namespace LadleLane.Game;

/// <summary>What stands and walks in the player's street.</summary>
public static partial class AnalyticsUtil
{
    private static IEnumerable<(DecoInfo Row, int Count)> OwnedDecorations => TableDataManager.dicDecoInfoByItemId.Values
        .Select(row => (Row: row, Count: UserData.Inventory.GetItemCount(row.ItemId)))
        .Where(deco => deco.Count > 0);

    public static Property TrackingUserData_CustomerCount() => ("customer_index", CountOf(CatCategory.Customer));
    public static Property TrackingUserData_ChefCount() => ("chef_index", CountOf(CatCategory.Chef));
    public static Property TrackingUserData_ServerCount() => ("server_index", CountOf(CatCategory.Server));
    public static Property TrackingUserData_TableCount() => ("table_count", UserData.Table.GetAllTable().Count);
    public static Property TrackingUserData_CookingCount() => ("Cooking_count", UserData.Cooking.GetAllCooking().Count);
    public static Property TrackingUserData_DecoSetupCount() => ("deco_setup_count", UserData.CustomDeco.GetAll().Count);
    public static Property TrackingUserData_DecoTotalSmall() => ("deco_total_small", CountOf("1x1"));
    public static Property TrackingUserData_DecoTotalMedium() => ("deco_total_medium", CountOf("2x2"));
    public static Property TrackingUserData_DecoTotalLarge() => ("deco_total_large", CountOf("3x3"));
    public static Property TrackingUserData_DecoTotalSpecial() => ("deco_total_special", CountOf("SP"));
    public static Property TrackingUserData_DecoTotalEvent() => ("deco_total_event", CountOf("EVENT"));

    /// <summary>Up to the first table that isn't built.</summary>
    public static Property TrackingUserData_Recipe() => ("last_recipe",
        TableUtil.GetAll().Select(row => row.TableId).TakeWhile(TableUtil.HasUnlocked).Sum(id => TableUtil.FindRecipePointCollect(id)));

    public static Property TrackingUserData_TableLowest() =>
        ("table_lowest", Lowest(AutoUpgradeUtil.GetLowestTable, id => UserData.Table.GetTableObjectData(id)?.level));

    public static Property TrackingUserData_CookingLowest() =>
        ("Cooking_lowest", Lowest(AutoUpgradeUtil.GetLowestCooking, id => UserData.Cooking.GetCookingObjectData(id)?.level));

    public static Property TrackingUserData_DecoTotalBuff() => ("deco_total_buff", SaveJson.Write(OwnedDecorations
        .GroupBy(deco => deco.Row.AbilityText ?? "")
        .ToDictionary(ability => ability.Key, ability => ability.Sum(deco => deco.Row.Value * deco.Count))));

    private static int CountOf(CatCategory role) => UserData.Cat.GetCatWithType(role).Count;

    private static int CountOf(string category) => OwnedDecorations.Where(deco => deco.Row.CategoryId == category).Sum(deco => deco.Count);

    /// <summary>The building that is cheapest to improve. A profile is worth sending without it.</summary>
    private static string Lowest(Func<(int id, double gold)> find, Func<int, int?> levelOf)
    {
        try
        {
            var (id, gold) = find();
            return levelOf(id) is { } level ? $"{id}_{level}_{TextUtil.ToCurrencyString(gold)}" : "None";
        }
        catch (Exception)
        {
            return "None";
        }
    }
}
