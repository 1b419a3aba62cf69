using System.Text.RegularExpressions;

namespace LadleLane.Tests;

/// <summary>Every text is there in every language, with the same places for figures and letters that can be written.</summary>
internal static partial class TextCheck
{
    public static void Run(Faults faults)
    {
        foreach (var (id, row) in TableDataManager.dicLocalizeInfo)
            foreach (var language in Languages.All)
                if (Fault(row.In(language), row.En) is { } fault) faults.Add(nameof(Localize), id, language, fault);
        faults.Of(TableDataManager.dicLocalizeInfo).Has(FixedNames.Texts)
            .Each("en", row => !row.LocalizeId.StartsWith("NOT_UI_")
                || Languages.All.All(language => row.In(language).StartsWith("https://")), "must be an https address")
            .Each("fr", row => !OddFrench().IsMatch(row.Fr), "French has a U+202F before ! ? ; and a U+00A0 before : % and within « »")
            .Each("ja", row => !OddJapanese().IsMatch(row.Ja), "Japanese has a blank after ！ and ？ within a text");
        foreach (var look in TableDataManager.dicShapeInfo.Values)
            if (!string.IsNullOrEmpty(look.AbilityId)) faults.Of(TableDataManager.dicLocalizeInfo).Has(look.AbilityId + "_text");
    }

    private static string? Fault(string? text, string? english) =>
        string.IsNullOrWhiteSpace(text) ? "has no text"
        : !Places(text).SequenceEqual(Places(english ?? "")) ? "has other places in { } than the English text"
        : Place().Replace(text, "").AsSpan().ContainsAny('{', '}') ? "has a stray { or }, so it can't be filled in"
        : LongThai().IsMatch(text) ? "Thai wraps only at U+200B, so put one between the words"
        : Fonts.Missing(text) is { Length: > 0 } letters ? $"no font can write {letters}"
        : null;

    private static IEnumerable<string> Places(string text) => Place().Matches(text).Select(place => place.Value).Distinct().Order();

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Place();

    [GeneratedRegex(@"\p{IsThai}{25}")]
    private static partial Regex LongThai();

    /// <summary>After a plain blank the sign could begin the next line.</summary>
    [GeneratedRegex(@"(?<![\u202F!?])[!?;]|[^\u00A0]»|«[^\u00A0]| [:%]")]
    private static partial Regex OddFrench();

    [GeneratedRegex(@"[！？][^\s！？」』）]")]
    private static partial Regex OddJapanese();
}
