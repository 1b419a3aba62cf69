using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>
/// The street can only be drawn straight into the window if that takes copies of the backdrop with their depth. Drivers may
/// store the window's depth in another way, or give it none.
/// </summary>
internal static class WindowDepth
{
    private const float Sample = 0.5f;

    public static bool TakesCopies(GL gl)
    {
        var pixel = new PixelArea(0, 0, 1, 1);
        var window = Surface.OfWindow(gl, 1, 1);
        using var surface = new Surface(gl, 1, 1);
        window.Clear();
        gl.ClearDepth(Sample);
        surface.Clear();
        gl.ClearDepth(1);
        surface.CopyTo(window, pixel, pixel);
        window.Bind();
        gl.ReadPixels(0, 0, 1, 1, PixelFormat.DepthComponent, PixelType.Float, out float depth);
        return MathF.Abs(depth - Sample) < 0.01f;
    }
}
