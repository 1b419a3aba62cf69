namespace LadleLane.Game;

/// <summary>Which letters each language is written in. A row of the font table is one style of text in all languages.</summary>
public static class FontUtil
{
    private static readonly Dictionary<string, List<string>> dicNameListByLang = [];
    private static readonly List<FontInfo> listFontInfo = [];

    /// <summary>Reads the font table, once the tables are loaded.</summary>
    public static void Initialize()
    {
        Reset();
        listFontInfo.AddRange(TableDataManager.dicFontInfo.Values);
        foreach (var language in Languages.All)
            dicNameListByLang[language] = [.. listFontInfo.Select(style => style.In(language)[0])];
    }

    /// <summary>Reads a language's fonts ahead, so that the screens change at once.</summary>
    public static void PreloadAssetsRelatedLang(string language)
    {
        foreach (var font in dicNameListByLang.GetValueOrDefault(language, [])) LoadFontAsset(font);
    }

    /// <summary>False when the player's language is written in the label's letters.</summary>
    public static bool IsNecessaryChangeFont(ITextLabel label) =>
        (dicNameListByLang.GetValueOrDefault(AccountUtil.Language) ?? dicNameListByLang.GetValueOrDefault("en"))
            ?.Contains(GetFontName(label)) != true;

    /// <summary>The label's style in the player's language; empty for a label of no style and a language that we don't speak.</summary>
    public static (string Font, string Material) GetFontInfo(ITextLabel label)
    {
        if (!Languages.All.Contains(AccountUtil.Language)) return ("", "");
        string[] worn = [GetFontName(label), GetFontMaterialName(label)];
        var style = listFontInfo.Find(style => Languages.All.Any(language => style.In(language).SequenceEqual(worn)));
        return style?.In(AccountUtil.Language) is [var font, var material] ? (font, material) : ("", "");
    }

    public static string GetFontName(ITextLabel label) => label.Font;

    public static string GetFontMaterialName(ITextLabel label) => label.Material;

    /// <summary>Letters are painted with or without a rim, and neither needs a file. None for any other name.</summary>
    public static string? LoadMaterial(string material) => material is "Plain" or "Edged" ? material : null;

    public static FontFace? LoadFontAsset(string font) => font == "" ? null : Assets.Load<FontFace>(font);

    [FreshStart]
    public static void Reset()
    {
        dicNameListByLang.Clear();
        listFontInfo.Clear();
    }
}
