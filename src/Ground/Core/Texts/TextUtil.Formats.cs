using System.Globalization;
using System.Text;

namespace LadleLane.Game;

/// <summary>All formats are filled into one builder that is used again and again: show or copy a result before the next call.</summary>
public static partial class TextUtil
{
    private static readonly StringBuilder _sb = new();

    public static StringBuilder GetFormatTextForSb<T1>(string key, T1 arg1) =>
        Fill(key, "{0}", arg1);

    public static StringBuilder GetFormatTextForSb<T1, T2>(string key, T1 arg1, T2 arg2) =>
        Fill(key, "{0} {1}", arg1, arg2);

    public static StringBuilder GetFormatTextForSb<T1, T2, T3>(string key, T1 arg1, T2 arg2, T3 arg3) =>
        Fill(key, "{0} {1} {2}", arg1, arg2, arg3);

    public static StringBuilder GetFormatTextForSb<T1, T2, T3, T4>(string key, T1 arg1, T2 arg2, T3 arg3, T4 arg4) =>
        Fill(key, "{0} {1} {2} {3}", arg1, arg2, arg3, arg4);

    /// <summary>The filled-in text as a copy of its own.</summary>
    public static string Format(string key, params ReadOnlySpan<object?> args) => Fill(key, "{0}", args).ToString();

    /// <summary>For texts that may or may not have a place for the argument.</summary>
    public static StringBuilder GetFormatTextForSbWithExist<T>(string key, T arg)
    {
        var text = GetLocalizingText(key);
        _sb.Clear();
        return text.Contains("{0}") ? _sb.AppendFormat(CultureInfo.InvariantCulture, text, arg) : _sb.Append(text);
    }

    private static StringBuilder Fill(string key, string missing, params ReadOnlySpan<object?> args) =>
        _sb.Clear().AppendFormat(CultureInfo.InvariantCulture, HasText(key) ? GetLocalizingText(key) : missing, args);
}
