namespace LadleLane.Game;

public sealed class PassGroupInfo
{
    [Key] public string Id;
    [TextId] public string TitleKey;

    public static Table<PassGroupInfo> FromJson(string text) => Converter.Read<PassGroupInfo>(text);
}

public sealed class PassDataInfo
{
    [Key] public string Id;
    [RowOf(TableID.PassGroupInfo)] public int GroupId;
    public int PassIndex;

    /// <summary>The progress from which the step can be claimed.</summary>
    public int CompleteValue;

    [ItemId] public string[] RewardItemIds;
    public int[] RewardItemCounts;
    public int IsPaid;
    [Picture] public string[] ItemIconImage;
    public string[] RewardItemCountsString;
    [TextId] public string? RewardPopupTextString;
    [RowOf(TableID.ShopPackageInfo)] public string? PaidId;

    public static Table<PassDataInfo> FromJson(string text) => Converter.Read<PassDataInfo>(text);
}
