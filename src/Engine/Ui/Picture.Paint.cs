using SkiaSharp;

namespace LadleLane.Engine;

public partial class Picture
{
    protected internal override SKRect PaintArea => sprite is null || tint.Alpha == 0 ? SKRect.Empty : Rect;

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        var area = Frame();
        var saved = canvas.Save();
        if (filling != Filling.Whole) Cut(canvas, area);
        var paint = Paints.Image(opacity * tint.Alpha / 255f, tinting);
        PaintSprite(canvas, area, paint);
        canvas.RestoreToCount(saved);
    }

    /// <summary>Leaves room at two sides instead of pulling the picture out of shape.</summary>
    private SKRect Frame()
    {
        var area = Rect;
        if (sprite!.Stretches || sprite.Size.X <= 0 || sprite.Size.Y <= 0) return area;
        var scale = Math.Min(area.Width / sprite.Size.X, area.Height / sprite.Size.Y);
        var (width, height) = (sprite.Size.X * scale, sprite.Size.Y * scale);
        return SKRect.Create(area.MidX - width / 2, area.MidY - height / 2, width, height);
    }

    private void PaintSprite(SKCanvas canvas, SKRect area, SKPaint paint)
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

    private void Cut(SKCanvas canvas, SKRect area)
    {
        if (filling == Filling.Clock) CutSlice(canvas, area);
        else canvas.ClipRect(filling switch
        {
            Filling.FromLeft => area with { Right = area.Left + area.Width * amount },
            Filling.FromRight => area with { Left = area.Right - area.Width * amount },
            Filling.FromTop => area with { Bottom = area.Top + area.Height * amount },
            _ => area with { Top = area.Bottom - area.Height * amount },
        });
    }

    private void CutSlice(SKCanvas canvas, SKRect area)
    {
        using var slice = new SKPathBuilder();
        slice.MoveTo(area.MidX, area.MidY);
        slice.ArcTo(SKRect.Inflate(area, area.Width, area.Height), -90, Math.Min(amount, 0.9999f) * 360, false);
        slice.Close();
        using var path = slice.Detach();
        canvas.ClipPath(path, antialias: true);
    }
}
