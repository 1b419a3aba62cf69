/*
 * Keeps a set of enum values as their numbers in a HashSet<int>. Single values are converted by
 * ToInternalKey, and the other side of each set operation by Numbers, after which Raw does the
 * work. Walks and copies turn the numbers back with ToExternalKey. Whatever is changed in Raw
 * directly is changed in this set.
 */
using System.Collections;

namespace LadleLane.Game;

/// <summary>A set of enum values that hashes and compares plain numbers. Other sets and any sequence will do as the other side.</summary>
public sealed class EnumHashSet<T> : ISet<T> where T : unmanaged, Enum
{
    public readonly HashSet<int> Raw = [];

    public EnumHashSet()
    {
    }

    public EnumHashSet(IEnumerable<T> values) => UnionWith(values);

    public int Count => Raw.Count;

    public bool IsReadOnly => false;

    /// <summary>Two members with the same number are one element.</summary>
    public IEqualityComparer<T> Comparer => EqualityComparer<T>.Default;

    /// <summary>
    /// False when the number is already there, and the set stays as it was.
    /// </summary>
    public bool Add(T value) => Raw.Add(ToInternalKey(value));

    public bool Contains(T value) => Raw.Contains(ToInternalKey(value));

    public bool Remove(T value) => Raw.Remove(ToInternalKey(value));

    public void Clear() => Raw.Clear();

    /// <summary>
    /// Returns how many were removed. The predicate sees the enum value, not its number.
    /// </summary>
    public int RemoveWhere(Predicate<T> match) => Raw.RemoveWhere(number => match(ToExternalKey(number)));

    public void TrimExcess() => Raw.TrimExcess();

    public void UnionWith(IEnumerable<T> other) => Raw.UnionWith(Numbers(other));

    public void IntersectWith(IEnumerable<T> other) => Raw.IntersectWith(Numbers(other));

    public void ExceptWith(IEnumerable<T> other) => Raw.ExceptWith(Numbers(other));

    /// <summary>
    /// Repeats on the other side count once: {1} with [2, 2] becomes {1, 2}.
    /// </summary>
    public void SymmetricExceptWith(IEnumerable<T> other) => Raw.SymmetricExceptWith(Numbers(other));

    public bool Overlaps(IEnumerable<T> other) => Raw.Overlaps(Numbers(other));

    public bool SetEquals(IEnumerable<T> other) => Raw.SetEquals(Numbers(other));

    public bool IsSubsetOf(IEnumerable<T> other) => Raw.IsSubsetOf(Numbers(other));

    public bool IsProperSubsetOf(IEnumerable<T> other) => Raw.IsProperSubsetOf(Numbers(other));

    public bool IsSupersetOf(IEnumerable<T> other) => Raw.IsSupersetOf(Numbers(other));

    public bool IsProperSupersetOf(IEnumerable<T> other) => Raw.IsProperSupersetOf(Numbers(other));

    public void CopyTo(T[] array, int index = 0) => CopyTo(array, index, Count);

    /// <summary>At most so many.</summary>
    public void CopyTo(T[] array, int index, int count) => Raw.Take(count).Select(ToExternalKey).ToArray().CopyTo(array, index);

    public Enumerator GetEnumerator() => new(Raw);

    /// <summary>
    /// Explicit because the interface wants no result, while the public Add tells whether the value
    /// was new.
    /// </summary>
    void ICollection<T>.Add(T value) => Add(value);

    /// <summary>
    /// Boxes the struct enumerator; a foreach over the set's own type uses the public GetEnumerator
    /// and avoids that.
    /// </summary>
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// Another EnumHashSet hands over its Raw, so HashSet&lt;int&gt; can use its quicker paths for
    /// sets and recognise when both sides are the same object. Other sequences are converted one by
    /// one while Raw walks them. Null throws ArgumentNullException from Select.
    /// </summary>
    private static IEnumerable<int> Numbers(IEnumerable<T> other) =>
        other is EnumHashSet<T> set ? set.Raw : other.Select(ToInternalKey);

    private static int ToInternalKey(T value) => BitConvert.Enum32ToInt(value);

    private static T ToExternalKey(int number) => BitConvert.IntToEnum32<T>(number);

    /// <summary>A value, so that a walk makes no garbage.</summary>
    public struct Enumerator(HashSet<int> raw) : IEnumerator<T>
    {
        /// <summary>
        /// Must not be readonly: this is a mutable struct, and MoveNext would then advance a copy
        /// and never get on.
        /// </summary>
        private HashSet<int>.Enumerator enumerator = raw.GetEnumerator();

        public T Current => ToExternalKey(enumerator.Current);

        object IEnumerator.Current => Current;

        public bool MoveNext() => enumerator.MoveNext();

        /// <summary>
        /// Takes a new enumerator from the set, so the walk starts over with what the set holds
        /// now.
        /// </summary>
        public void Reset() => enumerator = raw.GetEnumerator();

        public void Dispose() => enumerator.Dispose();
    }
}
