namespace LadleLane.Game;

/// <summary>A short list that scrolls. Its cells are made when they are first needed and used again from then on.</summary>
public sealed class CellList<TCell> : ScrollArea where TCell : Widget
{
    private readonly Func<TCell> makeCell;
    private readonly List<TCell> cells = [];

    public CellList(string name, Func<TCell> makeCell) : base(name)
    {
        this.makeCell = makeCell;
        var column = (Column)Content;
        column.Gap = 12;
        column.Padding = 12;
    }

    /// <summary>From top to bottom.</summary>
    public IEnumerable<TCell> Cells => cells.Where(cell => cell.ActiveSelf);

    public void Show<TItem>(IReadOnlyList<TItem> items, Action<TCell, TItem> fill)
    {
        while (cells.Count < items.Count) cells.Add(Content.Add(makeCell()));
        DespawnAll();
        foreach (var (cell, item) in cells.Zip(items))
        {
            fill(cell, item);
            cell.SetActive(true);
        }
    }

    private void DespawnAll()
    {
        foreach (var cell in cells) cell.SetActive(false);
    }
}
