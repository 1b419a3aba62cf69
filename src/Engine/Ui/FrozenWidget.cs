using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>A widget and all that it holds as one picture.</summary>
internal sealed class FrozenWidget : IDisposable
{
    private readonly SKImage image;

    public FrozenWidget(Widget widget)
    {
        Area = widget.Extent();
        var scale = DesignCanvas.Scale;
        var size = new SKSizeI((int)MathF.Ceiling(Area.Width * scale) + 1, (int)MathF.Ceiling(Area.Height * scale) + 1);
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        var whole = SKRect.Create(size.Width, size.Height);
        Screens.Unseen(() => widget.Note(Matrix3x2.CreateTranslation(-Area.Left, -Area.Top) * Matrix3x2.CreateScale(scale), whole));
        new WidgetPainter(surface.Canvas).PaintSolid(widget, whole);
        image = surface.Snapshot();
        Area = SKRect.Create(Area.Left, Area.Top, size.Width / scale, size.Height / scale);
    }

    /// <summary>In the widget's own coordinates.</summary>
    public SKRect Area { get; }

    public void Paint(SKCanvas canvas, float opacity) =>
        canvas.DrawImage(image, Area, new SKSamplingOptions(SKFilterMode.Linear), Paints.Image(opacity));

    public void Dispose() => image.Dispose();
}
