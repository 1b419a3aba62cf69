namespace LadleLane.Game;

public sealed class ShopInfo
{
    [Key] public string Id;
    public int ShopMajorCategoryIndex;
    public string? ShopMajorCategoryLocalizeText;
    public string? Position;

    public static Table<ShopInfo> FromJson(string text) => Converter.Read<ShopInfo>(text);
}

public sealed class ShopPackageInfo
{
    [Key] public string Id;
    [RowOf(TableID.ShopInfo)] public string ShopInfoId;
    public int PackageSort;
    public string PackageType;
    public string? ProductCellName;
    [TextId] public string? MailTitleText;
    [TextId] public string? MailContentText;
    [TextId] public string? GoodsTitleText;
    [Column("goods_content_1_text"), TextId] public string? GoodsContent1_Text;
    public string? PrecautionsText;
    public int OpenExtendId;
    [RowOf(TableID.ShopRewardInfo)] public string[]? ShopRewardIdList;
    [RowOf(TableID.ShopRewardInfo)] public string[]? DailyShopRewardIdList;
    [TextId] public string? DailyMailTitleText;
    public string? PackageAnim;
    public int ValueDisplay;
    public int BuyLimit;
    public int FirstBonus;
    public string? GooglePid;
    public string? ApplePid;
    [Column("KRW"), Optional] public int Krw;
    public int PaymentType;
    public int PaymentAmount;

    /// <summary>A package that must have been bought before this one.</summary>
    [RowOf(TableID.ShopPackageInfo)] public string? PrecedenceId;

    [Column("goods_content_2_text"), TextId] public string? GoodsContent2_Text;
    [Picture] public string? PackageImage;
    public string? BtnText;
    public string? ResetDate;

    public static Table<ShopPackageInfo> FromJson(string text) => Converter.Read<ShopPackageInfo>(text);
}

public sealed class ShopRewardInfo
{
    [Key] public string ShopRewardId;
    [ItemId] public string AllItemId;
    public int ShopRewardCount;
    [Column("item_content_1_text"), TextId] public string? ItemContent1_Text;
    [Column("item_content_2_text"), TextId] public string? ItemContent2_Text;

    public static Table<ShopRewardInfo> FromJson(string text) => Converter.Read<ShopRewardInfo>(text);
}

public sealed class PidInfo
{
    [Key] public string Pid;
    public string PidType;

    public static Table<PidInfo> FromJson(string text) => Converter.Read<PidInfo>(text);
}
