namespace LadleLane.Game;

/// <summary>Operations on sequences whose edges callers rely on: mind that <see cref="FindEx"/> gives the last match.</summary>
public static partial class SeqExtension
{
    /// <summary>Adds up to and including an index; a negative one means all. Beyond 32 bits it wraps round.</summary>
    public static int SumToEx(this IEnumerable<int> self, int indexTo) => self.UpTo(indexTo).Aggregate(0, (sum, number) => sum + number);

    public static float SumToEx(this IEnumerable<float> self, int indexTo)
    {
        var sum = 0f;
        foreach (var number in self.UpTo(indexTo)) sum += number;
        return sum;
    }

    /// <summary>False for null too: only a list that exists can be empty.</summary>
    public static bool IsEmptyEx<T>(this IEnumerable<T>? self) => self is not null && !self.Any();

    public static bool AnyEx<T>(this IEnumerable<T> self) => self.Any();

    public static int CountEx<T>(this IEnumerable<T> self) => self.Count();

    public static bool ContainsEx<T>(this IEnumerable<T> self, Func<T, bool> predicate) => self.Any(predicate);

    public static bool ContainsEx<T>(this T[] self, T value) => Array.IndexOf(self, value) >= 0;

    /// <summary>The last one that fits.</summary>
    public static T? FindEx<T>(this IEnumerable<T> self, Func<T, bool> predicate)
    {
        var found = default(T);
        foreach (var item in self)
            if (predicate(item)) found = item;
        return found;
    }

    public static List<T> FindAllEx<T>(this IEnumerable<T> self, Func<T, bool> predicate) => [.. self.Where(predicate)];

    /// <summary>Where the first one that fits stands, or -1.</summary>
    public static int IndexOfEx<T>(this IEnumerable<T> self, Func<T, bool> predicate)
    {
        var index = 0;
        foreach (var item in self)
        {
            if (predicate(item)) return index;
            index++;
        }
        return -1;
    }

    /// <summary>None when there was nothing to skip.</summary>
    public static List<T>? SkipEx<T>(this IEnumerable<T> self, int skipCount) => self.Any() ? [.. self.Skip(skipCount)] : null;

    public static IEnumerable<T>? ForeachEx<T>(this IEnumerable<T>? self, Action<T>? action)
    {
        if (self is null || action is null) return self;
        foreach (var item in self) action(item);
        return self;
    }

    public static IEnumerable<T> ForeachEx<T>(this IEnumerable<T> self, Action<int, T>? action)
    {
        if (action is null) return self;
        var index = 0;
        foreach (var item in self) action(index++, item);
        return self;
    }

    public static List<TKey> KeyToListEx<TKey, TValue>(this IEnumerable<KeyValuePair<TKey, TValue>> self) =>
        [.. self.Select(pair => pair.Key)];

    public static List<TValue> ValueToListEx<TKey, TValue>(this IEnumerable<KeyValuePair<TKey, TValue>> self) =>
        [.. self.Select(pair => pair.Value)];

    /// <summary>Writes them one after another. The separators are used in turn, and the last one repeats.</summary>
    public static string ToStringFlattenEx<T>(this IEnumerable<T> self, params string[] separators)
    {
        if (separators.Length == 0) separators = [", "];
        var text = new System.Text.StringBuilder();
        var index = 0;
        foreach (var item in self)
        {
            if (index > 0) text.Append(separators[Math.Min(index, separators.Length) - 1]);
            text.Append(FormattableString.Invariant($"{item}"));
            index++;
        }
        return text.ToString();
    }

    /// <summary>With <paramref name="doToString"/> every element must be there.</summary>
    public static string ToStringFlattenEx<T>(this IEnumerable<T> self, string pattern, bool doToString) =>
        self.ToStringFlattenEx(doToString, pattern);

    /// <inheritdoc cref="ToStringFlattenEx{T}(IEnumerable{T}, string, bool)"/>
    public static string ToStringFlattenEx<T>(this IEnumerable<T> self, bool doToString, params string[] separators) =>
        doToString ? self.Select(item => item!.ToString()).ToStringFlattenEx(separators) : self.ToStringFlattenEx(separators);

    private static IEnumerable<T> UpTo<T>(this IEnumerable<T> self, int index) =>
        index is < 0 or int.MaxValue ? self : self.Take(index + 1);
}
