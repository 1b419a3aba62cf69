namespace LadleLane.Engine;

/// <summary>
/// Where a line may end: after spaces, hyphens and the unseen word gaps that Thai texts carry; between Chinese signs and Japanese
/// phrases, except where their customs forbid it. Korean keeps its words whole.
/// </summary>
internal static class LineRules
{
    private const string NeverFirst = "、。，．・：；？！゛゜ヽヾゝゞ々ー）］｝〕〉》」』】’”…‥、。ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ%％‰℃!),.:;?]}~～";
    private const string NeverLast = "（［｛〔〈《「『【‘“([{$£¥￥＄#＃";

    public static bool CanBreakBefore(string text, int index, bool isJapanese)
    {
        if (index <= 0 || index >= text.Length) return true;
        var (before, next) = (text[index - 1], text[index]);
        if (next is ' ' or '\u200B') return false;
        if (before is ' ' or '\u200B') return true;
        if (before is '-' or '–' or '—') return char.IsLetter(next);
        if (!IsWide(before) && !IsWide(next)) return false;
        return !IsNeverFirst(next) && !NeverLast.Contains(before) && (!isJapanese || JapanesePhrases.BeginAt(text, index));
    }

    public static bool IsNeverFirst(char character) => NeverFirst.Contains(character);

    private static bool IsWide(char character) => character
        is >= '\u2E80' and <= '\u312F' or >= '\u3190' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF00' and <= '\uFFEF';
}
