/*
 * Holds the rows for belongings, their raffle and decorations. FromJson hands the text to
 * Converter, which finds each column by the field's name, so renaming a field changes the column
 * it reads. The attributes here only state what a value means and play no part in the filling.
 */
namespace LadleLane.Game;

public sealed class BelongingsInfo
{
    [Key] public string BelongingsId;
    [RowOf(TableID.CatShapeInfo)] public int CatShapeId;
    [ItemId] public string ItemId;

    /// <summary>Copies for the first level; later ones take more.</summary>
    public int UpgradeCount;

    /// <summary>
    /// Without Optional, a null in a number column stops the whole read with an error.
    /// </summary>
    public float Value;
    public int MaxLevel;
    public int EquipmentType;
    [AbilityId] public string AbilityId;
    [TextId] public string ExplainText;

    /// <summary>Whether a surprise can hold it.</summary>
    public bool Obtainable;

    public static Table<BelongingsInfo> FromJson(string text) => Converter.Read<BelongingsInfo>(text);
}

public sealed class BelongingsGachaInfo
{
    /// <summary>
    /// Points to a row of BelongingsInfo, not to an item of AllItemInfo as ItemId does in the other
    /// two classes.
    /// </summary>
    [RowOf(TableID.BelongingsInfo)] public string ItemId;
    public int MinCount;
    public int MaxCount;
    public int Weighted;
    [AbilityId] public string AbilityId;
    public string ExplainText;

    public static Table<BelongingsGachaInfo> FromJson(string text) => Converter.Read<BelongingsGachaInfo>(text);
}

public sealed class DecoInfo
{
    /// <summary>
    /// Filled from its own column; reading does not compare it with the row's key.
    /// </summary>
    [Key] public int Index;
    public string CategoryId;
    [ItemId] public string ItemId;

    /// <summary>The sizes of the places that it fits.</summary>
    public string[] AreaType;

    public int ObjectType;
    public int PurchaseLimitCount;
    [AbilityId] public string AbilityId;
    [TextId] public string AbilityText;
    public float Value;
    public int RequiredCatPoint;
    public int IncreaseCatPoint;
    [RowOf(TableID.ShapeInfo)] public int DecoShapeId;

    public static Table<DecoInfo> FromJson(string text) => Converter.Read<DecoInfo>(text);
}
