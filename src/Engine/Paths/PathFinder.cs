namespace LadleLane.Engine;

/// <summary>Finds the shortest way over the grid and straightens it.</summary>
public static class PathFinder
{
    private static readonly (int X, int Y, float Cost)[] steps =
    [
        (1, 0, 1), (-1, 0, 1), (0, 1, 1), (0, -1, 1), (1, 1, 1.4142f), (1, -1, 1.4142f), (-1, 1, 1.4142f), (-1, -1, 1.4142f),
    ];

    private static readonly PriorityQueue<int, float> front = new();
    private static readonly List<Vector3> corners = [];
    private static float[] costs = [];
    private static int[] cameFrom = [];

    /// <summary>Fills the list with the corners of the way. A goal that can't be reached leads to the nearest point that can.</summary>
    public static void Find(Vector3 from, Vector3 to, List<Vector3> way)
    {
        way.Clear();
        var start = PathGrid.Nearest(from);
        if (start < 0) return;
        var goal = PathGrid.Nearest(to, PathGrid.Islands[start]);
        if (!Search(start, goal)) return;
        Collect(start, goal);
        if (PathGrid.IsWalkable(to) && PathGrid.ToCell(to) == PathGrid.ToCell(PathGrid.ToPoint(goal))) corners.Add(to with { Y = 0 });
        Straighten(from, way);
    }

    private static bool Search(int start, int goal)
    {
        if (costs.Length != PathGrid.Islands.Length)
            (costs, cameFrom) = (new float[PathGrid.Islands.Length], new int[PathGrid.Islands.Length]);
        Array.Fill(costs, float.MaxValue);
        front.Clear();
        costs[start] = 0;
        front.Enqueue(start, 0);
        while (front.TryDequeue(out var cell, out _))
        {
            if (cell == goal) return true;
            Widen(cell, goal);
        }
        return false;
    }

    private static void Widen(int cell, int goal)
    {
        var columns = PathGrid.Columns;
        var (x, y) = (cell % columns, cell / columns);
        foreach (var (stepX, stepY, cost) in steps)
        {
            var (toX, toY) = (x + stepX, y + stepY);
            if (!PathGrid.IsOpen((toX, toY)) || !PathGrid.IsOpen((x, toY)) || !PathGrid.IsOpen((toX, y))) continue;
            var next = toY * columns + toX;
            var total = costs[cell] + cost;
            if (total >= costs[next]) continue;
            (costs[next], cameFrom[next]) = (total, cell);
            front.Enqueue(next, total + Remaining(toX, toY, goal));
        }
    }

    private static float Remaining(int x, int y, int goal)
    {
        var (wide, high) = (Math.Abs(x - goal % PathGrid.Columns), Math.Abs(y - goal / PathGrid.Columns));
        return Math.Max(wide, high) + 0.4142f * Math.Min(wide, high);
    }

    private static void Collect(int start, int goal)
    {
        corners.Clear();
        for (var cell = goal; cell != start; cell = cameFrom[cell]) corners.Add(PathGrid.ToPoint(cell));
        corners.Add(PathGrid.ToPoint(start));
        corners.Reverse();
    }

    /// <summary>Keeps only the corners that are needed: each is the furthest seen from the one before.</summary>
    private static void Straighten(Vector3 begin, List<Vector3> way)
    {
        var at = PathGrid.IsWalkable(begin) ? begin with { Y = 0 } : corners[0];
        way.Add(begin with { Y = 0 });
        if (at != way[0]) way.Add(at);
        for (var index = 0; index < corners.Count - 1;)
        {
            var next = index + 1;
            while (next + 1 < corners.Count && Sees(at, corners[next + 1])) next++;
            at = corners[next];
            way.Add(at);
            index = next;
        }
    }

    private static bool Sees(Vector3 from, Vector3 to)
    {
        var count = (int)(Vector3.Distance(from, to) / (PathGrid.Cell * 0.4f)) + 1;
        for (var i = 1; i <= count; i++)
            if (!PathGrid.IsWalkable(Vector3.Lerp(from, to, i / (float)count))) return false;
        return true;
    }
}
