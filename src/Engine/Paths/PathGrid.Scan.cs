namespace LadleLane.Engine;

/// <summary>Reads the grid off the scene.</summary>
public static partial class PathGrid
{
    /// <summary>How far a walker's middle stays away from what stands in the way.</summary>
    private const float Room = 0.22f;

    public static void Scan()
    {
        var areas = Grounds().Where(ground => ground is not Obstacle).ToArray();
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
        ScanCells(0, 0, Columns, Rows);
    }

    /// <summary>Looks again at a part of the ground, after something was built or taken away there.</summary>
    public static void Scan(Vector3 centre, Vector3 size)
    {
        var low = ToCell(Flat(centre - size / 2));
        var high = ToCell(Flat(centre + size / 2));
        ScanCells(Math.Max(0, low.X), Math.Max(0, low.Y), Math.Min(Columns, high.X + 1), Math.Min(Rows, high.Y + 1));
    }

    private static void ScanCells(int left, int top, int right, int bottom)
    {
        var grounds = Grounds().ToArray();
        for (var y = top; y < bottom; y++)
            for (var x = left; x < right; x++)
                open[y * Columns + x] = CanStand(grounds, ToPoint(y * Columns + x));
        FindIslands();
        Version++;
    }

    private static bool CanStand(WalkableArea[] grounds, Vector2 place)
    {
        var point = new Vector3(place.X, 0, place.Y);
        var onGround = false;
        foreach (var ground in grounds)
        {
            if (ground is Obstacle && ground.Holds(point, Room)) return false;
            onGround |= ground is not Obstacle && ground.Holds(point, 0.001f);
        }
        return onGround;
    }

    private static IEnumerable<WalkableArea> Grounds() => Scenes.All<WalkableArea>().Where(ground => ground.IsRunning);

    private static IEnumerable<Vector3> Corners(WalkableArea area) =>
        from x in (float[])[-0.5f, 0.5f]
        from z in (float[])[-0.5f, 0.5f]
        select area.Object.ToWorld(new Vector3(x * area.Size.X, 0, z * area.Size.Y));

    private static void FindIslands()
    {
        Islands = new int[open.Length];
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
        foreach (var (toX, toY) in ((int, int)[])[(x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1)])
        {
            if (!IsOpen(toX, toY) || Islands[toY * Columns + toX] != 0) continue;
            Islands[toY * Columns + toX] = island;
            front.Push(toY * Columns + toX);
        }
    }
}
