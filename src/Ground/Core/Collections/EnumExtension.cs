/*
 * Steps through enum values and finds texts for them. GetNext and GetPrev both go through Step,
 * which works on positions in the sorted values, not on the numbers themselves. GetString and
 * TryGetString read EnumValueAttribute by reflection on each call, while MyEnumUtil looks names up
 * in a dictionary that it builds once for each enum type.
 */
using System.Reflection;

namespace LadleLane.Game;

/// <summary>Texts that belong to an enum's member.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumValueAttribute(params string[] contents) : Attribute
{
    public readonly IReadOnlyList<string> contents = contents;
}

public enum BuildType
{
    [EnumValue("DEV_")] DEV,
    [EnumValue("")] LIVE,
}

/// <summary>Walks the members of an enum in the order of their values, negative ones last.</summary>
public static class EnumExtension
{
    public static TEnum[] GetEnumValues<TEnum>() where TEnum : struct, Enum => Enum.GetValues<TEnum>();

    /// <summary>
    /// Counts names, so two members with the same number count twice.
    /// </summary>
    public static int GetCount<TEnum>(this TEnum _) where TEnum : struct, Enum => Enum.GetNames<TEnum>().Length;

    public static TEnum GetNext<TEnum>(this TEnum value, bool gotoFirstWhenReachToMax) where TEnum : struct, Enum =>
        Step(value, 1, gotoFirstWhenReachToMax);

    public static TEnum GetPrev<TEnum>(this TEnum value, bool gotoLastWhenReachToFirst) where TEnum : struct, Enum =>
        Step(value, -1, gotoLastWhenReachToFirst);

    /// <summary>The member's own text at an index, or its name when it has none.</summary>
    public static string GetString<TEnum>(this TEnum value, int index) where TEnum : struct, Enum
    {
        value.TryGetString(index, out var desc);
        return desc;
    }

    public static bool TryGetString<TEnum>(this TEnum value, out string desc) where TEnum : struct, Enum =>
        value.TryGetString(0, out desc);

    public static bool TryGetString<TEnum>(this TEnum value, int index, out string desc) where TEnum : struct, Enum
    {
        // Members may share a number, so all fields with this value are looked at and the first
        // that bears the attribute supplies the texts.
        var texts = typeof(TEnum).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(member => member.GetValue(null)!.Equals(value))
            .Select(member => member.GetCustomAttribute<EnumValueAttribute>())
            .FirstOrDefault(found => found is not null);
        // The name stands in only when no attribute was found. With one, the index must lie within
        // its texts, or the array access throws.
        desc = texts?.contents[index] ?? value.ToString();
        return texts is not null;
    }

    private static TEnum Step<TEnum>(TEnum value, int step, bool around) where TEnum : struct, Enum
    {
        var values = Enum.GetValues<TEnum>();
        var index = Array.IndexOf(values, value);
        // A value that is no member gives default. An enum without members leaves here too, before
        // the modulo could divide by zero.
        if (index < 0) return default;
        index += step;
        // Adding the length first keeps the modulo from going negative: with three values, one
        // step back from index 0 gives (-1 + 3) % 3 = 2. Without going around, Clamp keeps it at
        // 0.
        return values[around ? (index + values.Length) % values.Length : Math.Clamp(index, 0, values.Length - 1)];
    }
}

/// <summary>The names of an enum's members, written once.</summary>
public static class MyEnumUtil<TEnum> where TEnum : struct, Enum
{
    /// <summary>
    /// Distinct is needed because ToDictionary throws on a repeated key, which members sharing a
    /// number would cause.
    /// </summary>
    private static readonly Dictionary<TEnum, string> _cache =
        Enum.GetValues<TEnum>().Distinct().ToDictionary(value => value, value => value.ToString());

    /// <summary>
    /// Values that are no single member, such as combined flags, are not in the dictionary and are
    /// formatted anew.
    /// </summary>
    public static string ToString(TEnum value) => _cache.GetValueOrDefault(value) ?? value.ToString();
}
