using SkiaSharp;

namespace LadleLane.Desktop;

/// <summary>Photos that the game asks for in the middle of its work, taken where OpenGL is.</summary>
internal sealed class PhotoOrders(IWorldPainter photographer, DrawingThread drawing) : IWorldPainter
{
    public SKImage Paint(SceneObject thing, int size) => Take(() => photographer.Paint(thing, size));

    public SKImage Paint(OrthoCamera camera, int width, int height) => Take(() => photographer.Paint(camera, width, height));

    public SKImage Paint(Showcase showcase, int width, int height) => Take(() => photographer.Paint(showcase, width, height));

    private SKImage Take(Func<SKImage> photo)
    {
        SKImage? taken = null;
        drawing.Run(() => taken = photo());
        return taken!;
    }
}
