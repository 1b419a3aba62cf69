using System.Reflection;

namespace LadleLane.Game;

/// <summary>Picks a language's column, where a table has one for each: it is called as the language is.</summary>
public static class LocalizeColumns
{
    /// <summary>The row's text in a language; English for one that the game does not speak.</summary>
    public static string In(this Localize row, string language) => (string)ColumnOf<Localize>(language).GetValue(row)!;

    /// <summary>The font and the material that a style of text has in a language.</summary>
    public static string[] In(this FontInfo row, string language) => (string[])ColumnOf<FontInfo>(language).GetValue(row)!;

    private static FieldInfo ColumnOf<TRow>(string language) =>
        ByLanguage<TRow>.columns.GetValueOrDefault(language) ?? ByLanguage<TRow>.columns["en"];

    private static class ByLanguage<TRow>
    {
        public static readonly Dictionary<string, FieldInfo> columns =
            new Columns(typeof(TRow)).All.Where(column => Languages.All.Contains(column.Name))
                .ToDictionary(column => column.Name, column => column.Field);
    }
}
