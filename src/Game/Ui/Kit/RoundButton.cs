using SkiaSharp;

namespace LadleLane.Game;

/// <summary>A small round button with a sign: closing, settings, back.</summary>
public sealed class RoundButton : Button
{
    public RoundButton(string name, string sign, SKColor colour, float size = 104) : base(name)
    {
        Size = new Vector2(size);
        Add(new Panel("Ground", new PanelLook(colour, size) { Rim = size * 0.08f, RimColour = Tone.White, Shadow = 10 })
        {
            Anchor = Anchor.Fill, BlocksPresses = false,
        });
        Add(new Picture("Sign", sign) { Size = new Vector2(size * 0.62f) });
    }
}
