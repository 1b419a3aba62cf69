namespace LadleLane.Engine;

/// <summary>Finds the shortest way over the grid, round those who stand about where there is room, and straightens it.</summary>
internal static class PathFinder
{
    private const float Diagonal = 1.4142f;

    /// <summary>Marks a closed cell: the cost is lower than that of any path to it.</summary>
    private const float Done = -1;

    /// <summary>A step that brushes somebody counts as this many more.</summary>
    private const byte Brushing = 4;

    /// <summary>The weight of the A* heuristic. Above 1 the search heads for the goal instead of trying all equal paths.</summary>
    private const float Eagerness = 1.3f;

    private static readonly (int X, int Y, float Cost)[] steps =
    [
        (1, 0, 1), (-1, 0, 1), (0, 1, 1), (0, -1, 1), (1, 1, Diagonal), (1, -1, Diagonal), (-1, 1, Diagonal), (-1, -1, Diagonal),
    ];

    private static readonly PriorityQueue<int, float> front = new();
    private static readonly List<Vector2> corners = [];
    private static float[] costs = [];
    private static int[] cameFrom = [];

    /// <summary>Those of the ground, and those of whoever stands about.</summary>
    private static byte[] tolls = [];

    /// <summary>
    /// Fills the list with the corners of the walker's way. A goal that can't be reached leads to the nearest point that can.
    /// </summary>
    public static void Find(PathAgent walker, Vector2 to, List<Vector2> path)
    {
        path.Clear();
        var start = PathGrid.Nearest(walker.Place);
        if (start < 0) return;
        var goal = PathGrid.Nearest(to, PathGrid.Islands[start]);
        Prepare(walker);
        Search(start, goal);
        Collect(start, goal);
        if (PathGrid.CellAt(to) == goal) corners[^1] = to;
        Straighten(walker.Place, path);
    }

    private static void Prepare(PathAgent walker)
    {
        var cells = PathGrid.Islands.Length;
        if (costs.Length != cells) (costs, cameFrom, tolls) = (new float[cells], new int[cells], new byte[cells]);
        Array.Fill(costs, float.MaxValue);
        PathGrid.Tolls.CopyTo(tolls, 0);
        foreach (var other in Crowd.All)
            if (other != walker && other.IsStanding && !Crowd.StandsOn(other, walker.Goal)) MarkCrowded(other.Place);
    }

    private static void MarkCrowded(Vector2 middle)
    {
        const float reach = Crowd.Space / PathGrid.Cell;
        var at = PathGrid.InCells(middle);
        var left = Math.Max(0, (int)(at.X - reach));
        var right = Math.Min(PathGrid.Columns - 1, (int)(at.X + reach));
        var first = Math.Max(0, (int)(at.Y - reach));
        var last = Math.Min(PathGrid.Rows - 1, (int)(at.Y + reach));
        for (var y = first; y <= last; y++)
        {
            var row = tolls.AsSpan(y * PathGrid.Columns, PathGrid.Columns);
            var room = reach * reach - (y - at.Y) * (y - at.Y);
            for (var x = left; x <= right; x++)
                if ((x - at.X) * (x - at.X) < room) row[x] = Brushing;
        }
    }

    /// <summary>Only for a start and a goal on the same island: there must be a path to find.</summary>
    private static void Search(int start, int goal)
    {
        front.Clear();
        costs[start] = 0;
        front.Enqueue(start, 0);
        while (front.TryDequeue(out var cell, out _) && cell != goal)
            if (costs[cell] != Done) Widen(cell, goal);
    }

    private static void Widen(int cell, int goal)
    {
        var columns = PathGrid.Columns;
        var (y, x) = Math.DivRem(cell, columns);
        var (goalY, goalX) = Math.DivRem(goal, columns);
        foreach (var (stepX, stepY, cost) in steps)
        {
            var (toX, toY) = (x + stepX, y + stepY);
            if (!PathGrid.IsOpen(toX, toY) || !PathGrid.IsOpen(x, toY) || !PathGrid.IsOpen(toX, y)) continue;
            var next = toY * columns + toX;
            var total = costs[cell] + cost + tolls[next];
            if (total >= costs[next]) continue;
            (costs[next], cameFrom[next]) = (total, cell);
            front.Enqueue(next, total + Eagerness * Remaining(Math.Abs(toX - goalX), Math.Abs(toY - goalY)));
        }
        costs[cell] = Done;
    }

    private static float Remaining(int wide, int high) => Math.Max(wide, high) + (Diagonal - 1) * Math.Min(wide, high);

    /// <summary>The cells where the way bends, and some between them for the straightening to aim at.</summary>
    private static void Collect(int start, int goal)
    {
        corners.Clear();
        for (int cell = goal, after = -1, count = 0; cell != start; (after, cell) = (cell, cameFrom[cell]))
            if (count++ % 4 == 0 || after - cell != cell - cameFrom[cell]) corners.Add(PathGrid.ToPoint(cell));
        corners.Add(PathGrid.ToPoint(start));
        corners.Reverse();
    }

    /// <summary>Keeps only the corners that are needed: each is the furthest seen from the one before.</summary>
    private static void Straighten(Vector2 begin, List<Vector2> path)
    {
        path.Add(begin);
        if (corners.Count == 1 || !PathGrid.IsWalkable(begin)) path.Add(corners[0]);
        for (var next = 1; next < corners.Count; next++)
        {
            while (next + 1 < corners.Count && PathGrid.IsClear(path[^1], corners[next + 1], tolls)) next++;
            path.Add(corners[next]);
        }
    }
}
