using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The outline of a cat's head about its middle, one unit to each side.</summary>
public static class CatHead
{
    private static readonly SKPath outline = SKPath.ParseSvgPathData(
        "M-0.4 -0.7 L-0.78 -1.06 Q-0.92 -1.16 -0.95 -0.98 L-1.03 -0.3 Q-1.2 0.28 -0.86 0.58 Q-0.56 0.84 0 0.84 "
        + "Q0.56 0.84 0.86 0.58 Q1.2 0.28 1.03 -0.3 L0.95 -0.98 Q0.92 -1.16 0.78 -1.06 L0.4 -0.7 Q0 -0.82 -0.4 -0.7 Z");

    public static SKPath At(Vector2 middle, float size)
    {
        var head = new SKPath(outline);
        head.Transform(SKMatrix.CreateScaleTranslation(size, size, middle.X, middle.Y));
        return head;
    }
}
