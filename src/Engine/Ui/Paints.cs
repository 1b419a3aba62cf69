using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Brushes that all widgets share: set one up, draw, forget it.</summary>
public static class Paints
{
    private static readonly SKPaint fill = new() { IsAntialias = true };
    private static readonly SKPaint line = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
    private static readonly SKPaint edge = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.StrokeAndFill,
        StrokeJoin = SKStrokeJoin.Round,
    };
    private static readonly SKPaint image = new() { IsAntialias = true };

    /// <summary>Removes most of the colour and some of the contrast from whatever is disabled. It is a warm grey, as the cards are.</summary>
    public static readonly SKColorFilter Grey = SKColorFilter.CreateColorMatrix(
    [
        0.48f, 0.26f, 0.06f, 0, 0.19f,
        0.15f, 0.59f, 0.06f, 0, 0.14f,
        0.15f, 0.26f, 0.38f, 0, 0.12f,
        0, 0, 0, 1, 0,
    ]);

    public static SKPaint Fill(SKColor colour, float opacity = 1)
    {
        fill.Color = Faded(colour, opacity);
        return fill;
    }

    public static SKPaint Line(SKColor colour, float width, float opacity = 1)
    {
        line.Color = Faded(colour, opacity);
        line.StrokeWidth = width;
        return line;
    }

    /// <summary>For the dark rim around light letters.</summary>
    public static SKPaint Edge(float width)
    {
        edge.StrokeWidth = width;
        return edge;
    }

    public static SKPaint Image(float opacity, SKColorFilter? filter = null)
    {
        image.Color = Faded(SKColors.White, opacity);
        image.ColorFilter = filter;
        return image;
    }

    public static SKColor Faded(SKColor colour, float opacity) =>
        opacity >= 1 ? colour : colour.WithAlpha((byte)(colour.Alpha * opacity + 0.5f));
}
