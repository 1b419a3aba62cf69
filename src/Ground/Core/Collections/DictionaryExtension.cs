using System.Runtime.InteropServices;

namespace LadleLane.Game;

public static class DictionaryExtension
{
    public static bool TryAddExInt<T>(this Dictionary<T, int> map, T key, int number) where T : notnull => AddUp(map, key, number);

    public static bool TryAddExLong<T>(this Dictionary<T, long> map, T key, long number) where T : notnull => AddUp(map, key, number);

    /// <summary>How every source of an ability adds its share.</summary>
    public static bool TryAddExFloat<T>(this Dictionary<T, float> map, T key, float number) where T : notnull => AddUp(map, key, number);

    public static bool TryAddExDouble<T>(this Dictionary<T, double> map, T key, double number) where T : notnull => AddUp(map, key, number);

    /// <summary>True when the key is new; otherwise the number is added to what stands there.</summary>
    private static bool AddUp<TKey, TNumber>(Dictionary<TKey, TNumber> map, TKey key, TNumber number)
        where TKey : notnull where TNumber : struct, INumber<TNumber>
    {
        ref var sum = ref CollectionsMarshal.GetValueRefOrAddDefault(map, key, out var exists);
        sum += number;
        return !exists;
    }
}
