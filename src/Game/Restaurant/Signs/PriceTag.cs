namespace LadleLane.Game;

/// <summary>An amount of gold on a tag with a coin.</summary>
public sealed class PriceTag : WorldSign
{
    private readonly Label amount = new("amount") { LetterSize = 58, Wraps = false };

    public string Text { get => amount.Text; set => amount.Text = value; }

    /// <summary>A name of the palette. Gold is for what waits to be tapped.</summary>
    public string Paper { get; set; } = "white";

    protected override Widget Make()
    {
        var look = new PanelLook(Tone.Of(Paper), Radius: 42) { Rim = 6, RimColour = Tone.Ink };
        var tag = new Panel("tag", look) { Anchor = HeldAt(0.5f, 0.5f), Fit = true, Size = new Vector2(36, 6) };
        var row = tag.Add(new Row("row") { Fit = true, Gap = 4, Offset = new Vector2(-6, 0) });
        row.Add(new Picture("coin", "icon_gold") { Size = new Vector2(58) });
        row.Add(amount);
        return tag;
    }
}
