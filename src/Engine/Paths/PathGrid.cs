namespace LadleLane.Engine;

/// <summary>Which points of the ground can be walked on, as a grid over all walkable areas of the open scenes.</summary>
public static class PathGrid
{
    public const float Cell = 0.25f;

    /// <summary>How far a walker's middle stays away from what stands in the way.</summary>
    private const float Room = 0.22f;

    private static bool[] open = [];
    private static readonly List<int> openCells = [];
    private static Vector2 origin;

    public static int Columns { get; private set; }
    public static int Rows { get; private set; }

    /// <summary>Cells of the same island can reach each other; 0 is no ground.</summary>
    internal static int[] Islands { get; private set; } = [];

    public static void Scan()
    {
        var areas = Grounds().Where(ground => ground is not Obstacle).ToArray();
        if (areas.Length == 0)
        {
            Reset();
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
        var low = ToCell(centre - size / 2);
        var high = ToCell(centre + size / 2);
        ScanCells(Math.Max(0, low.X), Math.Max(0, low.Y), Math.Min(Columns, high.X + 1), Math.Min(Rows, high.Y + 1));
    }

    public static bool IsWalkable(Vector3 point) => IsOpen(ToCell(point));

    /// <summary>A random point on a random cell that can be walked on.</summary>
    public static Vector3 RandomWalkable()
    {
        if (openCells.Count == 0) return Vector3.Zero;
        var half = Cell / 2;
        return ToPoint(openCells[Chance.Range(0, openCells.Count)])
            + new Vector3(Chance.Range(-half, half), 0, Chance.Range(-half, half));
    }

    public static void Reset()
    {
        (open, Islands, Columns, Rows, origin) = ([], [], 0, 0, default);
        openCells.Clear();
    }

    internal static (int X, int Y) ToCell(Vector3 point) =>
        ((int)MathF.Round((point.X - origin.X) / Cell), (int)MathF.Round((point.Z - origin.Y) / Cell));

    internal static Vector3 ToPoint(int cell) =>
        new(origin.X + cell % Columns * Cell, 0, origin.Y + cell / Columns * Cell);

    internal static bool IsOpen((int X, int Y) cell) =>
        cell.X >= 0 && cell.Y >= 0 && cell.X < Columns && cell.Y < Rows && open[cell.Y * Columns + cell.X];

    /// <summary>The open cell nearest to a point, on the given island or on any (0); -1 when there is none.</summary>
    internal static int Nearest(Vector3 point, int island = 0)
    {
        var (x, y) = ToCell(point);
        if (IsOpen((x, y)) && Fits(y * Columns + x, island)) return y * Columns + x;
        var (best, bestDistance) = (-1, float.MaxValue);
        foreach (var cell in openCells)
        {
            if (!Fits(cell, island)) continue;
            var distance = Vector3.DistanceSquared(ToPoint(cell), point with { Y = 0 });
            if (distance < bestDistance) (best, bestDistance) = (cell, distance);
        }
        return best;
    }

    private static bool Fits(int cell, int island) => island == 0 || Islands[cell] == island;

    private static void ScanCells(int left, int top, int right, int bottom)
    {
        var grounds = Grounds().ToArray();
        for (var y = top; y < bottom; y++)
            for (var x = left; x < right; x++)
                open[y * Columns + x] = CanStand(grounds, ToPoint(y * Columns + x));
        FindIslands();
    }

    private static bool CanStand(WalkableArea[] grounds, Vector3 point)
    {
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
            if (!IsOpen((toX, toY)) || Islands[toY * Columns + toX] != 0) continue;
            Islands[toY * Columns + toX] = island;
            front.Push(toY * Columns + toX);
        }
    }
}
