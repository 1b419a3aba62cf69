using SkiaSharp;

namespace LadleLane.Game;

/// <summary>A dish, a building or a cat on show, standing on its soft shadow.</summary>
public sealed class Exhibit : Widget
{
    private static readonly Sprite shade = new("shade", new Vector2(300, 90), true, PaintShade);

    private readonly Picture shadow, photo;

    public Exhibit(string name, float size) : base(name)
    {
        Size = new Vector2(size);
        shadow = Add(new Picture("shade") { Sprite = shade });
        photo = Add(new Picture("photo") { Anchor = Anchor.Fill });
        IsLow = false;
    }

    /// <summary>What is much wider than high, such as a table, is shown larger and has its shadow closer.</summary>
    public bool IsLow
    {
        set
        {
            photo.Size = value ? Size * 0.45f : Vector2.Zero;
            shadow.Size = Size * (value ? new Vector2(1.5f, 0.6f) : new Vector2(0.86f, 0.26f));
            shadow.Offset = new Vector2(0, Size.Y * (value ? 0.16f : 0.36f));
        }
    }

    public string? Address { set => AssetAddressUtil.LoadBundleSpriteApply(photo, value); }

    private static void PaintShade(SKCanvas canvas, SKRect area)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new SKPoint(0, 0), 1, [Tone.Of("bark").WithAlpha(110), Tone.Of("bark").WithAlpha(0)], [0.35f, 1], SKShaderTileMode.Clamp);
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / 2, area.Height / 2);
        canvas.DrawCircle(0, 0, 1, paint);
    }
}
