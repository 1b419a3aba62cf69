namespace LadleLane.Game;

public sealed class ChefInfo
{
    [Key] public int ChefId;
    public int FoodType;
    public double EmploymentCost;
    [RowOf(TableID.CatShapeInfo)] public int[] CatShapeIdx;
    public int RequiredStarCount;
    [TextId] public string NameText;
    [Picture] public string IconImage;
    [TextId] public string ExplainText;
    public string ParticleName;

    public static Table<ChefInfo> FromJson(string text) => Converter.Read<ChefInfo>(text);
}

public sealed class WaiterInfo
{
    [Key] public int WaiterId;
    public int FoodType;
    public double EmploymentCost;
    [RowOf(TableID.CatShapeInfo)] public int[] CatShapeIdx;
    public int RequiredStartCount;
    [AbilityId] public string AbilityId;
    public int Value;
    [TextId] public string NameText;
    [Picture] public string IconImage;
    [TextId] public string ExplainText;
    public string ParticleName;

    public static Table<WaiterInfo> FromJson(string text) => Converter.Read<WaiterInfo>(text);
}

public sealed class ChefAbilityInfo
{
    [Key] public string Id;

    /// <summary>Percent points for a perfect dish of the kind that a chef is best at.</summary>
    public int Value;

    public static Table<ChefAbilityInfo> FromJson(string text) => Converter.Read<ChefAbilityInfo>(text);
}
