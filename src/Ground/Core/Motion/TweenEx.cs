/*
 * Runs a number from one value to another over a duration in seconds and shows it on the way. The
 * text versions all run as doubles through Roll, which cuts each value to the wanted type and then
 * formats it. The material version writes the value into a named number of the material.
 */
using System.Globalization;

namespace LadleLane.Game;

/// <summary>Counts a number up or down on a label or a material.</summary>
public static class TweenEx
{
    /// <summary>
    /// The cast drops the fraction, so 7.9 still shows as 7 when counting up.
    /// </summary>
    public static Tween TweenTextInt(Label label, int from, int to, float duration, Func<int, string>? converter = null) =>
        Roll(label, from, to, duration, value => (int)value, converter);

    /// <summary>
    /// The count runs as a double, which holds whole numbers exactly up to 2 to the power of 53.
    /// </summary>
    public static Tween TweenTextLong(Label label, long from, long to, float duration, Func<long, string>? converter = null) =>
        Roll(label, from, to, duration, value => (long)value, converter);

    public static Tween TweenTextFloat(Label label, float from, float to, float duration, Func<float, string>? converter = null) =>
        Roll(label, from, to, duration, value => (float)value, converter);

    public static Tween TweenTextDouble(Label label, double from, double to, float duration, Func<double, string>? converter = null) =>
        Roll(label, from, to, duration, value => value, converter);

    public static Tween TweenMatValue(Material material, string property, float from, float to, float duration)
    {
        // Set at once, so that the material has the starting value before the tween's first step.
        material.Numbers[property] = from;
        return Tween.Value(material, from, to, duration, value => material.Numbers[property] = value);
    }

    /// <summary>
    /// Without a converter, or when it returns null, the number is written in the invariant
    /// culture, alike on every device.
    /// </summary>
    private static Tween Roll<T>(Label label, double from, double to, float duration, Func<double, T> cut, Func<T, string>? converter)
        where T : INumber<T> =>
        label.Roll(from, to, duration, value => converter?.Invoke(cut(value)) ?? cut(value).ToString(null, CultureInfo.InvariantCulture));
}
