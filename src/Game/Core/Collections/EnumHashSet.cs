using System.Collections;

namespace LadleLane.Game;

/// <summary>A set of enum values that hashes and compares plain numbers. Other sets and any sequence will do as the other side.</summary>
public sealed class EnumHashSet<T> : IEnumerable<T> where T : unmanaged, Enum
{
    public readonly HashSet<int> Raw = [];

    public EnumHashSet()
    {
    }

    public EnumHashSet(IEnumerable<T> values) => UnionWith(values);

    public int Count => Raw.Count;

    public bool Add(T value) => Raw.Add(BitConvert.Enum32ToInt(value));

    public bool Contains(T value) => Raw.Contains(BitConvert.Enum32ToInt(value));

    public bool Remove(T value) => Raw.Remove(BitConvert.Enum32ToInt(value));

    public void Clear() => Raw.Clear();

    public int RemoveWhere(Predicate<T> match) => Raw.RemoveWhere(number => match(BitConvert.IntToEnum32<T>(number)));

    public void TrimExcess() => Raw.TrimExcess();

    public void UnionWith(IEnumerable<T> other) => Raw.UnionWith(Numbers(other));

    public void IntersectWith(IEnumerable<T> other) => Raw.IntersectWith(Numbers(other));

    public void ExceptWith(IEnumerable<T> other) => Raw.ExceptWith(Numbers(other));

    public void SymmetricExceptWith(IEnumerable<T> other) => Raw.SymmetricExceptWith(Numbers(other));

    public bool Overlaps(IEnumerable<T> other) => Raw.Overlaps(Numbers(other));

    public bool SetEquals(IEnumerable<T> other) => Raw.SetEquals(Numbers(other));

    public bool IsSubsetOf(IEnumerable<T> other) => Raw.IsSubsetOf(Numbers(other));

    public bool IsProperSubsetOf(IEnumerable<T> other) => Raw.IsProperSubsetOf(Numbers(other));

    public bool IsSupersetOf(IEnumerable<T> other) => Raw.IsSupersetOf(Numbers(other));

    public bool IsProperSupersetOf(IEnumerable<T> other) => Raw.IsProperSupersetOf(Numbers(other));

    public IEnumerator<T> GetEnumerator() => Raw.Select(BitConvert.IntToEnum32<T>).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private static IEnumerable<int> Numbers(IEnumerable<T> other) =>
        other is EnumHashSet<T> set ? set.Raw : other.Select(BitConvert.Enum32ToInt);
}
