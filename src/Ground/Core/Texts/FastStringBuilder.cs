/*
 * Gathers text in one StringBuilder: each "+" goes through Append, which writes in place and
 * returns the struct, so a chain ends in the buffer it began with. Converting to string copies out
 * what is there by then.
 */
using System.Globalization;
using System.Text;

namespace LadleLane.Game;

/// <summary>Puts texts and numbers together with "+" without a new text for each step. Copies write into the same text.</summary>
public readonly struct FastStringBuilder(string? text)
{
    /// <summary>
    /// A default value skips this initialiser and has no buffer, so make builders with the
    /// constructor; a null text starts empty.
    /// </summary>
    private readonly StringBuilder sb = new(text);

    public static FastStringBuilder operator +(FastStringBuilder builder, string? value) => builder.Append(value);

    public static FastStringBuilder operator +(FastStringBuilder builder, char value) => builder.Append(value);

    public static FastStringBuilder operator +(FastStringBuilder builder, int value) => builder.Append(value);

    public static FastStringBuilder operator +(FastStringBuilder builder, float value) => builder.Append(value);

    public static FastStringBuilder operator +(FastStringBuilder builder, double value) => builder.Append(value);

    public static FastStringBuilder operator +(FastStringBuilder builder, bool value) => builder.Append(value);

    public static FastStringBuilder operator +(FastStringBuilder builder, object? value) => builder.Append(value);

    public static implicit operator string(FastStringBuilder builder) => builder.ToString();

    public FastStringBuilder Append<T>(T value)
    {
        // The invariant culture writes 1.5 with a point on every device; null adds nothing.
        sb.Append(CultureInfo.InvariantCulture, $"{value}");
        return this;
    }

    public override string ToString() => sb.ToString();

    public override bool Equals(object? other) => other is string or FastStringBuilder && other.ToString() == ToString();

    /// <summary>
    /// Follows the present text, so appending to a builder that serves as a dictionary key would
    /// lose its entry.
    /// </summary>
    public override int GetHashCode() => ToString().GetHashCode();
}
