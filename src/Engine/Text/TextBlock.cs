using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>Where the lines of a text begin or end within its widget.</summary>
public enum TextAlign { Left, Centre, Right }

/// <summary>A text laid into lines at a size, ready to be painted again and again.</summary>
internal sealed partial class TextBlock
{
    /// <summary>How large icons are beside the letters.</summary>
    public const float IconSize = 1.2f;

    /// <summary>From the middle of a line down to its baseline.</summary>
    private const float Foot = 0.36f;

    /// <summary>
    /// Stacked marks need a higher line, and a still higher one to keep clear of the next. That gives way before the letters shrink.
    /// </summary>
    private const float Tall = 1.15f, TallAndRoomy = 1.34f;

    private readonly ShapedText text;
    private readonly float size;
    private readonly List<(int From, int To, float Width)> lines = [];

    public TextBlock(ShapedText text, float size, float width, float lineHeight, float height = float.PositiveInfinity)
    {
        (this.text, this.size) = (text, size);
        Wrap(width);
        LineHeight = size * lineHeight;
        if (text.IsTall) LineHeight *= lines.Count > 1 ? Math.Clamp(height / Height, Tall, TallAndRoomy) : Tall;
        foreach (var line in lines) Width = Math.Max(Width, line.Width);
    }

    public float LetterSize => size;

    public float LineHeight { get; }

    public float Width { get; private set; }

    public float Height => LineHeight * lines.Count;

    public int Lines => lines.Count;

    /// <summary>A word was longer than the line: smaller letters would do better.</summary>
    public bool TearsWords { get; private set; }

    /// <summary>The plain text of a line, for checks.</summary>
    public string Line(int index) => text.Plain[lines[index].From..lines[index].To].Trim('\n');

    /// <summary>The place of a character's left edge in its line, for carets.</summary>
    public float PlaceOf(int character)
    {
        var place = 0f;
        for (var i = 0; i < character && i < text.Plain.Length; i++) place += WidthOf(i);
        return place;
    }

    private void Wrap(float width)
    {
        var plain = text.Plain;
        var (from, gap) = (0, -1);
        float filled = 0, toGap = 0;
        for (var i = 0; i < plain.Length; i++)
        {
            if (plain[i] == '\n')
            {
                lines.Add((from, i, WidthBetween(from, i)));
                from = i + 1;
                gap = -1;
                filled = 0;
                continue;
            }
            if (i > from && LineRules.CanBreakBefore(plain, i, text.IsJapanese)) (gap, toGap) = (i, filled);
            var step = WidthOf(i);
            if (filled + step > width + 0.01f && i > from && plain[i] != ' ' && step > 0)
            {
                if (gap < 0) (gap, toGap) = Tear(from, i, filled);
                lines.Add((from, gap, WidthBetween(from, gap)));
                from = gap;
                filled = filled - toGap;
                gap = -1;
            }
            filled += step;
        }
        lines.Add((from, plain.Length, WidthBetween(from, plain.Length)));
    }

    /// <summary>Where a word that is longer than the line is cut: not before a comma, even then.</summary>
    private (int At, float Filled) Tear(int from, int at, float filled)
    {
        TearsWords = true;
        while (at > from + 1 && LineRules.IsNeverFirst(text.Plain[at])) filled -= WidthOf(--at);
        return (at, filled);
    }

    /// <summary>Spaces at the end of a line take no room.</summary>
    private float WidthBetween(int from, int to)
    {
        while (to > from && text.Plain[to - 1] is ' ' or '\u200B') to--;
        var width = 0f;
        for (var i = from; i < to; i++) width += WidthOf(i);
        return width;
    }

    private float WidthOf(int character) => text.Widths[character] * SizeOf(character);

    /// <summary>An icon is never smaller than the letters that it belongs to.</summary>
    private float SizeOf(int character) => text.Spans[text.SpanOf[character]] switch
    {
        { Icon: not null } icon => Math.Max(icon.Size, size),
        { Size: > 0 } span => span.Size,
        _ => size,
    };
}
