using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class TrainingInfo
{
    [Key] public int Index { get; set; }
    public int Group { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    public float DefalutNumber { get; set; }
    public float Value { get; set; }
    public int MaxLevel { get; set; }
    public float DefaultCost { get; set; }
    public float UpgradeNumber { get; set; }
    [Picture] public string IconImage { get; set; }
    [TextId] public string ExplainText { get; set; }

    public static Table<TrainingInfo> FromJson(string text) => Converter.Read<TrainingInfo>(text);
}

public sealed class BenefitInfo
{
    [Key] public int BenefitId { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    public string UpgradeCostType { get; set; }
    public int StartCost { get; set; }
    public int UpgradeCost { get; set; }
    public float DefaultNumber { get; set; }
    public float Value { get; set; }
    public int MaxLevel { get; set; }
    [Picture] public string BenefitIcon { get; set; }
    [TextId] public string BenefitExplainText { get; set; }

    public static Table<BenefitInfo> FromJson(string text) => Converter.Read<BenefitInfo>(text);
}

public sealed class BlessInfo
{
    [Key] public int Index { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    [TextId] public string BlessLocalName { get; set; }
    [TextId] public string BlessExplainText { get; set; }
    [Picture] public string BlessIcon { get; set; }
    public int StartCount { get; set; }
    public int StartTime { get; set; }
    public int MaxLevel { get; set; }
    public int Value { get; set; }

    public static Table<BlessInfo> FromJson(string text) => Converter.Read<BlessInfo>(text);
}

public sealed class VipInfo
{
    [Key] public int Index { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    public int Level { get; set; }
    public int RequiredCount { get; set; }
    public int AbilityPercent { get; set; }

    public static Table<VipInfo> FromJson(string text) => Converter.Read<VipInfo>(text);
}

public sealed class RecipeResearch
{
    [Key] public int Index { get; set; }
    [RowOf(TableID.CookingInfo)] public int CookingId { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    [Picture] public string FoodIconImage { get; set; }
    [TextId] public string FoodNameText { get; set; }
    public double UpgradeNumber { get; set; }
    public int UpgradePercent { get; set; }
    public float Coefficient { get; set; }

    public static Table<RecipeResearch> FromJson(string text) => Converter.Read<RecipeResearch>(text);
}
