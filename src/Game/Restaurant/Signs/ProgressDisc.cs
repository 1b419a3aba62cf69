using SkiaSharp;

namespace LadleLane.Game;

/// <summary>A little clock face that fills from twelve o'clock.</summary>
public sealed class ProgressDisc : WorldSign
{
    private readonly Face face = new() { Anchor = HeldAt(0.5f, 1), Size = new Vector2(88) };

    /// <summary>The filled arc runs from here to the end, in radians; clockwise is negative.</summary>
    public float StartAngle
    {
        get;
        set
        {
            field = value;
            face.Degrees = float.RadiansToDegrees(EndAngle - value);
        }
    }

    public float EndAngle
    {
        get;
        set
        {
            field = value;
            face.Degrees = float.RadiansToDegrees(value - StartAngle);
        }
    }

    protected override Widget Make() => face;

    private sealed class Face() : Widget("disc")
    {
        private const float Rim = 6, Margin = 13;

        /// <summary>Less than this moves no pixel, and isn't worth painting.</summary>
        private const float Step = 3;

        private static readonly SKColor filled = Tone.Of("pine").Mix(Tone.Of("leaf"), 0.5f), empty = Tone.Of("sand");

        private float degrees;

        public float Degrees { set => Set(ref degrees, Math.Clamp(MathF.Round(value / Step) * Step, -360, 360)); }

        protected override SKRect PaintArea => Rect;

        protected override void Paint(SKCanvas canvas, float opacity)
        {
            var pie = SKRect.Inflate(Rect, -Margin, -Margin);
            canvas.DrawOval(Rect, Paints.Fill(Tone.Ink, opacity));
            canvas.DrawOval(SKRect.Inflate(Rect, -Rim, -Rim), Paints.Fill(Tone.White, opacity));
            canvas.DrawOval(pie, Paints.Fill(empty, opacity));
            canvas.DrawArc(pie, -90, degrees, useCenter: true, Paints.Fill(filled, opacity));
        }
    }
}
