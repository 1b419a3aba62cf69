using SkiaSharp;

namespace LadleLane.Game;

/// <summary>A small round button with a sign: closing, settings, back.</summary>
public class RoundButton : Button
{
    public RoundButton(string name, string sign, SKColor colour, float size = 104) : base(name)
    {
        Size = new Vector2(size);
        Add(new Panel("Ground", new PanelLook(colour, size) { Rim = size * 0.08f, RimColour = Tone.White, Shadow = 10 })
        {
            Anchor = Anchor.Fill,
        });
        Add(new Picture("Sign", sign) { Size = new Vector2(size * 0.62f) });
    }
}

/// <summary>Closes a card or a small game.</summary>
public sealed class CloseButton : RoundButton
{
    public CloseButton(string name) : base(name, "close", Tone.Of("wood")) => Clicked += ScreenSound.Close;

    /// <summary>Several things can be closed in a row, all in one corner.</summary>
    public override string Purpose => nameof(CloseButton);
}

/// <summary>Tells more about what it stands beside.</summary>
public sealed class InfoButton(string name, float size = 104) : RoundButton(name, "info", Tone.White, size);
