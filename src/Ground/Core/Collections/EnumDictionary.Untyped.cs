using System.Collections;

namespace LadleLane.Game;

/// <summary>For code that knows neither type. A key of another type fails before the map is touched; a missing one reads as null.</summary>
public sealed partial class EnumDictionary<TKey, TValue> : IDictionary
{
    bool IDictionary.IsFixedSize => false;

    bool ICollection.IsSynchronized => false;

    object ICollection.SyncRoot => Untyped.SyncRoot;

    ICollection IDictionary.Keys => Keys;

    ICollection IDictionary.Values => Values;

    private IDictionary Untyped => Raw;

    object? IDictionary.this[object key]
    {
        get => Untyped[ToInternalKey((TKey)key)];
        set => Untyped[ToInternalKey((TKey)key)] = value;
    }

    void IDictionary.Add(object key, object? value) => Untyped.Add(ToInternalKey((TKey)key), value);

    bool IDictionary.Contains(object key) => ContainsKey((TKey)key);

    void IDictionary.Remove(object key) => Remove((TKey)key);

    void ICollection.CopyTo(Array array, int index) => this.ToArray().CopyTo(array, index);

    IDictionaryEnumerator IDictionary.GetEnumerator() => GetEnumerator();
}
