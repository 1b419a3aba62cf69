using SkiaSharp;

namespace LadleLane.Game;

/// <summary>
/// Keeps the picture of its camera in shape: what the window has beyond that is black. It follows every change of the window.
/// </summary>
public sealed class CameraResolution : Behaviour
{
    public float width = 9, height = 16;

    /// <summary>For scenery that reaches further: down and up to these shapes (width by height) the picture fills the window.</summary>
    public float? narrowest, widest;

    private Canvas? bars;
    private Vector2 window;

    /// <summary>Where the picture is, in shares of the window.</summary>
    public SKRect ViewportIn(Vector2 screen)
    {
        var ratio = screen.X / screen.Y;
        var scale = ratio / Math.Clamp(ratio, narrowest ?? width / height, widest ?? width / height);
        return scale >= 1 ? SKRect.Create((1 - 1 / scale) / 2, 0, 1 / scale, 1) : SKRect.Create(0, (1 - scale) / 2, 1, scale);
    }

    protected override void LateUpdate()
    {
        if (window == DesignCanvas.Window) return;
        window = DesignCanvas.Window;
        bars?.Destroy();
        bars = Bars(ViewportIn(window));
    }

    protected override void OnDisabled()
    {
        bars?.Destroy();
        (bars, window) = (null, default);
    }

    /// <summary>Under every screen, since those reach to the window's edges.</summary>
    private static Canvas? Bars(SKRect view)
    {
        if (view.Left <= 0 && view.Top <= 0) return null;
        var canvas = new Canvas("Bars", order: -1);
        var bar = view.Left > 0 ? new Vector2(view.Left, 1) : new Vector2(1, view.Top);
        foreach (var corner in (Vector2[])[Vector2.Zero, Vector2.One - bar])
            canvas.Add(new Panel("bar", new PanelLook(SKColors.Black, 0)) { Anchor = new Anchor(corner, corner + bar, Vector2.Zero) });
        return Scenes.Persistent.Add(canvas);
    }
}
