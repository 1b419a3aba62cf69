using SkiaSharp;

namespace LadleLane.Game;

public static class CameraController
{
    /// <summary>The part of a picture that fills a frame of another shape, cut evenly at two sides; 1 is the whole width or height.</summary>
    /// <param name="aspectRatio">The picture's width by its height.</param>
    /// <param name="rectAspectRatio">The frame's.</param>
    public static SKRect AdjustAspect(float aspectRatio, float rectAspectRatio)
    {
        var (width, height) = (MathF.Min(1, rectAspectRatio / aspectRatio), MathF.Min(1, aspectRatio / rectAspectRatio));
        return SKRect.Create((1 - width) / 2, (1 - height) / 2, width, height);
    }
}
