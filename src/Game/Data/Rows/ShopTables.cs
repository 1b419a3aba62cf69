/*
 * Holds the shop's sections, its packages, the rewards in them and the product ids. A package
 * names its section through ShopInfoId and its contents through two lists of ShopRewardInfo keys;
 * each reward then names an item and a count. Many package columns may be null, so test them
 * before use.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class ShopInfo
{
    [Key] public string Id { get; set; }
    public int ShopMajorCategoryIndex { get; set; }
    /// <summary>
    /// Has no TextId, so the data check does not look it up in Localize.
    /// </summary>
    public string? ShopMajorCategoryLocalizeText { get; set; }
    public string? Position { get; set; }

    public static Table<ShopInfo> FromJson(string text) => Converter.Read<ShopInfo>(text);
}

public sealed class ShopPackageInfo
{
    [Key] public string Id { get; set; }
    [RowOf(TableID.ShopInfo)] public string ShopInfoId { get; set; }
    public int PackageSort { get; set; }
    public string PackageType { get; set; }
    public string? ProductCellName { get; set; }
    [TextId] public string? MailTitleText { get; set; }
    [TextId] public string? MailContentText { get; set; }
    [TextId] public string? GoodsTitleText { get; set; }
    /// <summary>
    /// The column's name is fixed by the string here, so the property can be renamed without
    /// touching the data.
    /// </summary>
    [JsonPropertyName("goods_content_1_text"), TextId] public string? GoodsContent1_Text { get; set; }
    public string? PrecautionsText { get; set; }
    public int OpenExtendId { get; set; }
    /// <summary>
    /// Keys of ShopRewardInfo and not of items; the item is one step further, in that row's
    /// AllItemId. The daily list below works the same way.
    /// </summary>
    [RowOf(TableID.ShopRewardInfo)] public string[]? ShopRewardIdList { get; set; }
    [RowOf(TableID.ShopRewardInfo)] public string[]? DailyShopRewardIdList { get; set; }
    [TextId] public string? DailyMailTitleText { get; set; }
    public string? PackageAnim { get; set; }
    public int ValueDisplay { get; set; }
    public int BuyLimit { get; set; }
    public int FirstBonus { get; set; }
    public string? GooglePid { get; set; }
    public string? ApplePid { get; set; }
    /// <summary>
    /// An empty price loads as 0, so 0 does not prove that the package is free.
    /// </summary>
    [JsonPropertyName("KRW"), JsonConverter(typeof(OptionalInt))] public int Krw { get; set; }
    public int PaymentType { get; set; }
    public int PaymentAmount { get; set; }
    /// <summary>
    /// Names another package of this same table, or is null when none is named.
    /// </summary>
    [RowOf(TableID.ShopPackageInfo)] public string? PrecedenceId { get; set; }
    [JsonPropertyName("goods_content_2_text"), TextId] public string? GoodsContent2_Text { get; set; }
    [Picture] public string? PackageImage { get; set; }
    public string? BtnText { get; set; }
    public string? ResetDate { get; set; }

    public static Table<ShopPackageInfo> FromJson(string text) => Converter.Read<ShopPackageInfo>(text);
}

public sealed class ShopRewardInfo
{
    [Key] public string ShopRewardId { get; set; }
    [ItemId] public string AllItemId { get; set; }
    /// <summary>
    /// The count belongs to the reward row, so the same item in two different amounts needs two
    /// rows.
    /// </summary>
    public int ShopRewardCount { get; set; }
    [JsonPropertyName("item_content_1_text"), TextId] public string? ItemContent1_Text { get; set; }
    [JsonPropertyName("item_content_2_text"), TextId] public string? ItemContent2_Text { get; set; }

    public static Table<ShopRewardInfo> FromJson(string text) => Converter.Read<ShopRewardInfo>(text);
}

public sealed class PidInfo
{
    [Key] public string Pid { get; set; }
    public string PidType { get; set; }

    public static Table<PidInfo> FromJson(string text) => Converter.Read<PidInfo>(text);
}
