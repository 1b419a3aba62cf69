namespace LadleLane.Game;

/// <summary>The one way in which labels and input fields get their texts, since each language has letters of its own.</summary>
public static class CatTextFontChanger
{
    public static void SetCatText(this ITextLabel label, string text) => ChangeFontName(label, text);

    /// <summary>Fonts are read on the spot, so an older text can never arrive after a newer one.</summary>
    public static void ChangeFontName(ITextLabel label, string text)
    {
        if (FontUtil.IsNecessaryChangeFont(label)) ChangeFont(label);
        label.Text = text;
    }

    /// <summary>A missing font leaves the old one: any letters are better than none.</summary>
    private static void ChangeFont(ITextLabel label)
    {
        var (font, material) = FontUtil.GetFontInfo(label);
        if (FontUtil.LoadFontAsset(font) is not null) label.Font = font;
        if (label is Label && FontUtil.LoadMaterial(material) is not null) label.Material = material;
    }
}
