using SkiaSharp;

namespace LadleLane.Game;

/// <summary>One half of a curtain. Its folds draw together when it opens.</summary>
public sealed class Curtain : Widget
{
    private const int Folds = 6;

    private static readonly SKColor cloth = Tone.Of("brick"), fold = Tone.Of("wine");

    public Curtain(string name, float height) : base(name) => Size = new Vector2(100, height);

    protected override SKRect PaintArea => Rect;

    protected override void Paint(SKCanvas canvas, float opacity)
    {
        canvas.DrawRect(Rect, Paints.Fill(cloth, opacity));
        var width = Rect.Width / Folds;
        for (var i = 0; i < Folds; i++)
            canvas.DrawRect(
                SKRect.Create(Rect.Left + (i + 0.55f) * width, Rect.Top, width * 0.45f, Rect.Height), Paints.Fill(fold, opacity));
        canvas.DrawRect(Rect with { Top = Rect.Bottom - 34, Bottom = Rect.Bottom - 14 }, Paints.Fill(Tone.Of("gold"), opacity));
    }
}
