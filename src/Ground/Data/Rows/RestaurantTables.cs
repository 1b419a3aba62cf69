namespace LadleLane.Game;

public sealed class CookingInfo
{
    [Column("cooking_Id"), Key] public int CookingId;
    [Picture] public string FoodIconImage;
    [Picture] public string FoodOrderIconImage;
    [TextId] public string FoodNameText;
    public int UnlockedAreaLevel;
    [Template] public string FoodResourceName;
    public double UpgradeStartCost;

    /// <summary>How the cost of the next level grows.</summary>
    public float UpgradeNumber;

    public int CookingNumber;

    /// <summary>The base of the price: a dish costs twice as much at level 0 and grows from there.</summary>
    public double StartFoodCost;

    /// <summary>How the price grows with each level.</summary>
    public float SellingValue;

    /// <summary>Seconds for one dish. Slow dishes are cheaper to improve.</summary>
    public int CookingTime;

    public double BuildGold;
    public int FoodType;

    /// <summary>What bonuses call the dish.</summary>
    public string FoodId;

    /// <summary>The looks that this station can wear; the first comes with it.</summary>
    [RowOf(TableID.ShapeInfo)] public int[] ShapeList;

    public string ParticleName;
    public string Direction;
    [Clip] public string CookAnimation;
    [Clip] public string? CharAnimation;
    [Sound] public string? CookingSfx;
    [Clip] public string IdleAnimation;

    /// <summary>Held in the right paw, the left paw and before the chest.</summary>
    [Template] public string? Prop1;
    [Template] public string? Prop2;
    [Template] public string? Prop3;
    [Clip] public string ConstructAnimation;

    /// <summary>The stations that can be built once this one stands.</summary>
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

    /// <summary>Multiplies the cost of the next level.</summary>
    public int TableNumber;

    public double UpgradeNumber;
    [RowOf(TableID.ShapeInfo)] public int[] ShapeList;
    public string ParticleName;
    public int NextOpenId;

    public static Table<TableInfo> FromJson(string text) => Converter.Read<TableInfo>(text);
}

public sealed class ShapeInfo
{
    [Key] public int ShapeId;

    /// <summary>2 is never listed, 3 belongs to a season event.</summary>
    public int Show;

    public double ShapeBuyCost;
    public int ShapeBuyType;
    [Optional] public float AbilityValue;
    [TextId] public string ShapeTitleText;
    [TextId] public string ShapeContentText;
    public int ShapeResourceType;

    /// <summary>The object for the first place of a station; the other two places show the next one.</summary>
    [Template] public string AtypeShapeResourceName;

    [Template] public string? BtypeShapeResourceName;
    [Picture] public string ShapeIconName;
    public string ParticleName;
    [RowOf(TableID.SeasonEventInfo)] public string? EventUid;
    [AbilityId] public string? AbilityId;

    public static Table<ShapeInfo> FromJson(string text) => Converter.Read<ShapeInfo>(text);
}

public sealed class CatShapeInfo
{
    [Key] public int Id;

    /// <summary>0 a coat, 1 a hat, 2 an accessory, 3 a whole cat.</summary>
    public int PartsType;

    public int ShapeBuyType;
    public int ShapeBuyCost;
    [Template] public string AssetName;
    [TextId] public string ShapeText;

    /// <summary>The bone that an accessory hangs on, without "Bip002 ".</summary>
    public string? Position;

    /// <summary>How high signs float above a whole cat.</summary>
    [Optional] public float UiPivotPos;

    public static Table<CatShapeInfo> FromJson(string text) => Converter.Read<CatShapeInfo>(text);
}

public sealed class CustomerInfo
{
    [Key] public int CustomerId;
    public double RecruitCost;
    public int RequiredStarCount;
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

    /// <summary>Left, right, top and bottom at camera size 6.</summary>
    public float[] MaxCameraArea;

    [RowOf(TableID.CookingInfo)] public int[] AreaOpenCookIds;

    public static Table<ExtendInfo> FromJson(string text) => Converter.Read<ExtendInfo>(text);
}
