namespace LadleLane.Game;

/// <summary>Picks a language's column, where a table has one for each.</summary>
public static class LocalizeColumns
{
    /// <summary>The row's text in a language; English for one that the game does not speak.</summary>
    public static string In(this Localize row, string language) => language switch
    {
        "ko" => row.Ko,
        "vi" => row.Vi,
        "ja" => row.Ja,
        "zh-TW" => row.ZhTw,
        "zh-CN" => row.ZhCn,
        "id" => row.Id,
        "es" => row.Es,
        "pt" => row.Pt,
        "de" => row.De,
        "fr" => row.Fr,
        "th" => row.Th,
        "tr" => row.Tr,
        "it" => row.It,
        "ms-MY" => row.MsMy,
        "nl" => row.Nl,
        "hi" => row.Hi,
        _ => row.En,
    };

    /// <summary>The font and the material that a style of text has in a language.</summary>
    public static string[] In(this FontInfo row, string language) => language switch
    {
        "ko" => row.Ko,
        "vi" => row.Vi,
        "ja" => row.Ja,
        "zh-TW" => row.ZhTw,
        "zh-CN" => row.ZhCn,
        "id" => row.Id,
        "es" => row.Es,
        "pt" => row.Pt,
        "de" => row.De,
        "fr" => row.Fr,
        "th" => row.Th,
        "tr" => row.Tr,
        "it" => row.It,
        "ms-MY" => row.MsMy,
        "nl" => row.Nl,
        "hi" => row.Hi,
        _ => row.En,
    };
}
