using System.Globalization;
using System.Text;
using SkiaSharp;

namespace LadleLane.Engine;

/// <summary>From this character on: colour and letter size (0 as the label has them), or one icon in place of a character.</summary>
public readonly record struct TextSpan(int From, SKColor? Colour, float Size, string? Icon);

/// <summary>
/// A text freed of its tags: colour=NAME or #58a629, size=40, sprite name=icon_gold. Whatever else stands in angle brackets is text.
/// </summary>
public sealed class Markup
{
    /// <summary>Stands in the plain text where an icon is shown.</summary>
    public const char IconMark = '\uFFFC';

    private static readonly Dictionary<string, uint> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = 0x000000,
        ["white"] = 0xFFFFFF,
        ["red"] = 0xE2463A,
        ["green"] = 0x3F8F3A,
        ["blue"] = 0x2F74C8,
        ["lime"] = 0x6FBF44,
        ["yellow"] = 0xF2C230,
        ["orange"] = 0xF0862E,
        ["purple"] = 0x8A5FB0,
        ["cyan"] = 0x3FB4CC,
        ["teal"] = 0x2F8F88,
        ["lightblue"] = 0x7AC4F0,
        ["magenta"] = 0xD65FA6,
        ["silver"] = 0xB9C2CE,
        ["olive"] = 0x8A8A3A,
        ["grey"] = 0x8C8078,
        ["gray"] = 0x8C8078,
    };

    private readonly StringBuilder plain = new();
    private readonly Stack<SKColor> colours = new();
    private readonly Stack<float> sizes = new();

    public Markup(string text)
    {
        Spans.Add(default);
        for (var i = 0; i < text.Length;)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end > 0 && Read(text.AsSpan(i + 1, end - i - 1))) i = end + 1;
            else plain.Append(text[i++]);
        }
        Plain = plain.ToString();
    }

    public string Plain { get; }

    public List<TextSpan> Spans { get; } = [];

    private bool Read(ReadOnlySpan<char> tag)
    {
        if (tag.StartsWith("sprite name=")) AddIcon(tag[12..].Trim("\" ").ToString());
        else if (tag.StartsWith("color=") && Colour(tag[6..].Trim("\" ")) is { } colour) colours.Push(colour);
        else if (tag.StartsWith("size=") && float.TryParse(tag[5..], CultureInfo.InvariantCulture, out var size)) sizes.Push(size);
        else if (tag is "/color") colours.TryPop(out _);
        else if (tag is "/size") sizes.TryPop(out _);
        else return tag is "i" or "/i" or "b" or "/b";
        Begin(null);
        return true;
    }

    private void AddIcon(string icon)
    {
        Begin(icon);
        plain.Append(IconMark);
    }

    private void Begin(string? icon)
    {
        if (Spans[^1].From == plain.Length) Spans.RemoveAt(Spans.Count - 1);
        Spans.Add(new TextSpan(plain.Length, colours.Count > 0 ? colours.Peek() : null, sizes.Count > 0 ? sizes.Peek() : 0, icon));
    }

    private static SKColor? Colour(ReadOnlySpan<char> value)
    {
        if (names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out var known)) return new SKColor(0xFF000000 | known);
        if (!value.StartsWith("#")) return null;
        // Texts write the alpha last, and Skia reads it first.
        var digits = value.Length == 9 ? string.Concat(value[7..], value[1..7]) : value.ToString();
        return SKColor.TryParse(digits, out var colour) ? colour : null;
    }
}
