/*
 * Holds the rows for the restaurant: dishes, tables, shapes, cat shapes, customers and extensions.
 * The rows refer to one another by number. Dishes and tables list their shapes, customers name a
 * cat shape, extensions name the dishes they open, and dishes name further dishes. FromJson loads
 * each table by itself, so a reference can be followed only once the other table is loaded too.
 */
namespace LadleLane.Game;

public sealed class CookingInfo
{
    [Column("cooking_Id"), Key] public int CookingId;
    [Picture] public string FoodIconImage;
    [Picture] public string FoodOrderIconImage;
    [TextId] public string FoodNameText;
    public int UnlockedAreaLevel;
    [Template] public string FoodResourceName;
    /// <summary>
    /// Costs are double because they can outgrow an int; whole numbers above 2^53 lose their last
    /// digits.
    /// </summary>
    public double UpgradeStartCost;
    public float UpgradeNumber;
    public int CookingNumber;
    public double StartFoodCost;
    public float SellingValue;
    public int CookingTime;
    public double BuildGold;
    public int FoodType;
    public string FoodId;
    /// <summary>
    /// Keys of ShapeInfo, not of CatShapeInfo, which has numbers of its own.
    /// </summary>
    [RowOf(TableID.ShapeInfo)] public int[] ShapeList;
    public string ParticleName;
    public string Direction;
    [Clip] public string CookAnimation;
    [Clip] public string? CharAnimation;
    [Sound] public string? CookingSfx;
    [Clip] public string IdleAnimation;
    [Template] public string? Prop1;
    [Template] public string? Prop2;
    [Template] public string? Prop3;
    [Clip] public string ConstructAnimation;
    /// <summary>
    /// Keys of other dishes in this table. The list may be null, so test it before looping over it.
    /// </summary>
    [RowOf(TableID.CookingInfo)] public int[]? NextOpenId;
    public int CookType;
    public int ExtendId;

    public static Table<CookingInfo> FromJson(string text) => Converter.Read<CookingInfo>(text);
}

public sealed class TableInfo
{
    [Key] public int TableId;
    public int UnlockedAreaLevel;
    public double BuildCost;
    public double DefaultCost;
    public int TableNumber;
    public double UpgradeNumber;
    [RowOf(TableID.ShapeInfo)] public int[] ShapeList;
    public string ParticleName;
    /// <summary>
    /// One number and no RowOf, where a dish has a list that the data check follows to its rows.
    /// </summary>
    public int NextOpenId;

    public static Table<TableInfo> FromJson(string text) => Converter.Read<TableInfo>(text);
}

public sealed class ShapeInfo
{
    [Key] public int ShapeId;
    public int Show;
    public double ShapeBuyCost;
    public int ShapeBuyType;
    [Optional] public float AbilityValue;
    [TextId] public string ShapeTitleText;
    [TextId] public string ShapeContentText;
    public int ShapeResourceType;
    [Template] public string AtypeShapeResourceName;
    /// <summary>
    /// Only the A type is there for each shape; this one may be null, and a caller then has no B
    /// object to load.
    /// </summary>
    [Template] public string? BtypeShapeResourceName;
    [Picture] public string ShapeIconName;
    public string ParticleName;
    /// <summary>
    /// Key of a SeasonEventInfo row, or null for a shape that names no event.
    /// </summary>
    [RowOf(TableID.SeasonEventInfo)] public string? EventUid;
    [AbilityId] public string? AbilityId;

    public static Table<ShapeInfo> FromJson(string text) => Converter.Read<ShapeInfo>(text);
}

public sealed class CatShapeInfo
{
    [Key] public int Id;
    public int PartsType;
    public int ShapeBuyType;
    public int ShapeBuyCost;
    [Template] public string AssetName;
    [TextId] public string ShapeText;
    public string? Position;
    [Optional] public float UiPivotPos;

    public static Table<CatShapeInfo> FromJson(string text) => Converter.Read<CatShapeInfo>(text);
}

public sealed class CustomerInfo
{
    [Key] public int CustomerId;
    public double RecruitCost;
    public int RequiredStarCount;
    /// <summary>
    /// Points at CatShapeInfo.Id, which is the key of that table, and not at a place in a list.
    /// </summary>
    [RowOf(TableID.CatShapeInfo)] public int CatBaseShapeIdx;
    [Picture] public string IconName;
    [TextId] public string NameText;
    [TextId] public string ExplainText;

    public static Table<CustomerInfo> FromJson(string text) => Converter.Read<CustomerInfo>(text);
}

public sealed class ExtendInfo
{
    [Key] public int ExtendId;
    public int ExtendCost;
    public int RequiredStarCount;
    public string DeactiveObjects;
    public float[] MaxCameraArea;
    /// <summary>
    /// Dishes name an extension in ExtendId and extensions name dishes here, so a change to one
    /// side may need the same change on the other.
    /// </summary>
    [RowOf(TableID.CookingInfo)] public int[] AreaOpenCookIds;

    public static Table<ExtendInfo> FromJson(string text) => Converter.Read<ExtendInfo>(text);
}
