using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Paints widgets with all they hold, at the places that the last survey of changes recorded.</summary>
internal sealed class WidgetPainter(SKCanvas canvas)
{
    private readonly SKRoundRect rounded = new();

    /// <summary>Paints the widgets that overlap the area, each with its own opacity.</summary>
    public void Paint(Widget widget, SKRect area)
    {
        if (widget.Alpha <= 0 || !widget.SeenWithChildren.IntersectsWith(area)) return;
        var together = widget.Grey || (widget.Alpha < 1 && widget.Frozen is null && (widget.Children.Count > 0 || widget.HasLayers));
        var saved = together ? SaveLayer(widget, area) : -1;
        PaintSolid(widget, area, together ? 1 : widget.Alpha);
        if (together) canvas.RestoreToCount(saved);
    }

    public void PaintSolid(Widget widget, SKRect area, float opacity = 1)
    {
        if (widget.Seen.IntersectsWith(area)) PaintAlone(widget, opacity);
        if (widget.Frozen is null && widget.Children.Count > 0) PaintChildren(widget, area);
    }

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

    private void PaintChildren(Widget widget, SKRect area)
    {
        var saved = widget.Masks ? Mask(widget) : -1;
        for (var i = 0; i < widget.Children.Count; i++)
            if (widget.Children[i] is Widget { ActiveSelf: true } child) Paint(child, area);
        if (saved >= 0) canvas.RestoreToCount(saved);
    }

    /// <summary>What fades or greys as a whole is put together first, so that nothing shines through its own parts.</summary>
    private int SaveLayer(Widget widget, SKRect area)
    {
        canvas.ResetMatrix();
        var covered = SKRect.Intersect(area, widget.SeenWithChildren);
        return canvas.SaveLayer(covered, Paints.Image(widget.Alpha, widget.Grey ? Paints.Grey : null));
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
