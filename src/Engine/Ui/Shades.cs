using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Makes other colours from one: darker, lighter, or on the way to another.</summary>
public static class Shades
{
    /// <summary>Darkens towards a warm brown for values below zero, and lightens towards white above.</summary>
    public static SKColor Shade(this SKColor colour, float by)
    {
        var goal = by < 0 ? new SKColor(0xFF3A1E2A) : SKColors.White;
        return colour.Mix(goal, Math.Abs(by));
    }

    public static SKColor Mix(this SKColor from, SKColor to, float share) => new(
        Between(from.Red, to.Red, share), Between(from.Green, to.Green, share),
        Between(from.Blue, to.Blue, share), Between(from.Alpha, to.Alpha, share));

    private static byte Between(byte from, byte to, float share) => (byte)Math.Clamp(from + (to - from) * share + 0.5f, 0, 255);
}
