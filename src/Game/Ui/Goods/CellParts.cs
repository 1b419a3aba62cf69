namespace LadleLane.Game;

/// <summary>What the shop's cells have in common.</summary>
internal static class CellParts
{
    /// <summary>Shows a text that a row may leave out; without it the label takes no room.</summary>
    public static void Say(this Label label, string? textId)
    {
        label.SetActive(!string.IsNullOrWhiteSpace(textId));
        label.Localise(textId ?? "");
    }

    /// <summary>A cell in a colour of the palette, light enough for dark letters.</summary>
    public static PanelLook Tinted(string colour) => new(Tone.Of(colour).Shade(0.55f), 40)
    {
        Rim = 5,
        RimColour = Tone.Of(colour),
        Lip = 8,
        LipColour = Tone.Of(colour).Shade(-0.15f),
    };

    public static Picture Glow(float size) => new("glow") { Size = new Vector2(size), Sprite = Rays.Alone };

    /// <summary>For what is said of a package, beside its <see cref="PackageDisplay"/>.</summary>
    public static Column Words() => new("words")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-PackageDisplay.Width - 40, -44),
        Offset = new Vector2(PackageDisplay.Width / 2 - 4, -4),
        Gap = 8,
        Stretch = true,
    };

    public static Label Title() => new("titleText") { LetterSize = 48, Align = TextAlign.Left, Wraps = false };

    public static Label Description(string name) =>
        new(name) { LetterSize = 33, Align = TextAlign.Left, Colour = Tone.Of("soil") };

    public static TextButton BottomButton(string name, string text = "", ButtonColour colour = ButtonColour.Green) =>
        new(name, text, colour) { Anchor = Anchor.Bottom, Size = new Vector2(270, 104), Offset = new Vector2(0, -22), LetterSize = 40 };
}
