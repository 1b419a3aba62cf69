using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Blur is the slowest thing to paint: each kind of shadow is blurred once, and its middle is stretched.</summary>
internal static class SoftShadow
{
    private static readonly SKColor colour = new(0x78321A26);
    private static readonly Dictionary<(int Radius, int Reach), SKImage> blurred = [];
    private static float blurredFor;

    public static SKRect Around(SKRect area, float reach) =>
        new(area.Left - reach, area.Top - reach * 0.6f, area.Right + reach, area.Bottom + reach * 1.4f);

    public static void Paint(SKCanvas canvas, SKRect area, float radius, float reach, float opacity)
    {
        var scale = DesignCanvas.Scale;
        var corner = (int)Math.Ceiling(Math.Min(radius, Math.Min(area.Width, area.Height) / 2) * scale);
        var soft = (int)Math.Ceiling(reach * scale);
        if (blurredFor != scale) Reset();
        blurredFor = scale;
        if (!blurred.TryGetValue((corner, soft), out var image)) blurred[(corner, soft)] = image = Blur(corner, soft);
        var goal = Around(area, reach);
        var rim = corner + 2 * soft;
        canvas.Save();
        canvas.Scale(1 / scale);
        canvas.DrawImageNinePatch(image, new SKRectI(rim, rim, rim + 2, rim + 2),
            new SKRect(goal.Left * scale, goal.Top * scale, goal.Right * scale, goal.Bottom * scale),
            SKFilterMode.Linear, Paints.Image(opacity));
        canvas.Restore();
    }

    public static void Reset()
    {
        foreach (var image in blurred.Values) image.Dispose();
        blurred.Clear();
        blurredFor = 0;
    }

    private static SKImage Blur(int corner, int soft)
    {
        var side = 2 * (corner + 2 * soft) + 2;
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var filter = SKImageFilter.CreateBlur(soft / 2.5f, soft / 2.5f);
        using var paint = new SKPaint { IsAntialias = true, Color = colour, ImageFilter = filter };
        surface.Canvas.DrawRoundRect(soft, soft, side - 2 * soft, side - 2 * soft, corner, corner, paint);
        return surface.Snapshot();
    }
}
