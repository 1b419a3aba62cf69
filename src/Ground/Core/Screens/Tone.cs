using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Screen colours by the names of the <see cref="Palette"/>.</summary>
public static class Tone
{
    public static readonly SKColor Ink = Of("ink"), Cream = Of("cream"), White = new(0xFFFFFFFF);

    public static SKColor Of(string name) => new(0xFF000000 | Palette.Of(name));
}
