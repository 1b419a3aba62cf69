/*
 * Turns the lines of a shaped text into text blobs and icon rectangles, so that Paint only has to
 * draw them. Build walks lines, characters and glyphs in step, and a change of face, size or
 * colour closes one batch and starts the next. The batch being collected lives in static fields
 * shared by all blocks, so one Build has to end before another begins.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Painting: glyphs of one colour are batched into one draw call.</summary>
internal sealed partial class TextBlock
{
    private static readonly Dictionary<(FontFace, float), SKFont> fonts = [];
    private static readonly List<ushort> ids = [];
    private static readonly List<SKPoint> places = [];

    /// <summary>What the glyphs collected so far have in common.</summary>
    private static (FontFace? Face, float Size, SKColor? Colour) open;

    private readonly List<(SKTextBlob Letters, SKColor? Colour)> pieces = [];
    private readonly List<(string Icon, SKRect Place)> icons = [];
    private int built = -1;

    /// <summary>Icons within the text, placed like the letters.</summary>
    public List<(string Icon, SKRect Place)> Icons => icons;

    /// <summary>Lays the glyphs out below the top left corner; shown limits how many characters there are yet.</summary>
    public void Build(float width, TextAlign align, int shown = int.MaxValue)
    {
        // Only the character count is compared: a new width or align takes effect after Clear.
        if (built == shown) return;
        Clear();
        built = shown;
        var glyph = 0;
        for (var line = 0; line < lines.Count; line++)
        {
            var spare = width - lines[line].Width;
            var left = align switch { TextAlign.Left => 0, TextAlign.Right => spare, _ => spare / 2 };
            // Lines past the limit come out empty: with shown 5, a line from 8 to 12 runs from 8
            // to 5.
            BuildLine(lines[line].From, Math.Min(lines[line].To, shown), left, LineHeight * (line + 0.5f), ref glyph);
        }
    }

    public void Paint(SKCanvas canvas, float x, float y, SKPaint paint, SKColor colour, float opacity, bool keepColour = false)
    {
        foreach (var (letters, own) in pieces)
        {
            var chosen = keepColour ? colour : own ?? colour;
            // Opacity runs from 0 to 1, as the product must fit a byte: alpha 200 at 0.5 gives
            // 100.
            paint.Color = chosen.WithAlpha((byte)(chosen.Alpha * opacity));
            canvas.DrawText(letters, x, y, paint);
        }
    }

    public void Clear()
    {
        foreach (var (letters, _) in pieces) letters.Dispose();
        pieces.Clear();
        icons.Clear();
        built = -1;
    }

    internal static void Reset() => fonts.Clear();

    private void BuildLine(int from, int to, float left, float middle, ref int glyph)
    {
        var signs = CollectionsMarshal.AsSpan(text.Glyphs);
        var pen = left;
        while (glyph < signs.Length && signs[glyph].Cluster < from) glyph++;
        for (var i = from; i < to; i++)
        {
            if (text.Spans[text.SpanOf[i]].Icon is { } icon) AddIcon(icon, pen, middle, SizeOf(i));
            // A letter and its marks can be several glyphs of one cluster, so they advance a place
            // of their own. The pen moves by character, because an icon has no glyph.
            for (var place = pen; glyph < signs.Length && signs[glyph].Cluster == i; glyph++)
            {
                AddGlyph(signs[glyph], place, middle);
                place += signs[glyph].Advance * SizeOf(i);
            }
            pen += WidthOf(i);
        }
        // Otherwise the last batch would stay in the shared lists and never become a piece.
        Finish();
    }

    private void AddGlyph(in Glyph sign, float left, float middle)
    {
        var own = SizeOf(sign.Cluster);
        // Offsets and advances already contain the face's scale, so only the font size is
        // multiplied by it: 40 becomes 44.8 at 1.12.
        Start(sign.Face, own * sign.Face.Scale, text.Spans[text.SpanOf[sign.Cluster]].Colour);
        ids.Add(sign.Id);
        places.Add(new SKPoint(left + sign.X * own, middle + (Foot + sign.Y) * own));
    }

    private void AddIcon(string icon, float left, float middle, float letters)
    {
        var side = letters * IconSize;
        // A side of 50 gives a picture of 46, 2 in from the left and centred on the line's middle.
        icons.Add((icon, SKRect.Create(left + side * 0.04f, middle - side * 0.46f, side * 0.92f, side * 0.92f)));
    }

    private void Start(FontFace face, float letterSize, SKColor? colour)
    {
        if (open == (face, letterSize, colour)) return;
        Finish();
        open = (face, letterSize, colour);
    }

    private void Finish()
    {
        if (ids.Count > 0 && open.Face is { } face)
        {
            using var builder = new SKTextBlobBuilder();
            builder.AddPositionedRun(CollectionsMarshal.AsSpan(ids), FontOf(face, open.Size), CollectionsMarshal.AsSpan(places));
            pieces.Add((builder.Build()!, open.Colour));
        }
        open = default;
        ids.Clear();
        places.Clear();
    }

    private static SKFont FontOf(FontFace face, float size)
    {
        // Unhinted, linear metrics keep glyphs in proportion to advances that were measured
        // without a size.
        if (!fonts.TryGetValue((face, size), out var font))
            fonts[(face, size)] = font = new SKFont(face.Typeface, size)
            {
                Subpixel = true,
                Hinting = SKFontHinting.None,
                LinearMetrics = true,
            };
        return font;
    }
}
