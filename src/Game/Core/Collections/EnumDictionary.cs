using System.Collections;

namespace LadleLane.Game;

/// <summary>A map from enum values that hashes and compares plain numbers.</summary>
public sealed class EnumDictionary<TKey, TValue> : IEnumerable<KeyValuePair<TKey, TValue>> where TKey : unmanaged, Enum
{
    public readonly Dictionary<int, TValue> Raw = [];

    public int Count => Raw.Count;

    /// <summary>Live: shows what is added later, too.</summary>
    public KeyCollection Keys => new(Raw.Keys);

    public Dictionary<int, TValue>.ValueCollection Values => Raw.Values;

    public TValue this[TKey key]
    {
        get => Raw[BitConvert.Enum32ToInt(key)];
        set => Raw[BitConvert.Enum32ToInt(key)] = value;
    }

    public void Add(TKey key, TValue value) => Raw.Add(BitConvert.Enum32ToInt(key), value);

    public bool TryGetValue(TKey key, out TValue? value) => Raw.TryGetValue(BitConvert.Enum32ToInt(key), out value);

    public bool ContainsKey(TKey key) => Raw.ContainsKey(BitConvert.Enum32ToInt(key));

    public bool ContainsValue(TValue value) => Raw.ContainsValue(value);

    public bool Remove(TKey key) => Raw.Remove(BitConvert.Enum32ToInt(key));

    public void Clear() => Raw.Clear();

    public IEnumerator<KeyValuePair<TKey, TValue>> GetEnumerator()
    {
        foreach (var (key, value) in Raw) yield return new(BitConvert.IntToEnum32<TKey>(key), value);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public sealed class KeyCollection(Dictionary<int, TValue>.KeyCollection keyCollection) : IReadOnlyCollection<TKey>
    {
        public int Count => keyCollection.Count;

        public bool Contains(TKey key) => keyCollection.Contains(BitConvert.Enum32ToInt(key));

        public IEnumerator<TKey> GetEnumerator() => keyCollection.Select(BitConvert.IntToEnum32<TKey>).GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
    }
}
