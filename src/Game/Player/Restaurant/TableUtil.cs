namespace LadleLane.Game;

/// <summary>The rules of tables: which may be built, what they cost, and the recipe points they bring.</summary>
public static partial class TableUtil
{
    public const int FirstTable = 1;
    public const int FirstTableTutorial = 11000;

    public static bool PlayingFirstTableTutorial => TutorialProcessor.CurrTutorialInfo?.Id == FirstTableTutorial;

    public static int RecipePointDefault => DefaultUtil.GetDefaultIntValue("recipe_point_default", 0);

    public static int RecipePointRate => DefaultUtil.GetDefaultIntValue("recipe_point_rate", 0);

    public static IEnumerable<TableInfo> GetAll() => TableDataManager.dicTableInfo.Values;

    public static TableInfo? GetTableData(int id) => TableDataManager.dicTableInfo.GetValueOrDefault(id.ToString());

    public static bool HasTableData(int id) => GetAll().Any(row => row.TableId == id);

    public static bool HasUnlocked(int id) => UserData.Table.HasUnlocked(id);

    public static int GetUserTableCount() => GetAll().Count(row => HasUnlocked(row.TableId));

    /// <summary>Tables are built one after another, as far as the street is open.</summary>
    public static bool CanUnlock(int id) =>
        !HasUnlocked(id)
        && GetTableData(id) is { } row
        && AreaUtil.HasUnlocked(row.UnlockedAreaLevel)
        && id == UserData.Table.GetLatestTableSeq() + 1;

    /// <summary>What the table brings at each collection; without a level, at its own.</summary>
    public static double FindRecipePointCollect(int id, int myLevel = 0) =>
        RecipePointDefault + (myLevel != 0 ? myLevel : LevelOf(id)) * RecipePointRate;

    /// <summary>What all tables together bring in a minute.</summary>
    public static double GetAllRecipePoint() =>
        UserData.Table.GetAllTable().Sum(table => FindRecipePointCollect(table.id, table.level));

    private static int LevelOf(int id) => UserData.Table.GetTableObjectData(id)?.level ?? 0;
}
