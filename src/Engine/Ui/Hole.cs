using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>
/// Keeps every press from what lies behind, except through one opening: for "press here" lessons. Without a target it is closed.
/// </summary>
public class Hole : Widget
{
    private const float RimWidth = 7;

    private SKRect painted;

    public Hole(string name = "") : base(name)
    {
        BlocksPresses = true;
        Anchor = Anchor.Fill;
    }

    /// <summary>What may be pressed through it.</summary>
    public Widget? Target { get; set; }

    /// <summary>The opening, on the design canvas, when there is no target.</summary>
    public SKRect Opening { get; set; }

    /// <summary>Painted over everything but the opening.</summary>
    public SKColor Veil { get; set => Set(ref field, value); }

    /// <summary>How round the opening's corners are.</summary>
    public float Radius { get; set => Set(ref field, value); }

    private SKRect OpenArea => Target?.RectInCanvas ?? Opening;

    public override bool Covers(Vector2 local)
    {
        var point = ToWorld(new Vector3(local, 0));
        return base.Covers(local) && !Passes(new Vector2(point.X, point.Y));
    }

    /// <summary>Whether a press at this point of the design canvas goes through.</summary>
    protected virtual bool Passes(Vector2 point) => OpenArea.Contains(point.X, point.Y);

    protected internal override SKRect PaintArea => Veil.Alpha > 0 ? Rect : SKRect.Empty;

    protected internal override void Refresh() => Set(ref painted, OpenArea);

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        var area = painted;
        area.Offset(-Position.X, -Position.Y);
        using var opening = new SKRoundRect(area, Math.Min(Radius, Math.Min(area.Width, area.Height) / 2));
        canvas.Save();
        if (!painted.IsEmpty) canvas.ClipRoundRect(opening, SKClipOperation.Difference);
        canvas.DrawRect(Rect, Paints.Fill(Veil, opacity));
        canvas.Restore();
        if (!painted.IsEmpty) canvas.DrawRoundRect(opening, Paints.Line(NamedColours.OnScreen("butter"), RimWidth, opacity));
    }
}
