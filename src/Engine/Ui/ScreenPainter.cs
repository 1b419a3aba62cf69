using SkiaSharp;

namespace LadleLane.Engine;

/// <param name="Image">Straight from the painter's memory: valid until the next picture.</param>
/// <param name="Changed">The pixels that differ from the picture before; empty in a quiet frame.</param>
public readonly record struct ScreenPicture(SKImage Image, IntPtr Pixels, int RowBytes, SKRectI Changed, bool IsEmpty);

/// <summary>
/// Keeps one picture of all screens and paints only what changed into it: a quiet frame costs nothing but laying it
/// over the world, however much is on the screen.
/// </summary>
internal sealed class ScreenPainter
{
    private readonly List<SKRectI> damage = [];
    private SKBitmap? bitmap;
    private SKCanvas? canvas;
    private SKImage? image;
    private bool all = true;

    public void RepaintAll() => all = true;

    public void Reset()
    {
        image?.Dispose();
        canvas?.Dispose();
        bitmap?.Dispose();
        (image, canvas, bitmap, all) = (null, null, null, true);
        damage.Clear();
    }

    /// <summary>Merges rectangles that lie close, so that little is painted twice and little for nothing.</summary>
    public void Damage(SKRect pixels)
    {
        if (pixels.IsEmpty) return;
        var area = SKRectI.Ceiling(pixels, outwards: true);
        area.Inflate(1, 1);
        for (var i = damage.Count - 1; i >= 0; i--)
        {
            var both = SKRectI.Union(damage[i], area);
            if (Size(both) > (Size(damage[i]) + Size(area)) * 1.2f && damage.Count < 12) continue;
            area = both;
            damage.RemoveAt(i);
        }
        damage.Add(area);
    }

    public ScreenPicture Paint(List<Canvas> canvases, int width, int height)
    {
        if (bitmap is null || bitmap.Width != width || bitmap.Height != height) Make(width, height);
        var window = new SKRect(0, 0, width, height);
        var place = Matrix3x2.CreateScale(DesignCanvas.Scale) * Matrix3x2.CreateTranslation(DesignCanvas.Offset);
        foreach (var ground in canvases) ground.Survey(place, window);
        var changed = PaintDamage(canvases, new SKRectI(0, 0, width, height));
        return new ScreenPicture(image!, bitmap!.GetPixels(), bitmap.RowBytes, changed, canvases.Count == 0);
    }

    private void Make(int width, int height)
    {
        Reset();
        bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        canvas = new SKCanvas(bitmap);
        image = SKImage.FromPixels(bitmap.PeekPixels());
    }

    private SKRectI PaintDamage(List<Canvas> canvases, SKRectI window)
    {
        if (all)
        {
            damage.Clear();
            damage.Add(window);
            all = false;
        }
        var changed = SKRectI.Empty;
        foreach (var area in damage)
        {
            var seen = SKRectI.Intersect(area, window);
            if (seen.IsEmpty) continue;
            PaintArea(canvases, seen);
            changed = changed.IsEmpty ? seen : SKRectI.Union(changed, seen);
        }
        damage.Clear();
        if (changed.IsEmpty) return changed;
        image!.Dispose();
        image = SKImage.FromPixels(bitmap!.PeekPixels());
        return changed;
    }

    private void PaintArea(List<Canvas> canvases, SKRectI area)
    {
        canvas!.ResetMatrix();
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Clear(SKColors.Transparent);
        foreach (var ground in canvases) Paint(ground, area);
        canvas.Restore();
    }

    private void Paint(Widget widget, SKRect area)
    {
        if (widget.Alpha <= 0) return;
        var together = widget.Grey || (widget.Alpha < 1 && widget.Children.Count > 0);
        var saved = together ? SaveLayer(widget, area) : -1;
        if (widget.Seen.IntersectsWith(area))
        {
            Enter(widget);
            widget.Paint(canvas!, together ? 1 : widget.Alpha);
        }
        PaintChildren(widget, area);
        if (together) canvas!.RestoreToCount(saved);
    }

    private void PaintChildren(Widget widget, SKRect area)
    {
        if (widget.Children.Count == 0) return;
        var saved = widget.Masks ? Mask(widget) : -1;
        for (var i = 0; i < widget.Children.Count; i++)
            if (widget.Children[i] is Widget { ActiveSelf: true } child) Paint(child, area);
        if (saved >= 0) canvas!.RestoreToCount(saved);
    }

    /// <summary>What fades or greys as a whole is put together first, so that nothing shines through its own parts.</summary>
    private int SaveLayer(Widget widget, SKRect area)
    {
        canvas!.ResetMatrix();
        return canvas.SaveLayer(area, Paints.Image(widget.Alpha, widget.Grey ? Paints.Grey : null));
    }

    private int Mask(Widget widget)
    {
        var saved = canvas!.Save();
        Enter(widget);
        if (widget.MaskRadius > 0) canvas.ClipRoundRect(new SKRoundRect(widget.Rect, widget.MaskRadius), antialias: true);
        else canvas.ClipRect(widget.Rect);
        return saved;
    }

    private void Enter(Widget widget)
    {
        var m = widget.ToPixels;
        canvas!.SetMatrix(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1));
    }

    private static float Size(SKRectI area) => (float)area.Width * area.Height;
}
