namespace LadleLane.Game;

/// <summary>Recipe points improve the recipe of a station that is built, level by level and without end: its dish earns more.</summary>
public static class RecipeUtil
{
    private const int FirstTutorial = 30000;

    private static readonly List<string> listAbilityIds = [];

    public static bool PlayingFirstTutorial => TutorialProcessor.CurrTutorialInfo?.Id == FirstTutorial;

    public static IEnumerable<RecipeResearch> GetAll() => TableDataManager.dicRecipeResearchInfo.Values;

    public static RecipeResearch? GetRecipeResearchData(int id) => GetAll().FirstOrDefault(row => row.CookingId == id);

    public static double GetRecipeResearchUpgradePrice(int id)
    {
        var level = StationOf(id)?.recipeLevel ?? 0;
        if (id == 1 && level == 0 && PlayingFirstTutorial) return 0;
        var row = GetRecipeResearchData(id)!;
        return row.UpgradeNumber + row.UpgradeNumber * level * row.Coefficient;
    }

    public static int GetRecipeResearchCurrentPercent(int id) =>
        StationOf(id) is { } station ? GetRecipeResearchData(id)!.UpgradePercent * station.recipeLevel : 0;

    public static (bool affordable, double price) UpgradePreSearch(int id)
    {
        var price = GetRecipeResearchUpgradePrice(id);
        return (StationOf(id) is not null && UserData.Info.RecipePoint >= price, price);
    }

    /// <summary>None when nothing was bought.</summary>
    public static UCookingData? RecipeResearchUpgrade(int id)
    {
        var (affordable, price) = UpgradePreSearch(id);
        if (!affordable) return null;
        var station = StationOf(id)!;
        // The level comes first: whoever hears of the payment asks at once what the next one costs.
        station.recipeLevel++;
        RewardTransactor.Transact(
            new RewardData(LogData.ItemId.recipe_point, -price, 0),
            new LogData(LogData.Category.RECIPE_RESEARCH, LogData.SubCategory.RECIPE_RESEARCH, id));
        Deeds.Report(MissionType.UpgradeRecipe);
        return station;
    }

    /// <summary>The rows stand in building order, so the search ends at the first station that isn't there.</summary>
    public static bool HasAnyUpgradeAble() =>
        GetAll().TakeWhile(row => StationOf(row.CookingId) is not null).Any(row => UpgradePreSearch(row.CookingId).affordable);

    public static List<string> GetAbilityIds() => listAbilityIds.FilledOnce(TableDataManager.dicRecipeResearchInfoByAbilityId.Keys);

    [GrantsAbilities]
    public static AbilitySource Abilities() => new("recipes", GetAbilityIds, GetAbilityValueForBuff);

    public static Task GetAbilityValueForBuff(Dictionary<string, float> abilities, CancellationToken token) =>
        AbilitySums.AddRows(
            abilities, GetAbilityIds(), TableDataManager.dicRecipeResearchInfoByAbilityId,
            row => GetRecipeResearchCurrentPercent(row.CookingId), token);

    [FreshStart]
    public static void Reset() => listAbilityIds.Clear();

    private static UCookingData? StationOf(int id) => UserData.Cooking.GetCookingObjectData(id);
}
