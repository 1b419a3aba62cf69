/*
 * Writes numbers for labels without regard to the device's culture. The ToCurrencyString overloads
 * all cast to double and meet in SelfCurrencyString, which takes a new unit for every three powers
 * of ten. ToComma writes prices out, and GetProgressText joins two short forms.
 */
using System.Globalization;

namespace LadleLane.Game;

public enum Parenthesis { Show, Hide }

public static partial class TextUtil
{
    /// <summary>"" for ones, "a" for thousands, "b" for millions, up to "cx" for the largest number there is.</summary>
    private static readonly string[] CurrencyUnits =
        ["", .. from first in new[] { "", "a", "b", "c" } from last in "abcdefghijklmnopqrstuvwxyz" select first + last];

    public static string ToCurrencyString(int number) => SelfCurrencyString((double)number);

    public static string ToCurrencyString(long number) => SelfCurrencyString((double)number);

    public static string ToCurrencyString(float number) => SelfCurrencyString((double)number);

    public static string ToCurrencyString(decimal number) => SelfCurrencyString((double)number);

    public static string ToCurrencyString(double number) => SelfCurrencyString(number);

    /// <summary>1234 reads "1.23a". Rounding never moves a number on to the next unit: 999,999.9 reads "1000a".</summary>
    private static string SelfCurrencyString(double number)
    {
        if (double.IsInfinity(number)) return "Infinity";
        // Below 1 the exponent is written "E-", so the split on "E+" would find no second part.
        if (double.IsNaN(number) || Math.Abs(number) < 1) return "0";
        var parts = number.ToString("E6", CultureInfo.InvariantCulture).Split("E+");
        var exponent = int.Parse(parts[1], CultureInfo.InvariantCulture);
        // Under a thousand the fraction is cut, not rounded: 999.7 reads "999".
        if (exponent < 3) return ((int)number).ToString(CultureInfo.InvariantCulture);
        // 12,345,678 splits into 1.234568 and 7; 7 % 3 = 1 makes that 12.34568, and 7 / 3 = 2
        // picks "b": "12.35b".
        var shown = double.Parse(parts[0], CultureInfo.InvariantCulture) * Math.Pow(10, exponent % 3);
        // Only a full ".00" goes: 2000 reads "2a", but 1500 reads "1.50a".
        return shown.ToString("F2", CultureInfo.InvariantCulture).Replace(".00", "") + CurrencyUnits[exponent / 3];
    }

    public static string ToComma(int price) => ToComma((decimal)price);

    /// <summary>
    /// From 1000 on the price is rounded to a whole number; below that the empty format keeps its
    /// decimals.
    /// </summary>
    public static string ToComma(decimal price) =>
        price.ToString(price >= 1000 ? "#,##0" : "", CultureInfo.InvariantCulture);

    /// <param name="part">1 is all of it.</param>
    public static string GetPercentText(float part) => ((int)MathF.Floor(part * 100)).ToLookUpString() + "%";

    public static string GetProgressText(int current, int max, Parenthesis parenthesis = Parenthesis.Show)
    {
        var progress = $"{ToCurrencyString(current)}/{ToCurrencyString(max)}";
        return parenthesis == Parenthesis.Show ? $"({progress})" : progress;
    }
}
