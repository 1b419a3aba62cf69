using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Shows an image that is taken anew again and again, such as what a second camera sees.</summary>
public sealed class Photo(string name = "") : Widget(name)
{
    private SKImage? image;

    /// <summary>The widget doesn't keep it: whoever took it disposes it after the next one is set.</summary>
    public SKImage? Image { get => image; set => Set(ref image, value); }

    protected internal override SKRect PaintArea => image is null ? SKRect.Empty : Rect;

    protected internal override void Paint(SKCanvas canvas, float opacity) =>
        canvas.DrawImage(image, Rect, new SKSamplingOptions(SKFilterMode.Linear), Paints.Image(opacity));
}
