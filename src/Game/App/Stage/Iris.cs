using SkiaSharp;

namespace LadleLane.Game;

/// <summary>
/// Closes the view as old cartoons do, in the shape of a cat's head, and opens it again on something else.
/// While it is closed nothing moves, so that whatever takes time there is not seen.
/// </summary>
public sealed class Iris : Canvas
{
    private const float CloseTime = 0.45f, OpenTime = 0.7f;

    /// <summary>Over the street and its buttons, under everything that asks the player something.</summary>
    private const int Level = 90;

    private static readonly SKPath head = SKPath.ParseSvgPathData(
        "M-0.4 -0.7 L-0.78 -1.06 Q-0.92 -1.16 -0.95 -0.98 L-1.03 -0.3 Q-1.2 0.28 -0.86 0.58 Q-0.56 0.84 0 0.84 Q0.56 0.84 0.86 0.58 Q1.2 0.28 1.03 -0.3 L0.95 -0.98 Q0.92 -1.16 0.78 -1.06 L0.4 -0.7 Q0 -0.82 -0.4 -0.7 Z");

    public static readonly SKColor Cloth = Tone.Of("FFE9C9");

    private static readonly SKColor seam = Tone.Of("timber");

    private Vector2 middle;
    private float share;

    private Iris(Vector2 middle, float share) : base("Iris", Level) => (this.middle, this.share, Touchable) = (middle, share, false);

    /// <summary>How far it is from the middle to the furthest corner, so that nothing of it is left at the edges.</summary>
    private float Reach => (new Vector2(Rect.Width, Rect.Height).Length() / 2 + (middle - DesignMiddle).Length()) * 1.35f;

    private static Vector2 DesignMiddle => new(DesignCanvas.Width / 2, DesignCanvas.Height / 2);

    private static Iris? Shown => Scenes.Persistent.Find("Iris") as Iris;

    /// <summary>Closed from now on, without any movement.</summary>
    public static void Shut()
    {
        if (Shown is null) Scenes.Persistent.Add(new Iris(DesignMiddle, 0));
    }

    /// <param name="on">The point of the design canvas that is seen last.</param>
    public static async Task Close(Vector2 on)
    {
        if (Shown is not null) return;
        var iris = Scenes.Persistent.Add(new Iris(on, 1));
        await iris.Move(0, CloseTime, Ease.OutQuad);
    }

    /// <summary>Does nothing when it is not closed.</summary>
    public static async Task Open()
    {
        if (Shown is not { } iris) return;
        iris.middle = DesignMiddle;
        await iris.Move(1, OpenTime, Ease.InCubic);
        iris.Destroy();
    }

    protected override SKRect PaintArea => Rect;

    protected override void Paint(SKCanvas canvas, float opacity)
    {
        using var hole = new SKPath(head);
        var (place, size) = (middle - new Vector2(Screens.Window.Left, Screens.Window.Top), Math.Max(0.01f, share * Reach));
        hole.Transform(SKMatrix.CreateScaleTranslation(size, size, place.X, place.Y));
        canvas.Save();
        canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
        canvas.DrawRect(Rect, Paints.Fill(Cloth, opacity));
        canvas.Restore();
        if (share > 0) canvas.DrawPath(hole, Paints.Line(seam, 16, opacity));
    }

    private ValueTask Move(float to, float seconds, Func<float, float> ease)
    {
        Tween.Kill(this);
        return Tween.Value(this, share, to, seconds, Show).Ease(ease).Unscaled().Finished();
    }

    private void Show(float to)
    {
        share = to;
        Repaint();
    }
}
