using SkiaSharp;

namespace LadleLane.Game;

/// <summary>Light that spreads behind a prize or a dish.</summary>
public static class Rays
{
    public static readonly Sprite Warm =
        new("rays", new Vector2(900, 500), true, (canvas, area) => Paint(canvas, area, Tone.Of("peach"), Tone.Of("sunbeam")));

    /// <summary>On nothing, to turn slowly behind things.</summary>
    public static readonly Sprite Alone = new("rays_alone", new Vector2(700), false, PaintRound);

    private static void Paint(SKCanvas canvas, SKRect area, SKColor ground, SKColor light)
    {
        canvas.DrawRect(area, Paints.Fill(ground));
        Beams(canvas, area.MidX, area.Top + area.Height * 0.55f, area.Width + area.Height, Paints.Fill(light));
    }

    private static void PaintRound(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(area.MidX, area.MidY), area.Width / 2,
            [Tone.Of("lemon").WithAlpha(230), Tone.Of("lemon").WithAlpha(0)], SKShaderTileMode.Clamp);
        Beams(canvas, area.MidX, area.MidY, area.Width / 2, paint);
    }

    private static void Beams(SKCanvas canvas, float x, float y, float length, SKPaint paint)
    {
        using var beams = new SKPathBuilder();
        for (var i = 0; i < 12; i++)
        {
            var left = Matrix3x2.CreateRotation((i * 30 + 3) * MathF.PI / 180);
            var right = Matrix3x2.CreateRotation((i * 30 + 14) * MathF.PI / 180);
            var a = Vector2.Transform(Vector2.UnitX, left) * length;
            var b = Vector2.Transform(Vector2.UnitX, right) * length;
            beams.MoveTo(x, y);
            beams.LineTo(x + a.X, y + a.Y);
            beams.LineTo(x + b.X, y + b.Y);
            beams.Close();
        }
        using var path = beams.Detach();
        canvas.DrawPath(path, paint);
    }
}
