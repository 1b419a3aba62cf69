/*
 * Merges, reorders, fills, cleans and splits lists, queues and dictionaries. MergeEx, MoveFirstEx
 * and the split methods build new collections and leave their input alone, whereas AddRangeEx,
 * AddEx, AddIntEx, TryAddEx and RemoveMissingReferenceEx change the one they are called on. AddEx
 * and RemoveMissingReferenceEx return that same object for chaining, not a copy.
 */
namespace LadleLane.Game;

public static partial class SeqExtension
{
    public static List<T> MergeEx<T>(this List<T> self, params List<T>[] lists) => [.. self, .. lists.SelectMany(list => list)];

    public static T[] MergeEx<T>(this T[] source, T[] arr) => [.. source, .. arr];

    public static void AddRangeEx<T>(this Queue<T>? to, List<T>? from)
    {
        // With either side missing there is nothing to do, and the queue stays as it is.
        if (to is null || from is null) return;
        foreach (var item in from) to.Enqueue(item);
    }

    /// <summary>
    /// A copy in which those that fit stand first, the last of them at the very front. Of several equal ones only the first moves.
    /// </summary>
    public static List<T> MoveFirstEx<T>(this List<T> self, Func<T, bool> predicate)
    {
        // The moves happen in a copy because Where reads self lazily during the loop, and changing
        // self would break that walk.
        List<T> moved = [.. self];
        foreach (var item in self.Where(predicate))
        {
            // Remove takes out the first equal element. Moving the even ones of [1, 2, 3, 4] gives
            // [2, 1, 3, 4], then [4, 2, 1, 3]. A second equal item finds the copy already moved,
            // so the later one keeps its place.
            moved.Remove(item);
            moved.Insert(0, item);
        }
        return moved;
    }

    /// <summary>The first pair for a key stays.</summary>
    public static Dictionary<TKey, TValue> AddEx<TKey, TValue, TSource>(
        this Dictionary<TKey, TValue> self, List<TSource> from, Func<TSource, KeyValuePair<TKey, TValue>> pairOf) where TKey : notnull
    {
        foreach (var item in from)
        {
            var (key, value) = pairOf(item);
            self.TryAdd(key, value);
        }
        return self;
    }

    /// <summary>
    /// Returns the new total. An absent key counts from 0: adding 2 gives 2, and adding 3 after
    /// that gives 5.
    /// </summary>
    public static int AddIntEx<TKey>(this Dictionary<TKey, int> self, TKey key, int value) where TKey : notnull =>
        self[key] = self.GetValueOrDefault(key) + value;

    public static bool TryAddEx<T>(this List<T> self, T item)
    {
        // Searches the whole list by default equality, so the cost grows with its length.
        if (self.Contains(item)) return false;
        self.Add(item);
        return true;
    }

    /// <summary>Removes the elements that are gone, and those whose check fails on something that is gone.</summary>
    public static List<T> RemoveMissingReferenceEx<T>(this List<T> self, Func<T, object?>? checker)
    {
        // Without a checker nothing is removed, not even null elements.
        if (checker is not null) self.RemoveAll(item => IsMissing(item, checker));
        return self;
    }

    public static void SplitTwoListEx<T>(this IEnumerable<T> self, Func<T, bool>? predicate, out List<T> fitting, out List<T> others)
    {
        (fitting, others) = ([], []);
        // A null predicate yields null, which is not true, so everything lands in others. Both
        // lists keep the order of the input.
        foreach (var item in self) (predicate?.Invoke(item) == true ? fitting : others).Add(item);
    }

    public static (List<T> Fitting, List<T> Others) SplitTwoListEx<T>(this List<T> self, Func<T, bool> predicate)
    {
        self.SplitTwoListEx(predicate, out var fitting, out var others);
        return (fitting, others);
    }

    public static Dictionary<TKey, List<T>> SplitEx<T, TKey>(this List<T> self, Func<T, TKey> keyOf) where TKey : notnull =>
        self.GroupBy(keyOf).ToDictionary(group => group.Key, group => group.ToList());

    private static bool IsMissing<T>(T item, Func<T, object?> checker)
    {
        // Tested before the checker runs, so the checker is never handed a missing element.
        if (item is null or SceneObject { IsDestroyed: true } or Behaviour { Object.IsDestroyed: true }) return true;
        try
        {
            // Only whether this throws matters; its result is ignored. Exceptions other than
            // NullReferenceException reach the caller.
            checker(item);
            return false;
        }
        catch (NullReferenceException)
        {
            return true;
        }
    }
}
