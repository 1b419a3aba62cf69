using System.Collections;

namespace LadleLane.Game;

/// <summary>The enumerators are values, so that a walk makes no garbage.</summary>
public sealed partial class EnumDictionary<TKey, TValue>
{
    public struct Enumerator(Dictionary<int, TValue> raw) : IEnumerator<KeyValuePair<TKey, TValue>>, IDictionaryEnumerator
    {
        private Dictionary<int, TValue>.Enumerator enumerator = raw.GetEnumerator();

        public KeyValuePair<TKey, TValue> Current => ToExternalPair(enumerator.Current);

        object IEnumerator.Current => Current;

        DictionaryEntry IDictionaryEnumerator.Entry => new(Current.Key, Current.Value);

        object IDictionaryEnumerator.Key => Current.Key;

        object? IDictionaryEnumerator.Value => Current.Value;

        public bool MoveNext() => enumerator.MoveNext();

        public void Reset() => enumerator = raw.GetEnumerator();

        public void Dispose() => enumerator.Dispose();
    }

    /// <summary>Can only be read: a change fails as it does for the keys of any map.</summary>
    public sealed class KeyCollection(Dictionary<int, TValue>.KeyCollection keyCollection) : ICollection<TKey>, ICollection
    {
        public int Count => keyCollection.Count;

        public bool IsReadOnly => true;

        bool ICollection.IsSynchronized => false;

        object ICollection.SyncRoot => ((ICollection)keyCollection).SyncRoot;

        private ICollection<int> Numbers => keyCollection;

        public bool Contains(TKey key) => keyCollection.Contains(ToInternalKey(key));

        public void CopyTo(TKey[] array, int index) => ((ICollection)this).CopyTo(array, index);

        public Enumerator GetEnumerator() => new(keyCollection);

        void ICollection.CopyTo(Array array, int index) => keyCollection.Select(ToExternalKey).ToArray().CopyTo(array, index);

        void ICollection<TKey>.Add(TKey key) => Numbers.Add(ToInternalKey(key));

        bool ICollection<TKey>.Remove(TKey key) => Numbers.Remove(ToInternalKey(key));

        void ICollection<TKey>.Clear() => Numbers.Clear();

        IEnumerator<TKey> IEnumerable<TKey>.GetEnumerator() => GetEnumerator();

        IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

        public struct Enumerator(Dictionary<int, TValue>.KeyCollection keys) : IEnumerator<TKey>
        {
            private Dictionary<int, TValue>.KeyCollection.Enumerator enumerator = keys.GetEnumerator();

            public TKey Current => ToExternalKey(enumerator.Current);

            object IEnumerator.Current => Current;

            public bool MoveNext() => enumerator.MoveNext();

            public void Reset() => enumerator = keys.GetEnumerator();

            public void Dispose() => enumerator.Dispose();
        }
    }
}
