using System.Text.RegularExpressions;
using SkiaSharp;

namespace LadleLane.Game;

/// <summary>The one road from an id to the words that the player reads.</summary>
public static partial class TextUtil
{
    /// <summary>An id without a text shows as itself: better a strange word than an empty screen.</summary>
    public static string GetLocalizingText(string? id)
    {
        var language = AccountUtil.Language;
        if (string.IsNullOrEmpty(id)) return "";
        if (HasText(id)) return TableDataManager.dicLocalizeInfo[id].In(language) ?? "";
        if (TableDataManager.dicLocalizeInfo is not null && LikeAnId().IsMatch(id)) Log.Once(LogLevel.Warning, $"There is no text '{id}'");
        return id;
    }

    public static string MkString(IEnumerable<string> texts, string separator) => string.Join(separator, texts);

    public static string MkString(IEnumerable<string> texts, string start, string separator, string end) =>
        start + string.Join(separator, texts) + end;

    /// <param name="color">Hex digits, without the "#".</param>
    public static string WrapColor(string text, string color) => $"<color=#{color}>{text}</color>";

    public static string WrapColor(string text, SKColor color) =>
        WrapColor(text, $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}{color.Alpha:X2}");

    public static bool IsMatchKrEnNumber(string text) => KoreanEnglishNumber().IsMatch(text);

    public static bool IsContainsKor(string text) => Korean().IsMatch(text);

    /// <summary>The label shows the text now and follows every change of the language.</summary>
    public static void SetAutoLocalizing(Label label, string id)
    {
        var texts = label.AddOrGetComponent<LocalizeAuto>();
        texts.key = id;
        texts.SetText();
    }

    public static bool HasText(string id) => TableDataManager.dicLocalizeInfo?.ContainsKey(id) == true;

    /// <summary>Finished sentences come this way too, but none of them has an underscore in place of its spaces.</summary>
    [GeneratedRegex(@"^[A-Za-z][A-Za-z0-9.]*_[A-Za-z0-9._]+$")]
    private static partial Regex LikeAnId();

    [GeneratedRegex("^[ㄱ-ㅎㅏ-ㅣ가-힣|a-z|A-Z|0-9|]+$")]
    private static partial Regex KoreanEnglishNumber();

    [GeneratedRegex("[ㄱ-ㅎㅏ-ㅣ가-힣]")]
    private static partial Regex Korean();
}
