using System.Globalization;

namespace LadleLane.Game;

/// <summary>Numbers become texts again and again, on labels and as keys of rows: each is written once.</summary>
public static class IntExtension
{
    private static readonly Dictionary<int, string> texts = [];
    private static readonly Dictionary<(int, string), string> formatted = [];

    public static string ToLookUpString(this int number)
    {
        if (!texts.TryGetValue(number, out var text))
            texts[number] = text = number.ToString(CultureInfo.InvariantCulture);
        return text;
    }

    public static string ToLookUpFormatString(this int number, string format)
    {
        if (!formatted.TryGetValue((number, format), out var text))
            formatted[(number, format)] = text = number.ToString(format, CultureInfo.InvariantCulture);
        return text;
    }
}
