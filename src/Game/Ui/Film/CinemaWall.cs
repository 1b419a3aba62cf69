using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The dark of a small cinema: a wall with an opening for the film.</summary>
public sealed class CinemaWall : Widget
{
    private const float Rim = 22, Radius = 44;

    public static readonly SKColor Dark = Tone.Of("pitch");

    private static readonly SKColor wall = Tone.Of("veil");

    private readonly SKRect opening;

    /// <param name="opening">From the middle of the window.</param>
    public CinemaWall(string name, SKRect opening) : base(name)
    {
        this.opening = opening;
        Anchor = Anchor.Fill;
        BlocksPresses = true;
    }

    protected override SKRect PaintArea => Rect;

    protected override void Paint(SKCanvas canvas, float opacity)
    {
        using var hole = new SKRoundRect(opening, Radius);
        using var frame = new SKRoundRect(SKRect.Inflate(opening, Rim, Rim), Radius + Rim);
        canvas.Save();
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
        canvas.DrawRect(Rect, Paints.Fill(wall, opacity));
        canvas.DrawRoundRect(frame, Paints.Fill(Tone.Of("gold"), opacity));
        canvas.Restore();
    }
}
