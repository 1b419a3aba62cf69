namespace LadleLane.Game;

/// <summary>Extension methods for dictionaries. Despite its name, it is not an exception.</summary>
public static class DictionaryException
{
    public static TValue? GetOrDefault<TKey, TValue>(this Dictionary<TKey, TValue> map, TKey key) where TKey : notnull =>
        map.GetValueOrDefault(key);

    /// <summary>False, and nothing changed, when the old key is missing or the new one is taken.</summary>
    public static bool ReplaceKey<TKey, TValue>(this Dictionary<TKey, TValue> map, TKey targetKey, TKey newKey) where TKey : notnull
    {
        if (!map.TryGetValue(targetKey, out var value)) return false;
        if (targetKey.Equals(newKey)) return true;
        return map.TryAdd(newKey, value) && map.Remove(targetKey);
    }

    /// <summary>True when there was a value to replace.</summary>
    public static bool ReplaceValue<TKey, TValue>(
        this Dictionary<TKey, TValue> map, TKey targetKey, TValue replaceValue, bool addIfKeyNotExist) where TKey : notnull
    {
        var exists = map.ContainsKey(targetKey);
        if (exists || addIfKeyNotExist) map[targetKey] = replaceValue;
        return exists;
    }
}
