/*
 * Holds the pass groups and the single steps of a pass, which name their group through GroupId and
 * may name a shop package through PaidId.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class PassGroupInfo
{
    [Key] public string Id { get; set; }
    [TextId] public string TitleKey { get; set; }

    public static Table<PassGroupInfo> FromJson(string text) => Converter.Read<PassGroupInfo>(text);
}

public sealed class PassDataInfo
{
    [Key] public string Id { get; set; }
    /// <summary>
    /// A number, although the group's Id is text and table keys are JSON property names: group 3 is
    /// the row "3".
    /// </summary>
    [RowOf(TableID.PassGroupInfo)] public int GroupId { get; set; }
    public int PassIndex { get; set; }
    public int CompleteValue { get; set; }
    [ItemId] public string[] RewardItemIds { get; set; }
    /// <summary>
    /// Nothing in the row ties the length of this array to that of RewardItemIds, so check both
    /// before using one index for the two.
    /// </summary>
    public int[] RewardItemCounts { get; set; }
    public int IsPaid { get; set; }
    [Picture] public string[] ItemIconImage { get; set; }
    public string[] RewardItemCountsString { get; set; }
    [TextId] public string? RewardPopupTextString { get; set; }
    [RowOf(TableID.ShopPackageInfo)] public string? PaidId { get; set; }

    public static Table<PassDataInfo> FromJson(string text) => Converter.Read<PassDataInfo>(text);
}
