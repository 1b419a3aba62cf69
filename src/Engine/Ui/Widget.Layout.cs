using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>
/// Places and sizes, in units of the design canvas with y downwards. LocalPosition is the pivot as seen from the parent's
/// pivot, so everything that moves, turns or scales scene objects works on widgets too.
/// </summary>
public partial class Widget
{
    private Anchor anchor = Anchor.Centre;
    private Vector2 offset, size, placed, actualSize;
    private bool fitWidth, fitHeight;
    private float grow;

    public Anchor Anchor { get => anchor; set => SetLayout(ref anchor, value); }

    /// <summary>How far the pivot is from its anchor.</summary>
    public Vector2 Offset
    {
        get => offset + Strayed;
        set
        {
            offset = value - Strayed;
            LayoutChanged();
        }
    }

    /// <summary>The requested size; on a stretched axis it is added to the parent's size.</summary>
    public Vector2 Size { get => size; set => SetLayout(ref size, value); }

    /// <summary>Takes the size from what is inside.</summary>
    public bool FitWidth { get => fitWidth; set => SetLayout(ref fitWidth, value); }

    public bool FitHeight { get => fitHeight; set => SetLayout(ref fitHeight, value); }

    public bool Fit { set => FitWidth = FitHeight = value; }

    /// <summary>In a row or column: its share of the room that is left.</summary>
    public float Grow { get => grow; set => SetLayout(ref grow, value); }

    /// <summary>The size it really has.</summary>
    public Vector2 ActualSize
    {
        get
        {
            Canvas?.LayOut();
            return actualSize;
        }
    }

    /// <summary>The size while a layout is under way, when <see cref="ActualSize"/> may not ask for one.</summary>
    protected Vector2 Inside => actualSize;

    /// <summary>The widget in its own coordinates, where the pivot is 0, 0.</summary>
    public SKRect Rect
    {
        get
        {
            var corner = -anchor.Pivot * actualSize;
            return new SKRect(corner.X, corner.Y, corner.X + actualSize.X, corner.Y + actualSize.Y);
        }
    }

    /// <summary>Around the widget on the design canvas.</summary>
    public SKRect RectInCanvas
    {
        get
        {
            Canvas?.LayOut();
            var world = World;
            return new SKMatrix(world.M11, world.M21, world.M41, world.M12, world.M22, world.M42, 0, 0, 1).MapRect(Rect);
        }
    }

    /// <summary>How far tweens have moved the widget from where the layout put it.</summary>
    private Vector2 Strayed => new Vector2(LocalPosition.X, LocalPosition.Y) - placed;

    public void LayoutChanged() => Canvas?.NeedLayout();

    /// <summary>How large the inside is: the largest child with <see cref="Size"/> around it. What can wrap keeps to the width.</summary>
    protected virtual Vector2 Measure(float width)
    {
        var largest = Vector2.Zero;
        foreach (var child in EachChild)
            if (child is Widget { ActiveSelf: true } widget) largest = Vector2.Max(largest, widget.WishedSize(width - size.X));
        return largest + size;
    }

    protected virtual void ArrangeChildren()
    {
        foreach (var child in EachChild)
            if (child is Widget { ActiveSelf: true } widget) widget.Arrange(actualSize, anchor.Pivot * actualSize);
    }

    protected internal virtual bool OwnWidth => fitWidth;

    protected internal virtual bool OwnHeight => fitHeight;

    internal Vector2 WishedSize(float width)
    {
        if (!OwnWidth && !OwnHeight) return size;
        var inside = TryMeasure(OwnWidth ? width : size.X);
        return new Vector2(OwnWidth ? inside.X : size.X, OwnHeight ? inside.Y : size.Y);
    }

    internal void Arrange(Vector2 parentSize, Vector2 parentPivot)
    {
        var stretched = (anchor.To - anchor.From) * parentSize;
        var wished = stretched.X > 0 && OwnHeight
            ? new Vector2(size.X, TryMeasure(stretched.X + size.X).Y)
            : WishedSize(float.PositiveInfinity);
        var pivot = anchor.From * parentSize + stretched * anchor.Pivot + Offset;
        Settle(pivot - parentPivot, stretched + wished, Offset);
    }

    /// <summary>Put by a group: the corner is measured from the parent's top left.</summary>
    internal void ArrangeAt(Vector2 corner, Vector2 given, Vector2 parentPivot) =>
        Settle(corner + anchor.Pivot * given - parentPivot, given, Vector2.Zero);

    private void Settle(Vector2 pivot, Vector2 given, Vector2 atOffset)
    {
        offset = atOffset;
        placed = pivot;
        LocalPosition = new Vector3(pivot, LocalPosition.Z);
        if (actualSize != given) Repaint();
        actualSize = given;
        TryArrangeChildren();
    }
}
