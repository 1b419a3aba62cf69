namespace LadleLane.Game;

/// <summary>
/// What nearly every popup stands on: a cream card with a title on a ribbon and a button that closes it.
/// Put what the popup shows into <see cref="Body"/>.
/// </summary>
public class PopupCard : Panel, IWheelTaker
{
    private const float Rim = 10, UnderRibbon = 90, PageFoot = 40;

    /// <summary>What a wide card leaves of the window beside it, for its buttons and for a press that closes it.</summary>
    private const float Beside = 240;

    public PopupCard(string title, float width, float height, string name = "Card") : base(name, Looks.Card)
    {
        Size = new Vector2(width, height);
        Body = Add(new Widget("Body")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-2 * Rim),
            Masks = true,
            MaskRadius = Looks.Card.Radius - Rim,
        });
        Ribbon = Add(new TitleRibbon(Math.Min(620, width - 260)) { Title = title });
        CloseButton = Add(new CloseButton("Close")
        {
            Anchor = Anchor.TopRight.WithPivot(0.5f, 0.5f),
            Offset = new Vector2(-62, 4),
        });
    }

    public Widget Body { get; }

    public TitleRibbon Ribbon { get; }

    public RoundButton CloseButton { get; }

    /// <summary>
    /// For cards that list things: the size in a window that has room for it. What is listed then stands in several columns.
    /// </summary>
    public Vector2? WideSize
    {
        get;
        set
        {
            field = value;
            Fit = value is not null;
        }
    }

    /// <summary>The id of a text, or a ready one.</summary>
    public string Title { get => Ribbon.Title; set => Ribbon.Title = value; }

    /// <summary>For a page whose length depends on its texts. Call <see cref="FitTo"/> when its texts have changed.</summary>
    public Column AddPage(string name = "page") =>
        Body.Add(new Column(name) { Anchor = Anchor.FillTop, Offset = new Vector2(0, UnderRibbon), FitHeight = true, Gap = 22 });

    public void FitTo(Column page) => Size = Size with { Y = page.ActualSize.Y + UnderRibbon + PageFoot + 2 * Rim };

    /// <summary>The mouse still lies on the tab that was pressed, or on the title, when its player turns the wheel for the list.</summary>
    public bool Wheel(float clicks) =>
        Body.Below().OfType<ScrollArea>().Any(list => list is { IsActive: true, Sideways: false } && list.Wheel(clicks));

    /// <summary>The size for the window as it is now.</summary>
    public Vector2 FittingSize => WideSize is { } wide && Screens.Window.Width >= wide.X + Beside ? wide : Size;

    protected override Vector2 Measure(float width) => FittingSize;

    /// <summary>A bright field with rays at the top, for the picture of what the popup is about.</summary>
    public Widget AddStage(float height)
    {
        var stage = Body.Add(new Widget("Stage") { Anchor = Anchor.FillTop, Size = new Vector2(0, height) });
        stage.Add(new Picture("Rays") { Anchor = Anchor.Fill, Sprite = Rays.Warm });
        return stage;
    }
}
