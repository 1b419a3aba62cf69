namespace LadleLane.Engine;

/// <summary>
/// Where a line may end: after spaces, hyphens and the unseen word gaps that Thai texts carry; between Chinese words and Japanese
/// phrases, except where their customs forbid it. Korean keeps its words whole.
/// </summary>
internal static class LineRules
{
    private const string NeverFirst = "、。，．・：；？！゛゜ヽヾゝゞ々ー）］｝〕〉》」』】’”…‥、。ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％‰℃!),.:;?]}~～";
    private const string NeverLast = "（［｛〔〈《「『【‘“([{$£¥￥＄#＃";

    /// <summary>Where a voice would rest: the best end of a line in a script without spaces.</summary>
    private const string Pauses = "，。、！？；：…";

    /// <summary>Needs to know where words begin in a script that writes no spaces.</summary>
    public static bool CanBreakBefore(string text, int index, bool[]? beginnings)
    {
        if (index <= 0 || index >= text.Length) return true;
        var (before, next) = (text[index - 1], text[index]);
        if (next is ' ' or '\u200B') return false;
        if (before is ' ' or '\u200B') return !IsCounted(text, index);
        if (before is '-' or '–' or '—') return char.IsLetter(next);
        if (!IsWide(before) && !IsWide(next)) return false;
        return !IsNeverFirst(next) && !NeverLast.Contains(before) && beginnings?[index] != false;
    }

    public static bool IsPauseBefore(string text, int index) =>
        Pauses.Contains(text[index - 1] == ' ' && index > 1 ? text[index - 2] : text[index - 1]);

    public static bool IsNeverFirst(char character) => NeverFirst.Contains(character);

    /// <summary>A Chinese figure stays with what it counts, across the blank between them.</summary>
    private static bool IsCounted(string text, int index) => index > 1 && char.IsDigit(text[index - 2]) && IsWide(text[index]);

    private static bool IsWide(char character) => character
        is >= '\u2E80' and <= '\u312F' or >= '\u3190' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
}
