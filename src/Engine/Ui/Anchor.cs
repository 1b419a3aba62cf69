namespace LadleLane.Engine;

/// <summary>
/// Where a widget holds on to its parent: from one corner to another, each a share of the parent's size (0, 0 is top left),
/// and the point of the widget itself that is held, turned and scaled about.
/// </summary>
public readonly record struct Anchor(Vector2 From, Vector2 To, Vector2 Pivot)
{
    public static readonly Anchor TopLeft = At(0, 0), Top = At(0.5f, 0), TopRight = At(1, 0);
    public static readonly Anchor Left = At(0, 0.5f), Centre = At(0.5f, 0.5f), Right = At(1, 0.5f);
    public static readonly Anchor BottomLeft = At(0, 1), Bottom = At(0.5f, 1), BottomRight = At(1, 1);

    /// <summary>As large as the parent; the widget's Size is then added, so (-20, -20) leaves a rim of 10.</summary>
    public static readonly Anchor Fill = new(Vector2.Zero, Vector2.One, new Vector2(0.5f));

    /// <summary>As wide as the parent, Size.Y high.</summary>
    public static readonly Anchor FillTop = new(Vector2.Zero, Vector2.UnitX, new Vector2(0.5f, 0));
    public static readonly Anchor FillMiddle = new(new Vector2(0, 0.5f), new Vector2(1, 0.5f), new Vector2(0.5f));
    public static readonly Anchor FillBottom = new(Vector2.UnitY, Vector2.One, new Vector2(0.5f, 1));

    /// <summary>As high as the parent, Size.X wide.</summary>
    public static readonly Anchor FillLeft = new(Vector2.Zero, Vector2.UnitY, new Vector2(0, 0.5f));
    public static readonly Anchor FillRight = new(Vector2.UnitX, Vector2.One, new Vector2(1, 0.5f));

    /// <summary>As high as the parent, Size.X wide, in its middle.</summary>
    public static readonly Anchor FillCentre = new(new Vector2(0.5f, 0), new Vector2(0.5f, 1), new Vector2(0.5f));

    /// <summary>Holds a point of the widget to the same point of its parent, such as corner to corner.</summary>
    public static Anchor At(float x, float y) => new(new Vector2(x, y), new Vector2(x, y), new Vector2(x, y));

    public Anchor WithPivot(float x, float y) => this with { Pivot = new Vector2(x, y) };
}
