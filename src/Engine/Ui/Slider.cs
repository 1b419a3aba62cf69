using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>A gauge that the player drags.</summary>
public class Slider : Gauge, IDragTaker
{
    public Slider(string name = "") : base(name) => BlocksPresses = true;

    public event Action<float>? Changed;

    public bool TakesDrag(Vector2 direction) => Math.Abs(direction.X) >= Math.Abs(direction.Y);

    public void PressDown(Vector2 point) => Take(point);

    public void PressMoved(Vector2 point, bool dragged) => Take(point);

    public void PressUp(Vector2 point, bool dragged) { }

    public void PressLost() { }

    public override bool Covers(Vector2 local) => SKRect.Inflate(Rect, 30, 30).Contains(local.X, local.Y);

    protected internal override SKRect PaintArea => SKRect.Inflate(Rect, Rect.Height, Rect.Height);

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        base.Paint(canvas, opacity);
        var area = Rect;
        var (x, y) = (area.Left + area.Width * Amount, area.MidY);
        canvas.DrawCircle(x, y + 4, area.Height * 0.95f, Paints.Fill(Colour.Shade(-0.3f), opacity));
        canvas.DrawCircle(x, y, area.Height * 0.95f, Paints.Fill(SKColors.White, opacity));
        canvas.DrawCircle(x, y, area.Height * 0.55f, Paints.Fill(Colour, opacity));
    }

    private void Take(Vector2 point)
    {
        if (!IsUsable) return;
        var before = Amount;
        var area = RectInCanvas;
        Amount = (point.X - area.Left) / area.Width;
        if (Amount != before) Changed?.Invoke(Amount);
    }
}
