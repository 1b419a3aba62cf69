namespace LadleLane.Game;

/// <summary>Tabs that lie across the lower edge of a card.</summary>
public class FootTabs : TabTray
{
    /// <summary>How much of the card they cover.</summary>
    public const float Reach = 44;

    public FootTabs(string name = "tabs") : base(name)
    {
        Anchor = Anchor.Bottom.WithPivot(0.5f, 0.5f);
        Offset = new Vector2(0, 14);
    }

    public Toggle Add(string name, string textId) => Add(new TabButton(name, textId, 360), null);
}
