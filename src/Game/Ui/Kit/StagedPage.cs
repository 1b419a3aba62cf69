namespace LadleLane.Game;

/// <summary>A card's stage with a page under it. In a wide card they stand side by side.</summary>
public sealed class StagedPage : Widget
{
    private const float UnderRibbon = 110;

    private readonly Widget stage, page;
    private readonly float stageHeight;

    public StagedPage(Widget stage, Widget page) : base("StagedPage")
    {
        stageHeight = stage.Size.Y;
        Anchor = Anchor.Fill;
        this.stage = Add(stage);
        this.page = Add(page);
    }

    protected override void ArrangeChildren()
    {
        var isWide = Inside.X > Inside.Y;
        stage.Anchor = isWide ? new Anchor(Vector2.Zero, new Vector2(0.5f, 1), new Vector2(0.5f)) : Anchor.FillTop;
        stage.Size = new Vector2(0, isWide ? 0 : stageHeight);
        page.Anchor = new Anchor(new Vector2(isWide ? 0.5f : 0, 0), Vector2.One, new Vector2(0.5f, 1));
        page.Size = new Vector2(0, isWide ? -UnderRibbon : -stageHeight);
        base.ArrangeChildren();
    }
}
