using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>A bar that fills from the left.</summary>
public class Gauge(string name = "") : Widget(name)
{
    private float amount;
    private SKColor colour = NamedColours.OnScreen("leaf"), ground = NamedColours.OnScreen("straw");

    /// <summary>0 to 1.</summary>
    public float Amount { get => amount; set => Set(ref amount, Math.Clamp(value, 0, 1)); }

    public SKColor Colour { get => colour; set => Set(ref colour, value); }

    public SKColor Ground { get => ground; set => Set(ref ground, value); }

    public Tween Roll(float to, float seconds = 0.25f) => Tween.Value(this, amount, to, seconds, value => Amount = value);

    protected internal override SKRect PaintArea => Rect;

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        var area = Rect;
        var radius = area.Height / 2;
        canvas.DrawRoundRect(area, radius, radius, Paints.Fill(ground, opacity));
        if (amount <= 0) return;
        var filled = area with { Right = area.Left + Math.Max(area.Height, area.Width * amount) };
        canvas.DrawRoundRect(filled, radius, radius, Paints.Fill(colour, opacity));
        var shine =
            SKRect.Create(filled.Left + radius * 0.6f, filled.Top + area.Height * 0.18f, filled.Width - radius * 1.2f, area.Height * 0.26f);
        canvas.DrawRoundRect(shine, shine.Height / 2, shine.Height / 2, Paints.Fill(colour.Shade(0.35f), opacity));
    }
}
