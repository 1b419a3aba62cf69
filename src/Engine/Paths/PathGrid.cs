using System.Runtime.CompilerServices;

namespace LadleLane.Engine;

/// <summary>Which points of the ground can be walked on, as a grid over all walkable areas of the open scenes.</summary>
public static partial class PathGrid
{
    public const float Cell = 0.25f;

    private static bool[] open = [];
    private static readonly List<int> openCells = [];
    private static Vector2 origin;

    internal static int Columns { get; private set; }
    internal static int Rows { get; private set; }

    /// <summary>Counts the scans, so that whoever is on the way can look for a new one.</summary>
    internal static int Version { get; private set; }

    /// <summary>Cells of the same island can reach each other; 0 is no ground.</summary>
    internal static int[] Islands { get; private set; } = [];

    /// <summary>How many steps more a step onto each cell counts: none but in an <see cref="ElbowRoom"/>.</summary>
    internal static byte[] Tolls { get; private set; } = [];

    public static bool IsWalkable(Vector3 point) => IsWalkable(Flat(point));

    /// <summary>A random point on a random cell that can be walked on.</summary>
    public static Vector3 RandomWalkable()
    {
        if (openCells.Count == 0) return Vector3.Zero;
        const float half = Cell * 0.49f;
        var point = ToPoint(openCells[Chance.Range(0, openCells.Count)]);
        return new Vector3(point.X + Chance.Range(-half, half), 0, point.Y + Chance.Range(-half, half));
    }

    public static void Reset()
    {
        Clear();
        Crowd.Reset();
        Version = 0;
    }

    /// <summary>The point on the ground below it: its x and z.</summary>
    internal static Vector2 Flat(Vector3 point) => new(point.X, point.Z);

    /// <summary>Measured from the first cell's middle, in cells.</summary>
    internal static Vector2 InCells(Vector2 point) => (point - origin) / Cell;

    internal static Vector2 ToPoint(int cell) => origin + new Vector2(cell % Columns, cell / Columns) * Cell;

    /// <summary>The open cell that holds the point; -1 when it is closed or outside.</summary>
    internal static int CellAt(Vector2 point)
    {
        var (x, y) = ToCell(point);
        return IsOpen(x, y) ? y * Columns + x : -1;
    }

    internal static bool IsWalkable(Vector2 point) => CellAt(point) >= 0;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static bool IsOpen(int x, int y) => x >= 0 && y >= 0 && x < Columns && y < Rows && open[y * Columns + x];

    /// <summary>Whether a straight line leads over open cells only, and over none that has a toll.</summary>
    internal static bool IsClear(Vector2 from, Vector2 to, byte[]? tolls = null)
    {
        var count = (int)(Vector2.Distance(from, to) / (Cell * 0.4f)) + 1;
        for (var i = 1; i <= count; i++)
        {
            var cell = CellAt(Vector2.Lerp(from, to, i / (float)count));
            if (cell < 0 || tolls?[cell] > 0) return false;
        }
        return true;
    }

    /// <summary>The open cell nearest to a point, on the given island or on any (0); -1 when there is none.</summary>
    internal static int Nearest(Vector2 point, int island = 0)
    {
        if (CellAt(point) is >= 0 and var own && Fits(own, island)) return own;
        var (best, bestDistance) = (-1, float.MaxValue);
        foreach (var cell in openCells)
        {
            if (!Fits(cell, island)) continue;
            var distance = Vector2.DistanceSquared(ToPoint(cell), point);
            if (distance < bestDistance) (best, bestDistance) = (cell, distance);
        }
        return best;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static (int X, int Y) ToCell(Vector2 point) =>
        ((int)MathF.Round((point.X - origin.X) / Cell), (int)MathF.Round((point.Y - origin.Y) / Cell));

    private static void Clear()
    {
        open = [];
        Islands = [];
        Tolls = [];
        Columns = 0;
        Rows = 0;
        origin = default;
        openCells.Clear();
    }

    private static bool Fits(int cell, int island) => island == 0 || Islands[cell] == island;
}
