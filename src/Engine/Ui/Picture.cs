using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>How much of a picture is shown: all, a share from one side, or a slice like a clock's.</summary>
public enum Filling { Whole, FromLeft, FromRight, FromBottom, FromTop, Clock }

/// <summary>Shows a sprite, as large as the widget is.</summary>
public class Picture : Widget
{
    private Sprite? sprite;
    private Filling filling;
    private float amount = 1;
    private SKColor tint = SKColors.White;
    private SKColorFilter? tinting;
    private bool keepsShape = true;
    private float border;

    public Picture(string name = "", string? sprite = null) : base(name)
    {
        if (sprite is not null) Address = sprite;
    }

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value) return;
            Set(ref sprite, value);
            if (OwnWidth || OwnHeight) LayoutChanged();
        }
    }

    /// <summary>Shows what is found under that name.</summary>
    public string Address { get => sprite?.Name ?? ""; set => Sprite = value == "" ? null : Sprite.Find(value); }

    public Filling Filling { get => filling; set => Set(ref filling, value); }

    /// <summary>The share that is filled, 0 to 1.</summary>
    public float Amount { get => amount; set => Set(ref amount, Math.Clamp(value, 0, 1)); }

    /// <summary>Every colour is multiplied by it; white changes nothing.</summary>
    public SKColor Tint
    {
        get => tint;
        set
        {
            if (tint == value) return;
            tinting = value.WithAlpha(255) == SKColors.White ? null : SKColorFilter.CreateBlendMode(value.WithAlpha(255), SKBlendMode.Modulate);
            Set(ref tint, value);
        }
    }

    /// <summary>Leaves room at two sides instead of pulling the picture out of shape.</summary>
    public bool KeepsShape { get => keepsShape; set => Set(ref keepsShape, value); }

    /// <summary>Above zero: a rim of that many points that keeps its shape while the middle is stretched.</summary>
    public float Border { get => border; set => Set(ref border, value); }

    /// <summary>A picture without a size is as large as its sprite.</summary>
    protected internal override bool OwnWidth => base.OwnWidth || (Size.X == 0 && Anchor.From.X == Anchor.To.X);

    protected internal override bool OwnHeight => base.OwnHeight || (Size.Y == 0 && Anchor.From.Y == Anchor.To.Y);

    protected override Vector2 Measure(float width) => sprite?.Size ?? Vector2.Zero;

    protected internal override SKRect PaintArea => sprite is null || tint.Alpha == 0 ? SKRect.Empty : Rect;

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        var area = Frame();
        var saved = canvas.Save();
        if (filling != Filling.Whole) Cut(canvas, area);
        var paint = Paints.Image(opacity * tint.Alpha / 255f, tinting);
        if (border > 0) PaintSliced(canvas, area, paint);
        else PaintWhole(canvas, area, paint);
        canvas.RestoreToCount(saved);
    }

    private SKRect Frame()
    {
        var area = Rect;
        if (!keepsShape || border > 0 || sprite!.Stretches || sprite.Size.X <= 0 || sprite.Size.Y <= 0) return area;
        var scale = Math.Min(area.Width / sprite.Size.X, area.Height / sprite.Size.Y);
        var (width, height) = (sprite.Size.X * scale, sprite.Size.Y * scale);
        return SKRect.Create(area.MidX - width / 2, area.MidY - height / 2, width, height);
    }

    private void PaintWhole(SKCanvas canvas, SKRect area, SKPaint paint)
    {
        var scale = DesignCanvas.Scale;
        var image = sprite!.At((int)MathF.Round(area.Width * scale), (int)MathF.Round(area.Height * scale));
        var place = ToPixels;
        if (place.M12 == 0 && place.M21 == 0 && Math.Abs(place.M11 - scale) < 0.001f && Math.Abs(place.M22 - scale) < 0.001f)
        {
            var corner = Vector2.Transform(new Vector2(area.Left, area.Top), place);
            canvas.ResetMatrix();
            canvas.DrawImage(image, MathF.Round(corner.X), MathF.Round(corner.Y), SKSamplingOptions.Default, paint);
        }
        else
        {
            canvas.DrawImage(image, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
        }
    }

    private void PaintSliced(SKCanvas canvas, SKRect area, SKPaint paint)
    {
        var scale = DesignCanvas.Scale;
        var image = sprite!.At((int)(sprite.Size.X * scale), (int)(sprite.Size.Y * scale));
        var rim = Math.Min((int)(border * scale), Math.Min(image.Width, image.Height) / 2 - 1);
        canvas.Scale(1 / scale);
        canvas.DrawImageNinePatch(image, new SKRectI(rim, rim, image.Width - rim, image.Height - rim),
            new SKRect(area.Left * scale, area.Top * scale, area.Right * scale, area.Bottom * scale), SKFilterMode.Linear, paint);
    }

    private void Cut(SKCanvas canvas, SKRect area)
    {
        if (filling == Filling.Clock)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(area.MidX, area.MidY);
            slice.ArcTo(SKRect.Inflate(area, area.Width, area.Height), -90, Math.Min(amount, 0.9999f) * 360, false);
            slice.Close();
            using var path = slice.Detach();
            canvas.ClipPath(path, antialias: true);
            return;
        }
        canvas.ClipRect(filling switch
        {
            Filling.FromLeft => area with { Right = area.Left + area.Width * amount },
            Filling.FromRight => area with { Left = area.Right - area.Width * amount },
            Filling.FromTop => area with { Bottom = area.Top + area.Height * amount },
            _ => area with { Top = area.Bottom - area.Height * amount },
        });
    }
}
