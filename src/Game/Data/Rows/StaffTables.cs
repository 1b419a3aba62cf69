using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class ChefInfo
{
    [Key] public int ChefId { get; set; }
    public int FoodType { get; set; }
    public double EmploymentCost { get; set; }
    [RowOf(TableID.CatShapeInfo)] public int[] CatShapeIdx { get; set; }
    public int RequiredStarCount { get; set; }
    [TextId] public string NameText { get; set; }
    [Picture] public string IconImage { get; set; }
    [TextId] public string ExplainText { get; set; }
    public string ParticleName { get; set; }

    public static Table<ChefInfo> FromJson(string text) => Converter.Read<ChefInfo>(text);
}

public sealed class WaiterInfo
{
    [Key] public int WaiterId { get; set; }
    public int FoodType { get; set; }
    public double EmploymentCost { get; set; }
    [RowOf(TableID.CatShapeInfo)] public int[] CatShapeIdx { get; set; }
    public int RequiredStartCount { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    public int Value { get; set; }
    [TextId] public string NameText { get; set; }
    [Picture] public string IconImage { get; set; }
    [TextId] public string ExplainText { get; set; }
    public string ParticleName { get; set; }

    public static Table<WaiterInfo> FromJson(string text) => Converter.Read<WaiterInfo>(text);
}

public sealed class ChefAbilityInfo
{
    [Key] public string Id { get; set; }
    public int Value { get; set; }

    public static Table<ChefAbilityInfo> FromJson(string text) => Converter.Read<ChefAbilityInfo>(text);
}
