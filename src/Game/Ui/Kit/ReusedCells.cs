namespace LadleLane.Game;

/// <summary>For a parent that has nothing in it but cells of one kind.</summary>
public static class ReusedCells
{
    /// <summary>One cell for each item: it makes those that it lacks and hides those that are over.</summary>
    public static void ShowEach<TItem, TCell>(this Widget parent, IReadOnlyList<TItem>? items, Func<TCell> make, Action<TCell, TItem> fill)
        where TCell : Widget
    {
        items ??= [];
        while (parent.Children.Count < items.Count) parent.Add(make());
        foreach (var (i, cell) in parent.Children.Index())
        {
            cell.SetActive(i < items.Count);
            if (i < items.Count) fill((TCell)cell, items[i]);
        }
    }
}
