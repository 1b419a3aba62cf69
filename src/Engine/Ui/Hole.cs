using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Keeps every press from what lies behind, except through one opening: for "press here" lessons.</summary>
public class Hole : Widget
{
    private const float RimWidth = 7;

    public Hole(string name = "") : base(name)
    {
        BlocksPresses = true;
        Anchor = Anchor.Fill;
    }

    /// <summary>On the design canvas; empty while it is closed.</summary>
    public SKRect Opening { get; set => Set(ref field, value); }

    /// <summary>Painted over everything but the opening.</summary>
    public SKColor Veil { get; set => Set(ref field, value); }

    /// <summary>How round the opening's corners are.</summary>
    public float Radius { get; set => Set(ref field, value); }

    public override bool Covers(Vector2 local)
    {
        var point = ToWorld(new Vector3(local, 0));
        return base.Covers(local) && !Passes(new Vector2(point.X, point.Y));
    }

    /// <summary>Whether a press at this point of the design canvas goes through.</summary>
    protected virtual bool Passes(Vector2 point) => Opening.Contains(point.X, point.Y);

    protected internal override SKRect PaintArea => Veil.Alpha > 0 ? Rect : SKRect.Empty;

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        var area = Opening;
        area.Offset(-Position.X, -Position.Y);
        using var opening = new SKRoundRect(area, Math.Min(Radius, Math.Min(area.Width, area.Height) / 2));
        canvas.Save();
        if (!Opening.IsEmpty) canvas.ClipRoundRect(opening, SKClipOperation.Difference);
        canvas.DrawRect(Rect, Paints.Fill(Veil, opacity));
        canvas.Restore();
        if (!Opening.IsEmpty) canvas.DrawRoundRect(opening, Paints.Line(NamedColours.OnScreen("butter"), RimWidth, opacity));
    }
}
