namespace LadleLane.Game;

/// <summary>Tabs that hang on the lower edge of a card.</summary>
public sealed class FootTabs : Tabs
{
    /// <summary>How much of the card they cover.</summary>
    public const float Reach = 44;

    public FootTabs() : base("tabs")
    {
        Anchor = Anchor.Bottom.WithPivot(0.5f, 0.5f);
        Offset = new Vector2(0, 20);
        Gap = 18;
        Fit = true;
    }

    public Toggle Add(string name, string textId) => Add(new TabButton(name, textId, 360), null);
}
