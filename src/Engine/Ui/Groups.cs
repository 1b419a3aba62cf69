namespace LadleLane.Engine;

/// <summary>Sets its active children one after the other. A child with Grow takes its share of the room that is left.</summary>
public abstract class Line(string name) : Widget(name)
{
    private float gap, padding;
    private bool stretch;
    private float align = 0.5f;

    /// <summary>Between two children.</summary>
    public float Gap { get => gap; set => SetLayout(ref gap, value); }

    /// <summary>The room kept free around all children together.</summary>
    public float Padding { get => padding; set => SetLayout(ref padding, value); }

    /// <summary>Makes every child as wide as the column, or as high as the row.</summary>
    public bool Stretch { get => stretch; set => SetLayout(ref stretch, value); }

    /// <summary>Where narrow children stand across, and where all stand when there is room to spare: 0 to 1.</summary>
    public float Align { get => align; set => SetLayout(ref align, value); }

    /// <summary>Turns a size so that X runs along the line.</summary>
    protected abstract Vector2 Along(Vector2 size);

    protected override Vector2 Measure(float width)
    {
        var (along, across, count) = (0f, 0f, 0);
        foreach (var thing in EachChild)
        {
            if (thing is not Widget { ActiveSelf: true } child) continue;
            var size = Along(child.WishedSize(width - 2 * padding));
            along = along + size.X;
            across = Math.Max(across, size.Y);
            count = count + 1;
        }
        return Along(new Vector2(along + gap * Math.Max(0, count - 1), across)) + new Vector2(2 * padding);
    }

    protected override void ArrangeChildren()
    {
        var inside = Along(Inside - new Vector2(2 * padding));
        var (spare, shares, soft) = Spare(inside);
        var squeeze = spare < 0 && soft > 0 ? Math.Max(0, 1 + spare / soft) : 1;
        var place = padding + (shares > 0 ? 0 : Math.Max(0, spare) * align);
        foreach (var thing in EachChild)
        {
            if (thing is not Widget { ActiveSelf: true } child) continue;
            var size = Along(child.WishedSize(Along(inside).X));
            if (child.Grow > 0) size.X += Math.Max(0, spare) * child.Grow / shares;
            if (Gives(child)) size.X *= squeeze;
            if (stretch) size.Y = inside.Y;
            child.ArrangeAt(Along(new Vector2(place, padding + (inside.Y - size.Y) * align)), Along(size), Anchor.Pivot * Inside);
            place += size.X + gap;
        }
    }

    /// <summary>
    /// Whether a child is squeezed when space is short. Those that fit their contents are, and labels then shrink their letters.
    /// </summary>
    protected abstract bool Gives(Widget child);

    private (float Spare, float Shares, float Soft) Spare(Vector2 inside)
    {
        var (spare, shares, soft) = (inside.X + gap, 0f, 0f);
        foreach (var thing in EachChild)
        {
            if (thing is not Widget { ActiveSelf: true } child) continue;
            var length = Along(child.WishedSize(Along(inside).X)).X;
            spare -= length + gap;
            shares += child.Grow;
            if (Gives(child)) soft += length;
        }
        return (spare, shares, soft);
    }
}

/// <summary>From left to right.</summary>
public class Row(string name = "") : Line(name)
{
    protected override bool Gives(Widget child) => child.OwnWidth;

    protected override Vector2 Along(Vector2 size) => size;
}

/// <summary>From top to bottom.</summary>
public class Column(string name = "") : Line(name)
{
    protected override bool Gives(Widget child) => child.OwnHeight;

    protected override Vector2 Along(Vector2 size) => new(size.Y, size.X);
}

/// <summary>A column that becomes several, side by side, where there is room for them. It is read row by row.</summary>
public sealed class WrappedColumn(string name = "") : Column(name)
{
    protected override Vector2 Measure(float width)
    {
        var (count, _) = Fitting(width);
        if (count == 1) return base.Measure(width);
        var height = Rows(count).Sum(row => HeightOf(row) + Gap) - Gap;
        return new Vector2(width, height + 2 * Padding);
    }

    protected override void ArrangeChildren()
    {
        var (count, widest) = Fitting(Inside.X);
        if (count == 1)
        {
            base.ArrangeChildren();
            return;
        }
        var start = new Vector2((Inside.X - count * (widest + Gap) + Gap) / 2, Padding);
        foreach (var row in Rows(count))
        {
            foreach (var (index, child) in row.Index())
                child.ArrangeAt(start + new Vector2(index * (widest + Gap), 0), child.WishedSize(widest), Anchor.Pivot * Inside);
            start.Y += HeightOf(row) + Gap;
        }
    }

    private static float HeightOf(Widget[] row) => row.Max(child => child.WishedSize(float.PositiveInfinity).Y);

    private IEnumerable<Widget[]> Rows(int count) => Children.OfType<Widget>().Where(child => child.ActiveSelf).Chunk(count);

    private (int Count, float Widest) Fitting(float width)
    {
        var room = width - 2 * Padding;
        if (Stretch || !float.IsFinite(room)) return (1, room);
        var widest = Children.OfType<Widget>().Where(child => child.ActiveSelf)
            .Select(child => child.WishedSize(room).X).DefaultIfEmpty().Max();
        return (widest > 0 ? Math.Max(1, (int)((room + Gap) / (widest + Gap))) : 1, widest);
    }
}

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
