using SkiaSharp;

namespace LadleLane.Engine;

public partial class Label
{
    private TextBlock? block;
    private (float Width, float Height) laidFor;

    protected internal override SKRect PaintArea =>
        text == "" ? SKRect.Empty : SKRect.Inflate(Rect, letterSize * 0.3f, letterSize * 0.3f);

    protected internal override bool HasLayers => edge is not null;

    protected internal override void Paint(SKCanvas canvas, float opacity)
    {
        var area = Rect;
        var laid = Lay(area);
        laid.Build(area.Width, align, shown);
        var top = area.MidY - laid.Height / 2;
        if (edge is { } rim)
        {
            var paint = Paints.Edge(letterSize * 0.17f);
            laid.Paint(canvas, area.Left, top + letterSize * 0.055f, paint, rim, opacity, keepColour: true);
        }
        laid.Paint(canvas, area.Left, top, Paints.Fill(colour), colour, opacity);
        foreach (var (icon, place) in laid.Icons)
            PaintIcon(canvas, icon, SKRect.Create(area.Left + place.Left, top + place.Top, place.Width, place.Height), opacity);
    }

    private static void PaintIcon(SKCanvas canvas, string icon, SKRect place, float opacity)
    {
        if (Sprite.Find(icon) is not { } sprite) return;
        var side = (int)MathF.Ceiling(place.Width * DesignCanvas.Scale);
        canvas.DrawImage(sprite.At(side, side), place, new SKSamplingOptions(SKFilterMode.Linear), Paints.Image(opacity));
    }

    /// <summary>Wraps to the widget's width, then takes smaller letters until the height is enough too.</summary>
    private TextBlock Lay(SKRect area)
    {
        if (block is not null && laidFor == (area.Width, area.Height)) return block;
        block?.Clear();
        laidFor = (area.Width, area.Height);
        var shaped = Typesetter.Shape(text, font);
        var scale = 1f;
        do
        {
            block = new TextBlock(shaped, letterSize * scale, wraps ? area.Width : float.PositiveInfinity, lineHeight, area.Height);
            if (!Exceeds(block, area)) break;
            scale -= 0.04f;
        }
        while (scale >= shrink);
        if (block.Lines > 1 && scale >= shrink) block = Evened(block, shaped, letterSize * scale);
        return block;
    }

    /// <summary>Lays the text as narrow as it gets without another line, so that no word stands alone in the last.</summary>
    private TextBlock Evened(TextBlock laid, ShapedText shaped, float size)
    {
        var resting = shaped.Beginnings is null ? null : new TextBlock(shaped, size, Rect.Width, lineHeight, laid.Height, rests: true);
        var rests = resting?.Lines == laid.Lines;
        if (rests) laid = resting!;
        while (true)
        {
            var narrower = new TextBlock(shaped, size, laid.Width - size / 2, lineHeight, laid.Height, rests);
            if (narrower.Lines > laid.Lines || narrower.TearsWords || narrower.Width >= laid.Width) return laid;
            laid = narrower;
        }
    }

    private static bool Exceeds(TextBlock laid, SKRect area) =>
        laid.TearsWords || laid.Width > area.Width + 1 || (laid.Height > area.Height + 1 && laid.Lines > 1);
}
