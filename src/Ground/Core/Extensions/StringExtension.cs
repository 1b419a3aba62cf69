/*
 * Wraps texts in colour tags and answers small questions about strings. Color without a colour
 * returns a holder whose properties each build the tagged text when read; the overloads with a
 * colour return the finished string through TextUtil. The second class cuts, measures and searches
 * plain strings.
 */
using System.Text;
using SkiaSharp;

namespace LadleLane.Game;

public static class StringExtension
{
    public static _Color Color(this string text) => new(text);

    /// <summary>
    /// The builder's text is taken now, so what is appended later is not in the coloured text.
    /// </summary>
    public static _Color Color(this FastStringBuilder text) => new(text.ToString());

    public static string Color(this string text, SKColor color) => TextUtil.WrapColor(text, color);

    /// <param name="tone">The name of a colour of the palette.</param>
    public static string Color(this string text, string tone) => TextUtil.WrapColor(text, $"{Palette.Of(tone):x6}");

    /// <summary>With a tick before a bonus that is granted already.</summary>
    public static string Ticked(this string text, bool isGranted) => isGranted ? "<sprite name=check> " + text : text;

    /// <summary>A text to be wrapped in a colour tag: <c>"careful".Color().Red</c>.</summary>
    public readonly record struct _Color(string s)
    {
        public string Black => In("black");
        public string Blue => In("blue");
        public string Cyan => In("cyan");
        public string Green => In("green");
        public string LightBlue => In("lightblue");
        public string Lime => In("lime");
        public string Magenta => In("Magenta");
        public string Olive => In("olive");
        public string Orange => In("orange");
        public string Purple => In("purple");
        public string Red => In("red");
        public string Silver => In("silver");
        public string Teal => In("teal");
        public string White => In("white");
        public string Yellow => In("yellow");

        /// <summary>
        /// The name goes into the tag as it stands, without the palette: Red on "careful" gives
        /// &lt;color=red&gt;careful&lt;/color&gt;.
        /// </summary>
        private string In(string name) => $"<color={name}>{s}</color>";
    }
}

/// <summary>
/// CutRange counts both ends in: 1 through 3 of "ladle" is "adl", and 3 through 9 is "le". The
/// start must not be negative.
/// </summary>
public static class StringExtension2
{
    public static bool IsNullOrEmpty(this string? text) => string.IsNullOrEmpty(text);

    /// <summary>The characters from one index through another, as far as there are any.</summary>
    public static string CutRange(this string text, int start, int end) =>
        start >= text.Length || end < start ? "" : text[start..(Math.Min(end, text.Length - 1) + 1)];

    /// <summary>
    /// The code pages provider is asked first, since .NET does not know euc-kr without it; a name
    /// it lacks, such as utf-8, goes to the built-in encodings. In euc-kr a Hangul syllable counts
    /// 2 and a Latin letter 1. A name that neither knows throws.
    /// </summary>
    public static int ByteLength(this string text, string encodingName = "euc-kr") =>
        (CodePagesEncodingProvider.Instance.GetEncoding(encodingName) ?? Encoding.GetEncoding(encodingName)).GetByteCount(text);

    /// <summary>
    /// Compares ordinally, so case matters; without any parts the answer is false.
    /// </summary>
    public static bool ContainsAny(this string text, params ReadOnlySpan<string> parts)
    {
        foreach (var part in parts)
            if (text.Contains(part)) return true;
        return false;
    }
}
