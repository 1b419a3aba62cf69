namespace LadleLane.Game;

/// <summary>An amount of gold on a tag.</summary>
public sealed class PriceTag : WorldSign
{
    private readonly Label amount = new("amount") { LetterSize = 58, Wraps = false };

    public string Text { get => amount.Text; set => amount.Text = value; }

    /// <summary>A name of the palette. Gold is for what waits to be tapped.</summary>
    public string Paper { get; set; } = "white";

    /// <summary>Not needed where real coins lie beside it: a narrow tag hides less of its neighbours.</summary>
    public bool HasCoin { get; set; } = true;

    protected override Widget Make()
    {
        var look = new PanelLook(Tone.Of(Paper), Radius: 42) { Rim = 6, RimColour = Tone.Ink };
        var tag = new Panel("tag", look) { Anchor = HeldAt(0.5f, 0.5f), Fit = true, Size = new Vector2(36, 6) };
        var row = tag.Add(new Row("row") { Fit = true, Gap = 4, Offset = new Vector2(HasCoin ? -6 : 0, 0) });
        if (HasCoin) row.Add(new Picture("coin", "icon_gold") { Size = new Vector2(58) });
        row.Add(amount);
        return tag;
    }
}
