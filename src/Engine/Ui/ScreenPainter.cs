using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>All screens as one picture, to be laid over the world. The host asks for it once a frame.</summary>
/// <param name="Bitmap">Straight from the painter's memory: valid until the next picture.</param>
/// <param name="Changed">Where it differs from the picture before; empty in a quiet frame.</param>
/// <param name="IsOpaque">Nothing shines through it anywhere.</param>
public readonly record struct ScreenPicture(SKBitmap Bitmap, List<SKRectI> Changed, bool IsOpaque = false);

/// <summary>
/// Keeps one picture of all screens and paints only what changed into it: a quiet frame costs nothing but laying it
/// over the world, however much is on the screen.
/// </summary>
internal sealed class ScreenPainter
{
    /// <summary>Beyond these even far ones are merged, and then much is painted for nothing: each cat's sign may need its own.</summary>
    private const int MostAreas = 40;

    private readonly List<SKRectI> damage = [], changed = [];
    private SKBitmap? bitmap;
    private SKCanvas? canvas;
    private WidgetPainter? painter;
    private bool all = true;

    /// <summary>Off while widgets are painted somewhere else than on the screen.</summary>
    public bool Watches { get; set; } = true;

    public SKBitmap Bitmap => bitmap!;

    public void RepaintAll() => all = true;

    public void Reset()
    {
        canvas?.Dispose();
        bitmap?.Dispose();
        canvas = null;
        bitmap = null;
        painter = null;
        all = true;
        damage.Clear();
        changed.Clear();
    }

    /// <summary>Merges rectangles that lie close, so that little is painted twice and little for nothing.</summary>
    public void Damage(SKRect pixels)
    {
        if (pixels.IsEmpty || !Watches) return;
        var area = SKRectI.Ceiling(pixels, outwards: true);
        area.Inflate(1, 1);
        for (var i = damage.Count - 1; i >= 0; i--)
        {
            var both = SKRectI.Union(damage[i], area);
            if (Size(both) > (Size(damage[i]) + Size(area)) * 1.2f && damage.Count < MostAreas) continue;
            area = both;
            damage.RemoveAt(i);
        }
        damage.Add(area);
    }

    public ScreenPicture Paint(ReadOnlySpan<Canvas> canvases, int width, int height)
    {
        if (bitmap is null || bitmap.Width != width || bitmap.Height != height) Make(width, height);
        var window = new SKRect(0, 0, width, height);
        var place = Matrix3x2.CreateScale(DesignCanvas.Scale) * Matrix3x2.CreateTranslation(DesignCanvas.Offset);
        foreach (var ground in canvases) ground.Survey(place, window);
        PaintDamage(canvases, new SKRectI(0, 0, width, height));
        return new ScreenPicture(bitmap!, changed);
    }

    private void Make(int width, int height)
    {
        Reset();
        bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        canvas = new SKCanvas(bitmap);
        painter = new WidgetPainter(canvas);
    }

    private void PaintDamage(ReadOnlySpan<Canvas> canvases, SKRectI window)
    {
        if (all)
        {
            damage.Clear();
            damage.Add(window);
            all = false;
        }
        changed.Clear();
        foreach (var area in damage)
        {
            var seen = SKRectI.Intersect(area, window);
            if (seen.IsEmpty) continue;
            PaintArea(canvases, seen);
            changed.Add(seen);
        }
        damage.Clear();
    }

    private void PaintArea(ReadOnlySpan<Canvas> canvases, SKRectI area)
    {
        canvas!.ResetMatrix();
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Clear(SKColors.Transparent);
        foreach (var ground in canvases) painter!.Paint(ground, area);
        canvas.Restore();
    }

    private static float Size(SKRectI area) => (float)area.Width * area.Height;
}
