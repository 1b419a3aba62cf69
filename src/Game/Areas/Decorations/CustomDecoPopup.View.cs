namespace LadleLane.Game;

public sealed partial class CustomDecoPopup
{
    public const string GuidePortrait = "Photo_Cat_Painter";
    private const float TabWidth = 186;

    private static readonly (string Category, string Text)[] categories =
    [
        (FirstTab, "deco_tab_small"), ("2x2", "deco_tab_medium"), ("3x3", "deco_tab_large"),
        ("SP", "deco_tab_special"), ("EVENT", "deco_tab_event"),
    ];

    private readonly PopupCard card = new("hud_deco", 1000, 1490) { Offset = new Vector2(0, 50) };
    private readonly Tabs tabs = new("tabs") { Fit = true };
    private readonly ScrollList list = new("list") { Anchor = Anchor.Fill, Size = new Vector2(-30, -210), Offset = new Vector2(0, -34) };
    private readonly Button guideCat = new("CDecoGuidePopupButton") { Size = new Vector2(236), Anchor = Anchor.TopLeft };
    private readonly TargetMover guideMover;

    public CustomDecoPopup() => guideMover = new TargetMover(guideCat, new Vector2(14, 60), new Vector2(14, -168));

    protected override void Build()
    {
        var behind = Popup.Container.Add(new Widget("behind") { Size = card.Size, Offset = card.Offset });
        behind.Add(guideCat).Add(new Picture("cat", GuidePortrait) { Anchor = Anchor.Fill });
        guideCat.Add(new Picture("offer", "info") { Anchor = Anchor.TopRight, Size = new Vector2(64), Offset = new Vector2(20, 30) });
        guideCat.AddBehaviour<CDecoGuidePopupButton>();
        AddCard(card).Ribbon.Size = card.Ribbon.Size with { X = 520 };
        card.Body.Add(list);
        var bar = new Panel("bar", Looks.TabOff) { Anchor = Anchor.Bottom, Size = new Vector2(946, 104), Offset = new Vector2(0, -22) };
        card.Body.Add(bar).Add(tabs);
        foreach (var (category, text) in categories) tabs.Add(new TabButton(category, text, TabWidth), null);
        tabs.Chosen += index => ChangeTab(categories[index].Category);
    }
}

/// <summary>Two cells side by side. The last row may have only one to show.</summary>
public sealed class CustomDecoRow : Row
{
    public const float Height = 410;

    private readonly DecoSlot[] cells = new DecoSlot[CustomDecoPopup.NumberOfCellsPerRow];

    public CustomDecoRow() : base("row")
    {
        Gap = 20;
        for (var i = 0; i < cells.Length; i++) cells[i] = Add(new Widget("place") { Size = DecoSlot.CellSize }).Add(new DecoSlot());
    }

    public void Show(IEnumerable<DecoInfo> decorations)
    {
        foreach (var cell in cells) cell.SetActive(false);
        foreach (var (cell, decoration) in cells.Zip(decorations))
        {
            cell.Init(decoration.Index);
            cell.SetActive(true);
        }
    }
}
