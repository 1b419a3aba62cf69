namespace LadleLane.Game;

/// <summary>Says on a cell's corner how much more than its price a package is worth.</summary>
public sealed class ValueBadge : Panel
{
    private static readonly PanelLook look = new(Tone.Of("wine"), 30) { Rim = 4, RimColour = Tone.White };

    private readonly Label valueDisplayText = new("valueDisplayText") { LetterSize = 30, Colour = Tone.White, Wraps = false };

    public ValueBadge() : base("valueDisplayObject", look)
    {
        Anchor = Anchor.TopLeft;
        Offset = new Vector2(14);
        Size = new Vector2(40, 16);
        Fit = true;
        BlocksPresses = false;
        Add(valueDisplayText);
    }

    public void Show(int value, string text)
    {
        SetActive(value > 0);
        valueDisplayText.SetCatText(text);
    }
}
