/*
 * Places a widget by its gaps to the edges it is anchored to. Each setter works out both corners
 * with TopLeft and BottomRight, replaces one coordinate and lets Reach turn the corners back into
 * Size and Offset, so the other three edges stay put.
 */
namespace LadleLane.Game;

/// <summary>Sizes a widget by how far its edges are from those that it holds on to.</summary>
public static class LayoutRectEx
{
    public static void FitWithParent(this Widget widget)
    {
        widget.Anchor = Anchor.Fill;
        widget.Offset = Vector2.Zero;
        widget.Size = Vector2.Zero;
    }

    public static void ResetAnchor(this Widget widget) => widget.FitWithParent();

    public static void ResetTransform(this Widget widget)
    {
        // Called by its class name because widget.ResetTransform() could bind to this very method
        // and recurse.
        TransformExtension.ResetTransform(widget);
        widget.FitWithParent();
    }

    public static void SetLeft(this Widget widget, float gap) => widget.Reach(widget.TopLeft() with { X = gap }, widget.BottomRight());

    public static void SetTop(this Widget widget, float gap) => widget.Reach(widget.TopLeft() with { Y = gap }, widget.BottomRight());

    /// <summary>
    /// Negated so that a positive gap moves the edge inwards, as it does on the left.
    /// </summary>
    public static void SetRight(this Widget widget, float gap) => widget.Reach(widget.TopLeft(), widget.BottomRight() with { X = -gap });

    public static void SetBottom(this Widget widget, float gap) => widget.Reach(widget.TopLeft(), widget.BottomRight() with { Y = -gap });

    private static Vector2 TopLeft(this Widget widget) => widget.Offset - widget.Anchor.Pivot * widget.Size;

    private static Vector2 BottomRight(this Widget widget) => widget.TopLeft() + widget.Size;

    private static void Reach(this Widget widget, Vector2 from, Vector2 to)
    {
        widget.Size = to - from;
        // Undoes TopLeft. With pivot 0.5, a left gap of 10 and a right one of 0 give size -10 and
        // offset 10 - 5 = 5, and TopLeft reads 5 + 5 = 10 again.
        widget.Offset = from + widget.Anchor.Pivot * (to - from);
    }
}

public static class _ImageEx
{
    /// <summary>
    /// A picture of 200 by 100 set to width 50 gets height 50 * 100 / 200 = 25. The actual width
    /// must not be 0.
    /// </summary>
    public static void SetWidthWhileKeepRatio(this Picture picture, float width) =>
        picture.Size = new Vector2(width, width * picture.ActualSize.Y / picture.ActualSize.X);
}
