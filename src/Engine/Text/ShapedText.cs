using System.Globalization;
using System.Text;

namespace LadleLane.Engine;

/// <summary>One glyph. Its measures are fractions of the font size.</summary>
internal readonly record struct Glyph(ushort Id, FontFace Face, int Cluster, float Advance, float X, float Y);

/// <summary>
/// A text turned into signs, with the right font for each stretch, at no particular size: joining letters is the costly
/// part, so it happens once a text, and wrapping or shrinking only measures.
/// </summary>
internal sealed class ShapedText
{
    private const float AfterIcon = 0.2f;

    private static readonly HarfBuzzSharp.Buffer letters = new();

    private readonly string font;

    public ShapedText(string text, string font)
    {
        this.font = font;
        var markup = new Markup(text);
        (Plain, Spans) = (markup.Plain, markup.Spans);
        Beginnings = JapanesePhrases.AreIn(Plain) ? JapanesePhrases.BeginningsIn(Plain)
            : ChineseWords.AreIn(Plain) ? ChineseWords.BeginningsIn(Plain) : null;
        Widths = new float[Plain.Length];
        SpanOf = new int[Plain.Length];
        for (int i = 0, span = 0; i < Plain.Length; i++)
        {
            while (span + 1 < Spans.Count && Spans[span + 1].From <= i) span++;
            SpanOf[i] = span;
        }
        if (Fonts.AreHere) ShapeRuns();
        else Array.Fill(Widths, 0.5f);
    }

    public string Plain { get; }

    public List<TextSpan> Spans { get; }

    public List<Glyph> Glyphs { get; } = [];

    /// <summary>For each character its width; what joined an earlier one has none.</summary>
    public float[] Widths { get; }

    public int[] SpanOf { get; }

    /// <summary>Thai and Hindi stack marks and need more room between lines.</summary>
    public bool IsTall { get; private set; }

    /// <summary>Where words begin, in a script that writes no spaces.</summary>
    public bool[]? Beginnings { get; }

    private void ShapeRuns()
    {
        for (var from = 0; from < Plain.Length;)
        {
            var face = FaceAt(from, null);
            var to = from;
            do to += ClusterAt(to);
            while (to < Plain.Length && FaceAt(to, face) == face);
            Shape(from, to, face);
            from = to;
        }
    }

    /// <summary>Spaces and unseen characters stay with the stretch before them.</summary>
    private FontFace FaceAt(int index, FontFace? before)
    {
        Rune.DecodeFromUtf16(Plain.AsSpan(index), out var rune, out _);
        if (before is not null && (Fonts.IsUnseen(rune.Value) || rune.Value == ' ' || rune.Value == Markup.IconMark)) return before;
        return Fonts.FaceFor(rune.Value is Markup.IconMark or < ' ' ? ' ' : rune.Value, font);
    }

    /// <summary>A letter and the marks on it are never torn apart.</summary>
    private int ClusterAt(int index) => StringInfo.GetNextTextElementLength(Plain.AsSpan(index));

    private void Shape(int from, int to, FontFace face)
    {
        letters.ClearContents();
        letters.AddUtf16(Plain.AsSpan(), from, to - from);
        letters.GuessSegmentProperties();
        face.Shape(letters);
        var signs = letters.GetGlyphInfoSpan();
        var places = letters.GetGlyphPositionSpan();
        for (var i = 0; i < signs.Length; i++)
            Add((int)signs[i].Cluster, (ushort)signs[i].Codepoint, face, places[i]);
        IsTall |= face.Name is Fonts.Thai or Fonts.Hindi;
    }

    private void Add(int cluster, ushort id, FontFace face, HarfBuzzSharp.GlyphPosition place)
    {
        var character = Plain[cluster];
        if (character == Markup.IconMark)
        {
            Widths[cluster] = TextBlock.IconSize + (IsFollowedClosely(cluster) ? AfterIcon : 0);
            return;
        }
        if (character < ' ' || Fonts.IsUnseen(character)) return;
        var unit = face.Scale / FontFace.Units;
        Widths[cluster] += place.XAdvance * unit;
        Glyphs.Add(new Glyph(id, face, cluster, place.XAdvance * unit, place.XOffset * unit, -place.YOffset * unit));
    }

    /// <summary>A price stands as far from its icon without a space as with one.</summary>
    private bool IsFollowedClosely(int icon) => icon + 1 < Plain.Length && char.IsLetterOrDigit(Plain[icon + 1]);
}
