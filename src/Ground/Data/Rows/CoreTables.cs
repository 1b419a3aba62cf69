/*
 * Holds the rows for default values, texts, fonts, items and unlockable systems. Each FromJson
 * passes its text to Converter, which keeps the rows under their JSON keys and fills the fields by
 * column name.
 */
namespace LadleLane.Game;

public sealed class DefaultInfo
{
    [Key] public string Id;
    /// <summary>
    /// Entries must be written as strings: ["5"] is read, while [5] throws, so whoever needs a
    /// number has to parse it.
    /// </summary>
    public string[] Data;

    public static Table<DefaultInfo> FromJson(string text) => Converter.Read<DefaultInfo>(text);
}

public sealed class Localize
{
    [Key] public string LocalizeId;
    public string Ko;
    public string En;
    public string Vi;
    public string Ja;
    /// <summary>
    /// The usual naming would look for zh_tw, which doesn't match a hyphenated column, and the
    /// texts would be skipped without an error.
    /// </summary>
    [Column("zh-TW")] public string ZhTw;
    [Column("zh-CN")] public string ZhCn;
    public string Id;
    public string Es;
    public string Pt;
    public string De;
    public string Fr;
    public string Th;
    public string Tr;
    public string It;
    [Column("ms-MY")] public string MsMy;
    public string Nl;
    public string Hi;

    public static Table<Localize> FromJson(string text) => Converter.Read<Localize>(text);
}

public sealed class FontInfo
{
    public int Index;
    [Fonts] public string[] Ko;
    [Fonts] public string[] En;
    [Fonts] public string[] Ja;
    [Fonts] public string[] Vi;
    /// <summary>
    /// Column steers the filling, while Fonts only tells what the strings stand for.
    /// </summary>
    [Column("zh-TW"), Fonts] public string[] ZhTw;
    [Column("zh-CN"), Fonts] public string[] ZhCn;
    [Fonts] public string[] Id;
    [Fonts] public string[] Es;
    [Fonts] public string[] Pt;
    [Fonts] public string[] De;
    [Fonts] public string[] Fr;
    [Fonts] public string[] Th;
    [Fonts] public string[] Tr;
    [Fonts] public string[] It;
    [Column("ms-MY"), Fonts] public string[] MsMy;
    [Fonts] public string[] Nl;
    [Fonts] public string[] Hi;

    public static Table<FontInfo> FromJson(string text) => Converter.Read<FontInfo>(text);
}

/// <summary>
/// ItemType stays an int because Columns reads no enums; a field of the enum's type would fail on a
/// plain number.
/// </summary>
public sealed class AllItemInfo
{
    [Key] public string ItemId;

    /// <summary>A number of ItemType.</summary>
    public int ItemType;

    [TextId] public string ItemLocalName;
    [Picture] public string ItemIconImage;

    public static Table<AllItemInfo> FromJson(string text) => Converter.Read<AllItemInfo>(text);
}

/// <summary>
/// Other columns in the table are skipped, so a row tells only that its key exists.
/// </summary>
public sealed class UnlockSystem
{
    [Key] public string UnlockSystemId;

    public static Table<UnlockSystem> FromJson(string text) => Converter.Read<UnlockSystem>(text);
}
