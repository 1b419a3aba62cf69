/*
 * Holds the rows that other tables lean on: named defaults, texts, fonts, items and unlockable
 * systems. TextId columns elsewhere hold a key of Localize, and ItemId columns one of AllItemInfo.
 * Localize and FontInfo have one column per language, from which the In methods of LocalizeColumns
 * pick. A new language therefore needs a column in both rows and a case in both methods, or it is
 * shown in English.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class DefaultInfo
{
    [Key] public string Id { get; set; }
    /// <summary>
    /// The values stay text whatever they mean, so whoever uses a row has to parse them.
    /// </summary>
    public string[] Data { get; set; }

    public static Table<DefaultInfo> FromJson(string text) => Converter.Read<DefaultInfo>(text);
}

public sealed class Localize
{
    /// <summary>
    /// This is the key of the row; the property called Id further down is a language column.
    /// </summary>
    [Key] public string LocalizeId { get; set; }
    public string Ko { get; set; }
    /// <summary>
    /// In also returns this column for any language code it does not know. It does not step in when
    /// a known language's own column is empty.
    /// </summary>
    public string En { get; set; }
    public string Vi { get; set; }
    public string Ja { get; set; }
    [JsonPropertyName("zh-TW")] public string ZhTw { get; set; }
    [JsonPropertyName("zh-CN")] public string ZhCn { get; set; }
    /// <summary>
    /// The Indonesian text, picked for the code "id"; it does not identify the row.
    /// </summary>
    public string Id { get; set; }
    public string Es { get; set; }
    public string Pt { get; set; }
    public string De { get; set; }
    public string Fr { get; set; }
    public string Th { get; set; }
    public string Tr { get; set; }
    public string It { get; set; }
    [JsonPropertyName("ms-MY")] public string MsMy { get; set; }
    public string Nl { get; set; }
    public string Hi { get; set; }

    public static Table<Localize> FromJson(string text) => Converter.Read<Localize>(text);
}

public sealed class FontInfo
{
    /// <summary>
    /// Carries no Key, so the data check is not told that it repeats the row's key.
    /// </summary>
    public int Index { get; set; }
    [Fonts] public string[] Ko { get; set; }
    [Fonts] public string[] En { get; set; }
    [Fonts] public string[] Ja { get; set; }
    [Fonts] public string[] Vi { get; set; }
    /// <summary>
    /// The column's name has a hyphen, which a C# name can't have, so it is spelled out here.
    /// </summary>
    [JsonPropertyName("zh-TW"), Fonts] public string[] ZhTw { get; set; }
    [JsonPropertyName("zh-CN"), Fonts] public string[] ZhCn { get; set; }
    [Fonts] public string[] Id { get; set; }
    [Fonts] public string[] Es { get; set; }
    [Fonts] public string[] Pt { get; set; }
    [Fonts] public string[] De { get; set; }
    [Fonts] public string[] Fr { get; set; }
    [Fonts] public string[] Th { get; set; }
    [Fonts] public string[] Tr { get; set; }
    [Fonts] public string[] It { get; set; }
    [JsonPropertyName("ms-MY"), Fonts] public string[] MsMy { get; set; }
    [Fonts] public string[] Nl { get; set; }
    [Fonts] public string[] Hi { get; set; }

    public static Table<FontInfo> FromJson(string text) => Converter.Read<FontInfo>(text);
}

public sealed class AllItemInfo
{
    [Key] public string ItemId { get; set; }
    public int ItemType { get; set; }
    [TextId] public string ItemLocalName { get; set; }
    [Picture] public string ItemIconImage { get; set; }

    public static Table<AllItemInfo> FromJson(string text) => Converter.Read<AllItemInfo>(text);
}

public sealed class UnlockSystem
{
    [Key] public string UnlockSystemId { get; set; }

    public static Table<UnlockSystem> FromJson(string text) => Converter.Read<UnlockSystem>(text);
}
