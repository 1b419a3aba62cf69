/*
 * Holds the rows for belongings, the belongings gacha and decorations. FromJson hands a table's
 * text to Converter.Read, which makes one row per JSON property and stores it under that
 * property's name. The attributes tell the data check what a value leads to; the row itself keeps
 * only the key.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class BelongingsInfo
{
    [Key] public string BelongingsId { get; set; }
    /// <summary>
    /// Leads to CatShapeInfo, while DecoShapeId of DecoInfo leads to ShapeInfo. The tables are
    /// separate, so a number from one must not be looked up in the other.
    /// </summary>
    [RowOf(TableID.CatShapeInfo)] public int CatShapeId { get; set; }
    [ItemId] public string ItemId { get; set; }
    public int UpgradeCount { get; set; }
    public float Value { get; set; }
    public int MaxLevel { get; set; }
    public int EquipmentType { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    [TextId] public string ExplainText { get; set; }
    public bool Obtainable { get; set; }

    public static Table<BelongingsInfo> FromJson(string text) => Converter.Read<BelongingsInfo>(text);
}

public sealed class BelongingsGachaInfo
{
    /// <summary>
    /// Holds the key of a BelongingsInfo row, its BelongingsId, and not that row's ItemId, which is
    /// an item of AllItemInfo.
    /// </summary>
    [RowOf(TableID.BelongingsInfo)] public string ItemId { get; set; }
    public int MinCount { get; set; }
    public int MaxCount { get; set; }
    public int Weighted { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    public string ExplainText { get; set; }

    public static Table<BelongingsGachaInfo> FromJson(string text) => Converter.Read<BelongingsGachaInfo>(text);
}

public sealed class DecoInfo
{
    [Key] public int Index { get; set; }
    public string CategoryId { get; set; }
    [ItemId] public string ItemId { get; set; }
    public string[] AreaType { get; set; }
    public int ObjectType { get; set; }
    public int PurchaseLimitCount { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    [TextId] public string AbilityText { get; set; }
    public float Value { get; set; }
    public int RequiredCatPoint { get; set; }
    public int IncreaseCatPoint { get; set; }
    [RowOf(TableID.ShapeInfo)] public int DecoShapeId { get; set; }

    public static Table<DecoInfo> FromJson(string text) => Converter.Read<DecoInfo>(text);
}
