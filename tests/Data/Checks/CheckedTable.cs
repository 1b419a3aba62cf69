namespace LadleLane.Tests;

/// <summary>The few kinds of rules that most tables need.</summary>
internal sealed class CheckedTable<T>(Table<T> table, Faults faults) where T : class
{
    private static string Name => typeof(T).Name;

    public CheckedTable<T> Each(string column, Func<T, bool> holds, string fault)
    {
        foreach (var (key, row) in table)
            if (!Holds(() => holds(row))) faults.Add(Name, key, column, fault);
        return this;
    }

    public CheckedTable<T> Whole(Func<bool> holds, string fault)
    {
        if (table.Count > 0 && !Holds(holds)) faults.Add(Name, fault);
        return this;
    }

    public CheckedTable<T> Has(params string[] keys)
    {
        foreach (var key in keys)
            if (!table.ContainsKey(key)) faults.Add(Name, $"row \"{key}\" is missing, and code asks for it");
        return this;
    }

    /// <summary>1, 2, 3 ... in the order of the file.</summary>
    public CheckedTable<T> CountsUp(string column, Func<T, int> number, int from = 1)
    {
        var expected = from;
        return Each(column, row => number(row) == expected++, $"the rows count up from {from} without gaps");
    }

    public CheckedTable<T> Rises(string column, Func<T, double> number, string fault)
    {
        var last = double.NegativeInfinity;
        return Each(column, row => last <= (last = number(row)), fault);
    }

    /// <summary>No two rows say the same there; a row that says nothing may.</summary>
    public CheckedTable<T> Differ(string column, Func<T, object?> value)
    {
        var first = new Dictionary<object, string>();
        foreach (var (key, row) in table)
            if (value(row) is { } own and not "" && !first.TryAdd(own, key))
                faults.Add(Name, key, column, $"\"{own}\" belongs to row \"{first[own]}\" already");
        return this;
    }

    /// <summary>Something can be drawn, and nothing weighs less than nothing.</summary>
    public CheckedTable<T> Draws(string column, Func<T, double> weight) =>
        Each(column, row => weight(row) >= 0, "a weight can't be below 0")
            .Whole(() => table.Values.Sum(weight) > 0, $"the weights in \"{column}\" sum to nothing");

    public CheckedTable<T> OneOf(string column, Func<T, string?> value, params string?[] allowed) =>
        Each(column, row => allowed.Contains(value(row)), $"must be one of {string.Join(" ", allowed)}");

    /// <summary>A rule that stumbles over a missing list or a word in place of a number has found a fault too.</summary>
    private static bool Holds(Func<bool> rule)
    {
        try
        {
            return rule();
        }
        catch (SystemException)
        {
            return false;
        }
    }
}
