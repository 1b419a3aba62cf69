using SkiaSharp;

namespace LadleLane.Game;

/// <summary>A dish, a building or a cat on show, standing on its soft shadow.</summary>
public sealed class Exhibit : Widget
{
    private static readonly Sprite shade = new("shade", new Vector2(300, 90), true, PaintShade);

    private readonly Picture photo;

    public Exhibit(string name, float size) : base(name)
    {
        Size = new Vector2(size);
        Add(new Picture("shade") { Sprite = shade, Size = new Vector2(size * 0.86f, size * 0.26f), Offset = new Vector2(0, size * 0.36f) });
        photo = Add(new Picture("photo") { Anchor = Anchor.Fill });
    }

    public string? Address { set => AssetAddressUtil.LoadBundleSpriteApply(photo, value); }

    private static void PaintShade(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(0, 0), 1, [Tone.Of("bark").WithAlpha(110), Tone.Of("bark").WithAlpha(0)], [0.35f, 1], SKShaderTileMode.Clamp);
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / 2, area.Height / 2);
        canvas.DrawCircle(0, 0, 1, paint);
    }
}
