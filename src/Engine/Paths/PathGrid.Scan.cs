namespace LadleLane.Engine;

/// <summary>Reads the grid off the scene.</summary>
public static partial class PathGrid
{
    /// <summary>How far a walker's middle stays away from what stands in the way.</summary>
    private const float Clearance = 0.22f;
    private const byte ElbowRoomToll = 2;

    public static void Scan()
    {
        var areas = Grounds().Where(ground => ground is not (Obstacle or ElbowRoom)).ToArray();
        if (areas.Length == 0)
        {
            Clear();
            return;
        }
        var corners = areas.SelectMany(Corners).ToArray();
        origin = new Vector2(corners.Min(point => point.X), corners.Min(point => point.Z));
        Columns = (int)MathF.Ceiling((corners.Max(point => point.X) - origin.X) / Cell) + 1;
        Rows = (int)MathF.Ceiling((corners.Max(point => point.Z) - origin.Y) / Cell) + 1;
        open = new bool[Columns * Rows];
        Tolls = new byte[open.Length];
        ScanCells(0, 0, Columns, Rows);
    }

    /// <summary>Rescans a part of the ground, after something was built or taken away there.</summary>
    public static void Scan(Vector3 centre, Vector3 size)
    {
        var low = ToCell(Flat(centre - size / 2));
        var high = ToCell(Flat(centre + size / 2));
        ScanCells(Math.Max(0, low.X), Math.Max(0, low.Y), Math.Min(Columns, high.X + 1), Math.Min(Rows, high.Y + 1));
    }

    private static void ScanCells(int left, int top, int right, int bottom)
    {
        for (var y = top; y < bottom; y++)
            for (var x = left; x < right; x++)
                (open[y * Columns + x], Tolls[y * Columns + x]) = (false, 0);
        foreach (var ground in Grounds().OrderBy(ground => ground is Obstacle)) Stamp(ground, left, top, right, bottom);
        FindIslands();
        Version++;
    }

    /// <summary>Marks the cells under a piece of ground. No other cell is looked at.</summary>
    private static void Stamp(WalkableArea ground, int left, int top, int right, int bottom)
    {
        var outline = Corners(ground).Select(Flat).ToArray();
        var low = ToCell(outline.Aggregate(Vector2.Min) - new Vector2(2 * Clearance));
        var high = ToCell(outline.Aggregate(Vector2.Max) + new Vector2(2 * Clearance));
        var holds = ground.HoldsWithin(ground is Obstacle ? Clearance : 0.001f);
        for (var y = Math.Max(top, low.Y); y < Math.Min(bottom, high.Y + 1); y++)
            for (var x = Math.Max(left, low.X); x < Math.Min(right, high.X + 1); x++)
                if (holds(ToPoint(y * Columns + x))) Mark(y * Columns + x, ground);
    }

    private static void Mark(int cell, WalkableArea ground)
    {
        if (ground is ElbowRoom) Tolls[cell] = ElbowRoomToll;
        else open[cell] = ground is not Obstacle;
    }

    private static IEnumerable<WalkableArea> Grounds() => Scenes.All<WalkableArea>().Where(ground => ground.IsRunning);

    private static IEnumerable<Vector3> Corners(WalkableArea area) =>
        from x in (float[])[-0.5f, 0.5f]
        from z in (float[])[-0.5f, 0.5f]
        select area.Object.ToWorld(new Vector3(x * area.Size.X, 0, z * area.Size.Y));

    private static void FindIslands()
    {
        if (Islands.Length != open.Length) Islands = new int[open.Length];
        Array.Clear(Islands);
        openCells.Clear();
        var (island, front) = (0, new Stack<int>());
        for (var cell = 0; cell < open.Length; cell++)
        {
            if (!open[cell]) continue;
            openCells.Add(cell);
            if (Islands[cell] != 0) continue;
            Islands[cell] = ++island;
            front.Push(cell);
            while (front.TryPop(out var next)) Spread(next, island, front);
        }
    }

    private static void Spread(int cell, int island, Stack<int> front)
    {
        var (x, y) = (cell % Columns, cell / Columns);
        foreach (var (toX, toY) in (ReadOnlySpan<(int, int)>)[(x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1)])
        {
            if (!IsOpen(toX, toY) || Islands[toY * Columns + toX] != 0) continue;
            Islands[toY * Columns + toX] = island;
            front.Push(toY * Columns + toX);
        }
    }
}
