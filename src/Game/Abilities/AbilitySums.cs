namespace LadleLane.Game;

/// <summary>What the sources of abilities have in common.</summary>
public static class AbilitySums
{
    /// <summary>For lists that are made from a table when they are first asked for.</summary>
    public static List<T> FilledOnce<T>(this List<T> list, IEnumerable<T> source)
    {
        if (list.Count == 0) list.AddRange(source.Distinct());
        return list;
    }

    /// <summary>An id that is worth nothing stays out of the table, so that its readers get their default.</summary>
    public static void Add(Dictionary<string, float> abilities, string id, float value)
    {
        if (value != 0) abilities.TryAddExFloat(id, value);
    }

    /// <summary>For tables in which several rows grant the same ability.</summary>
    public static async Task AddRows<TRow>(
        Dictionary<string, float> abilities, List<string> ids, Dictionary<string, List<TRow>> rowsById, Func<TRow, float> valueOf,
        CancellationToken token)
    {
        foreach (var id in ids)
        {
            if (!rowsById.TryGetValue(id, out var rows)) continue;
            Add(abilities, id, rows.Sum(valueOf));
            await BuffController.CheckTimeAndDelay(token, false);
        }
    }
}
