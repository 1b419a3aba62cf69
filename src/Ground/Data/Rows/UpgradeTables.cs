namespace LadleLane.Game;

public sealed class TrainingInfo
{
    [Key] public int Index;
    public int Group;
    [AbilityId] public string AbilityId;
    public float DefalutNumber;

    /// <summary>Percent points for each level.</summary>
    public float Value;

    public int MaxLevel;
    public float DefaultCost;
    public float UpgradeNumber;
    [Picture] public string IconImage;
    [TextId] public string ExplainText;

    public static Table<TrainingInfo> FromJson(string text) => Converter.Read<TrainingInfo>(text);
}

public sealed class BenefitInfo
{
    [Key] public int BenefitId;
    [AbilityId] public string AbilityId;
    public string UpgradeCostType;
    public int StartCost;
    public int UpgradeCost;
    public float DefaultNumber;
    public float Value;
    public int MaxLevel;
    [Picture] public string BenefitIcon;
    [TextId] public string BenefitExplainText;

    public static Table<BenefitInfo> FromJson(string text) => Converter.Read<BenefitInfo>(text);
}

public sealed class BlessInfo
{
    [Key] public int Index;
    [AbilityId] public string AbilityId;
    [TextId] public string BlessLocalName;
    [TextId] public string BlessExplainText;
    [Picture] public string BlessIcon;

    /// <summary>How often it is used before the first level; each level takes once more.</summary>
    public int StartCount;

    /// <summary>Minutes that it lasts; each level adds one.</summary>
    public int StartTime;

    public int MaxLevel;
    public int Value;

    public static Table<BlessInfo> FromJson(string text) => Converter.Read<BlessInfo>(text);
}

public sealed class VipInfo
{
    [Key] public int Index;
    [AbilityId] public string AbilityId;
    public int Level;

    /// <summary>How many blessings this level takes.</summary>
    public int RequiredCount;

    public int AbilityPercent;

    public static Table<VipInfo> FromJson(string text) => Converter.Read<VipInfo>(text);
}

public sealed class RecipeResearch
{
    [Key] public int Index;
    [RowOf(TableID.CookingInfo)] public int CookingId;
    [AbilityId] public string AbilityId;
    [Picture] public string FoodIconImage;
    [TextId] public string FoodNameText;
    public double UpgradeNumber;
    public int UpgradePercent;
    public float Coefficient;

    public static Table<RecipeResearch> FromJson(string text) => Converter.Read<RecipeResearch>(text);
}
