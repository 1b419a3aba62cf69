using SkiaSharp;

namespace LadleLane.Game;

/// <summary>A ring that fills from twelve o'clock, round a sign that says what is being waited for.</summary>
public sealed class TimerDial : Widget
{
    private const float Rim = 5, Steps = 60;

    private readonly Picture sign;
    private SKColor colour;
    private float share;

    public TimerDial(float size) : base("dial")
    {
        Size = new Vector2(size);
        sign = Add(new Picture("sign") { Size = Size * 0.56f });
    }

    public float Share { set => Set(ref share, MathF.Round(Math.Clamp(value, 0, 1) * Steps) / Steps); }

    protected override SKRect PaintArea => Rect;

    public void Begin(string ringColour, string signAddress)
    {
        Set(ref colour, Tone.Of(ringColour));
        sign.Address = signAddress;
        Share = 0;
    }

    protected override void Paint(SKCanvas canvas, float opacity)
    {
        var face = SKRect.Inflate(Rect, -Rim, -Rim);
        canvas.DrawOval(Rect, Paints.Fill(Tone.Ink, opacity));
        canvas.DrawOval(face, Paints.Fill(Tone.Cream, opacity));
        canvas.DrawArc(face, -90, share * 360, useCenter: true, Paints.Fill(colour, opacity));
        if (sign.Sprite is not null) canvas.DrawCircle(0, 0, Size.X * 0.29f, Paints.Fill(Tone.White, opacity));
    }
}
