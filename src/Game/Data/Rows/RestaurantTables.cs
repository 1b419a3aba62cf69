using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class CookingInfo
{
    [JsonPropertyName("cooking_Id"), Key] public int CookingId { get; set; }
    [Picture] public string FoodIconImage { get; set; }
    [Picture] public string FoodOrderIconImage { get; set; }
    [TextId] public string FoodNameText { get; set; }
    public int UnlockedAreaLevel { get; set; }
    [Template] public string FoodResourceName { get; set; }
    public double UpgradeStartCost { get; set; }
    public float UpgradeNumber { get; set; }
    public int CookingNumber { get; set; }
    public double StartFoodCost { get; set; }
    public float SellingValue { get; set; }
    public int CookingTime { get; set; }
    public double BuildGold { get; set; }
    public int FoodType { get; set; }
    public string FoodId { get; set; }
    [RowOf(TableID.ShapeInfo)] public int[] ShapeList { get; set; }
    public string ParticleName { get; set; }
    public string Direction { get; set; }
    [Clip] public string CookAnimation { get; set; }
    [Clip] public string? CharAnimation { get; set; }
    [Sound] public string? CookingSfx { get; set; }
    [Clip] public string IdleAnimation { get; set; }
    [Template] public string? Prop1 { get; set; }
    [Template] public string? Prop2 { get; set; }
    [Template] public string? Prop3 { get; set; }
    [Clip] public string ConstructAnimation { get; set; }
    [RowOf(TableID.CookingInfo)] public int[]? NextOpenId { get; set; }
    public int CookType { get; set; }
    public int ExtendId { get; set; }

    public static Table<CookingInfo> FromJson(string text) => Converter.Read<CookingInfo>(text);
}

public sealed class TableInfo
{
    [Key] public int TableId { get; set; }
    public int UnlockedAreaLevel { get; set; }
    public double BuildCost { get; set; }
    public double DefaultCost { get; set; }
    public int TableNumber { get; set; }
    public double UpgradeNumber { get; set; }
    [RowOf(TableID.ShapeInfo)] public int[] ShapeList { get; set; }
    public string ParticleName { get; set; }
    public int NextOpenId { get; set; }

    public static Table<TableInfo> FromJson(string text) => Converter.Read<TableInfo>(text);
}

public sealed class ShapeInfo
{
    [Key] public int ShapeId { get; set; }
    public int Show { get; set; }
    public double ShapeBuyCost { get; set; }
    public int ShapeBuyType { get; set; }
    [JsonConverter(typeof(OptionalFloat))] public float AbilityValue { get; set; }
    [TextId] public string ShapeTitleText { get; set; }
    [TextId] public string ShapeContentText { get; set; }
    public int ShapeResourceType { get; set; }
    [Template] public string AtypeShapeResourceName { get; set; }
    public string? BtypeShapeResourceName { get; set; }
    [Picture] public string ShapeIconName { get; set; }
    public string ParticleName { get; set; }
    [RowOf(TableID.SeasonEventInfo)] public string? EventUid { get; set; }
    [AbilityId] public string? AbilityId { get; set; }

    public static Table<ShapeInfo> FromJson(string text) => Converter.Read<ShapeInfo>(text);
}

public sealed class CatShapeInfo
{
    [Key] public int Id { get; set; }
    public int PartsType { get; set; }
    public int ShapeBuyType { get; set; }
    public int ShapeBuyCost { get; set; }
    [Template] public string AssetName { get; set; }
    [TextId] public string ShapeText { get; set; }
    public string? Position { get; set; }
    [JsonConverter(typeof(OptionalFloat))] public float UiPivotPos { get; set; }

    public static Table<CatShapeInfo> FromJson(string text) => Converter.Read<CatShapeInfo>(text);
}

public sealed class CustomerInfo
{
    [Key] public int CustomerId { get; set; }
    public double RecruitCost { get; set; }
    public int RequiredStarCount { get; set; }
    [RowOf(TableID.CatShapeInfo)] public int CatBaseShapeIdx { get; set; }
    [Picture] public string IconName { get; set; }
    [TextId] public string NameText { get; set; }
    [TextId] public string ExplainText { get; set; }

    public static Table<CustomerInfo> FromJson(string text) => Converter.Read<CustomerInfo>(text);
}

public sealed class ExtendInfo
{
    [Key] public int ExtendId { get; set; }
    public int ExtendCost { get; set; }
    public int RequiredStarCount { get; set; }
    public string DeactiveObjects { get; set; }
    public float[] MaxCameraArea { get; set; }
    [RowOf(TableID.CookingInfo)] public int[] AreaOpenCookIds { get; set; }

    public static Table<ExtendInfo> FromJson(string text) => Converter.Read<ExtendInfo>(text);
}
