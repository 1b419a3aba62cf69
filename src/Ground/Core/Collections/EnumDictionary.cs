/*
 * Stores entries for enum keys in a Dictionary<int, TValue>, so that the enum itself is neither
 * hashed nor compared. Keys pass through ToInternalKey on the way in and ToExternalKey on the way
 * out; whole pairs take the same path through ToInternalPair and ToExternalPair. The entries live
 * in Raw, so a change made there directly shows at once in Count, Keys, Values and lookups here.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace LadleLane.Game;

/// <summary>A map from enum values that hashes and compares plain numbers.</summary>
public sealed partial class EnumDictionary<TKey, TValue> : IDictionary<TKey, TValue> where TKey : unmanaged, Enum
{
    public readonly Dictionary<int, TValue> Raw = [];

    public int Count => Raw.Count;

    public bool IsReadOnly => false;

    /// <summary>Two members with the same number are one key.</summary>
    public IEqualityComparer<TKey> Comparer => EqualityComparer<TKey>.Default;

    /// <summary>Live, like <see cref="Values"/>: shows what is added later, too.</summary>
    public KeyCollection Keys => new(Raw.Keys);

    public Dictionary<int, TValue>.ValueCollection Values => Raw.Values;

    ICollection<TKey> IDictionary<TKey, TValue>.Keys => Keys;

    ICollection<TValue> IDictionary<TKey, TValue>.Values => Values;

    /// <summary>
    /// Dictionary implements Add, Contains and Remove for whole pairs explicitly, so they need this
    /// interface view of it.
    /// </summary>
    private ICollection<KeyValuePair<int, TValue>> Pairs => Raw;

    public TValue this[TKey key]
    {
        // Throws KeyNotFoundException for an absent key, where TryGetValue returns false.
        get => Raw[ToInternalKey(key)];
        set => Raw[ToInternalKey(key)] = value;
    }

    /// <summary>
    /// Throws ArgumentException when the number is already taken; the indexer's setter overwrites
    /// instead.
    /// </summary>
    public void Add(TKey key, TValue value) => Raw.Add(ToInternalKey(key), value);

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TValue value) => Raw.TryGetValue(ToInternalKey(key), out value);

    public bool ContainsKey(TKey key) => Raw.ContainsKey(ToInternalKey(key));

    public bool ContainsValue(TValue value) => Raw.ContainsValue(value);

    public bool Remove(TKey key) => Raw.Remove(ToInternalKey(key));

    public void Clear() => Raw.Clear();

    public void Add(KeyValuePair<TKey, TValue> pair) => Pairs.Add(ToInternalPair(pair));

    /// <summary>The value must be the same too.</summary>
    public bool Contains(KeyValuePair<TKey, TValue> pair) => Pairs.Contains(ToInternalPair(pair));

    /// <summary>
    /// Removes the entry only when its value equals the pair's, too; otherwise nothing changes and
    /// the result is false.
    /// </summary>
    public bool Remove(KeyValuePair<TKey, TValue> pair) => Pairs.Remove(ToInternalPair(pair));

    /// <summary>
    /// The converted pairs are gathered in a list, whose CopyTo throws ArgumentException when the
    /// array has too little room from the index on.
    /// </summary>
    public void CopyTo(KeyValuePair<TKey, TValue>[] array, int index) => Raw.Select(ToExternalPair).ToList().CopyTo(array, index);

    public Enumerator GetEnumerator() => new(Raw);

    IEnumerator<KeyValuePair<TKey, TValue>> IEnumerable<KeyValuePair<TKey, TValue>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static int ToInternalKey(TKey key) => BitConvert.Enum32ToInt(key);

    private static TKey ToExternalKey(int number) => BitConvert.IntToEnum32<TKey>(number);

    private static KeyValuePair<int, TValue> ToInternalPair(KeyValuePair<TKey, TValue> pair) => new(ToInternalKey(pair.Key), pair.Value);

    private static KeyValuePair<TKey, TValue> ToExternalPair(KeyValuePair<int, TValue> pair) => new(ToExternalKey(pair.Key), pair.Value);
}
