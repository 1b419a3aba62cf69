namespace LadleLane.Engine;

/// <summary>Cells of one size, row by row.</summary>
public class Grid(string name = "") : Widget(name)
{
    private Vector2 cell = new(200), gap = new(16);
    private int columns = 3;

    public Vector2 Cell { get => cell; set => SetLayout(ref cell, value); }

    public Vector2 Gap { get => gap; set => SetLayout(ref gap, value); }

    public int Columns { get => columns; set => SetLayout(ref columns, Math.Max(1, value)); }

    protected override Vector2 Measure(float width)
    {
        var count = Children.Count(child => child.ActiveSelf);
        var rows = (count + columns - 1) / columns;
        return new Vector2(columns, rows) * (cell + gap) - (rows > 0 ? gap : new Vector2(gap.X, 0));
    }

    protected override void ArrangeChildren()
    {
        var left = (Inside.X - columns * (cell.X + gap.X) + gap.X) / 2;
        var index = 0;
        foreach (var thing in EachChild)
        {
            if (thing is not Widget { ActiveSelf: true } child) continue;
            var corner = new Vector2(left, 0) + new Vector2(index % columns, index / columns) * (cell + gap);
            child.ArrangeAt(corner, cell, Anchor.Pivot * Inside);
            index++;
        }
    }
}
