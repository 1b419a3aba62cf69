namespace LadleLane.Game;

/// <summary>The head of a card: a cat who says what the screen is for, and the thing that it looks after.</summary>
public sealed class HostBanner : Widget
{
    public const float Height = 290;

    private readonly Label words = new("words") { Anchor = Anchor.Fill, Size = new Vector2(-48, -20), LetterSize = 34 };

    public HostBanner(string cat, string thing, string textId) : base("banner")
    {
        Anchor = Anchor.FillTop;
        Size = new Vector2(0, Height);
        Masks = true;
        Add(new Picture("rays") { Anchor = Anchor.Fill, Sprite = Rays.Warm });
        var middle = Add(new Widget("middle") { Anchor = Anchor.FillCentre, Size = new Vector2(980, 0) });
        middle.Add(new Picture("cat", cat) { Anchor = Anchor.BottomLeft, Size = new Vector2(290), Offset = new Vector2(-10, 44) });
        middle.Add(new Picture("thing", thing) { Anchor = Anchor.BottomRight, Size = new Vector2(210), Offset = new Vector2(-10, -6) });
        Add(new Panel("bubble", Looks.Bubble) { Size = new Vector2(500, 164), Offset = new Vector2(16, 36) }).Add(words);
        Say(textId);
    }

    /// <summary>Lets a widget fill the card below the banner, except for some room at the foot.</summary>
    public static Widget Below(Widget widget, float foot = 0)
    {
        widget.Anchor = Anchor.Fill;
        widget.Size = new Vector2(0, -Height - foot);
        widget.Offset = new Vector2(0, (Height - foot) / 2);
        return widget;
    }

    public void Say(string textId) => words.Localise(textId);
}
