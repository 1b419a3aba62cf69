using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Paints widgets with all they hold, at the places that the last survey of changes recorded.</summary>
internal sealed class WidgetPainter(SKCanvas canvas)
{
    private readonly SKRoundRect rounded = new();

    /// <summary>Paints the widgets that overlap the area, each with its own opacity.</summary>
    /// <param name="above">The opacity of what holds it and nothing else.</param>
    public void Paint(Widget widget, SKRect area, float above = 1)
    {
        var opacity = above * widget.Alpha;
        if (opacity <= 0 || !widget.SeenWithChildren.IntersectsWith(area)) return;
        var together = widget.Grey || (opacity < 1 && HasParts(widget));
        var saved = together ? SaveLayer(widget, area, opacity) : -1;
        PaintSolid(widget, area, together ? 1 : opacity);
        if (together) canvas.RestoreToCount(saved);
    }

    public void PaintSolid(Widget widget, SKRect area, float opacity = 1)
    {
        if (widget.Seen.IntersectsWith(area)) PaintAlone(widget, opacity);
        if (widget.Frozen is null && widget.Children.Count > 0) PaintChildren(widget, area, opacity);
    }

    /// <summary>A single thing in an empty frame fades by itself: a layer as large as the window takes longer than all the rest.</summary>
    private static bool HasParts(Widget widget) =>
        widget.Frozen is null && (widget.HasLayers || widget.Children.Count > (widget.Seen.IsEmpty ? 1 : 0));

    private void PaintAlone(Widget widget, float opacity)
    {
        var saved = canvas.SaveCount;
        try
        {
            Enter(widget);
            if (widget.Frozen is { } frozen) frozen.Paint(canvas, opacity);
            else widget.Paint(canvas, opacity);
        }
        catch (Exception failed)
        {
            canvas.RestoreToCount(saved);
            widget.LeaveOut(failed).Forget();
        }
    }

    private void PaintChildren(Widget widget, SKRect area, float opacity)
    {
        var saved = widget.Masks ? Mask(widget) : -1;
        for (var i = 0; i < widget.Children.Count; i++)
            if (widget.Children[i] is Widget { ActiveSelf: true } child) Paint(child, area, opacity);
        if (saved >= 0) canvas.RestoreToCount(saved);
    }

    /// <summary>What fades or greys as a whole is put together first, so that nothing shines through its own parts.</summary>
    private int SaveLayer(Widget widget, SKRect area, float opacity)
    {
        canvas.ResetMatrix();
        var covered = SKRect.Intersect(area, widget.SeenWithChildren);
        return canvas.SaveLayer(covered, Paints.Image(opacity, widget.Grey ? Paints.Grey : null));
    }

    private int Mask(Widget widget)
    {
        var saved = canvas.Save();
        Enter(widget);
        rounded.SetRect(widget.Rect, widget.MaskRadius, widget.MaskRadius);
        if (widget.MaskRadius > 0) canvas.ClipRoundRect(rounded, antialias: true);
        else canvas.ClipRect(widget.Rect);
        return saved;
    }

    private void Enter(Widget widget)
    {
        var m = widget.ToPixels;
        canvas.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
    }
}
