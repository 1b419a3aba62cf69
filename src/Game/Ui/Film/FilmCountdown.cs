using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The seconds that are left, in a ring that runs out.</summary>
public sealed class FilmCountdown : Widget
{
    private readonly Label number = new("number")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-30),
        LetterSize = 54,
        Colour = Tone.White,
        Wraps = false,
    };
    private float share;

    public FilmCountdown(string name) : base(name)
    {
        Size = new Vector2(124);
        Add(number);
    }

    public void Show(float left, float of)
    {
        number.Text = ((int)MathF.Ceiling(left)).ToLookUpString();
        share = left / of;
        Repaint();
    }

    protected override SKRect PaintArea => SKRect.Inflate(Rect, 8, 8);

    protected override void Paint(SKCanvas canvas, float opacity)
    {
        canvas.DrawOval(Rect, Paints.Fill(CinemaWall.Dark, opacity));
        canvas.DrawArc(Rect, -90, 360 * share, useCenter: false, Paints.Line(Tone.Of("gold"), 12, opacity));
    }
}
