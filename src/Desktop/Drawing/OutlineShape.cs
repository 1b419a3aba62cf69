using System.Runtime.InteropServices;

namespace LadleLane.Desktop;

/// <summary>
/// The line around a thing is its own shape, swollen and seen from behind. That wants a closed shape, and one way
/// outwards at each place even where its sides meet in a hard edge.
/// </summary>
internal sealed class OutlineShape
{
    private readonly List<ModelVertex> corners;
    private readonly List<uint> triangles;
    private readonly Dictionary<Vector3, int> places = [];
    private readonly int[] placeOf;

    public OutlineShape(Model model)
    {
        (corners, triangles) = ([.. model.Vertices], [.. model.Indices]);
        placeOf = new int[corners.Count];
        for (var i = 0; i < placeOf.Length; i++) placeOf[i] = PlaceOf(corners[i].Position);
        CloseHoles();
        Outwards = FindWaysOut();
    }

    public ReadOnlySpan<ModelVertex> Corners => CollectionsMarshal.AsSpan(corners);

    /// <summary>The model's own first, then those that close it: only the line needs them.</summary>
    public ReadOnlySpan<uint> Triangles => CollectionsMarshal.AsSpan(triangles);

    /// <summary>One for each corner.</summary>
    public Vector3[] Outwards { get; }

    private int PlaceOf(Vector3 position)
    {
        if (places.TryGetValue(position, out var known)) return known;
        return places[position] = places.Count;
    }

    /// <summary>Undersides are left out of models because nobody sees them, but a line runs along their edge.</summary>
    private void CloseHoles()
    {
        var open = OpenEdges();
        while (open.Count > 0)
        {
            var loop = new List<uint>();
            for (var at = open.Keys.First(); open.Remove(at, out var edge); at = placeOf[edge.To]) loop.AddRange([edge.From, edge.To]);
            if (loop.Count >= 6) Close(loop);
        }
    }

    private void Close(List<uint> loop)
    {
        var middle = corners[(int)loop[0]];
        middle.Position = loop.Aggregate(Vector3.Zero, (sum, corner) => sum + corners[(int)corner].Position) / loop.Count;
        corners.Add(middle);
        for (var i = 0; i < loop.Count; i += 2) triangles.AddRange([loop[i + 1], loop[i], (uint)corners.Count - 1]);
    }

    /// <summary>Edges with a triangle on one side only, by the place where they begin.</summary>
    private Dictionary<int, (uint From, uint To)> OpenEdges()
    {
        var edges = new Dictionary<(int, int), (uint, uint)>();
        for (var i = 0; i < triangles.Count; i++)
        {
            var (from, to) = (triangles[i], triangles[i % 3 == 2 ? i - 2 : i + 1]);
            edges[(placeOf[from], placeOf[to])] = (from, to);
        }
        var open = new Dictionary<int, (uint, uint)>();
        foreach (var ((from, to), edge) in edges)
            if (!edges.ContainsKey((to, from))) open[from] = edge;
        return open;
    }

    /// <summary>The mean of all sides that meet at a place, each by its angle there.</summary>
    private Vector3[] FindWaysOut()
    {
        var sums = new Dictionary<Vector3, Vector3>();
        for (var i = 0; i < triangles.Count; i++)
        {
            var first = i - i % 3;
            var (at, next, last) = (PositionOf(i), PositionOf(first + (i + 1) % 3), PositionOf(first + (i + 2) % 3));
            var side = Vector3.Cross(next - at, last - at);
            if (side.LengthSquared() < 1e-14f) continue;
            var angle = MathF.Atan2(side.Length(), Vector3.Dot(next - at, last - at));
            sums[at] = sums.GetValueOrDefault(at) + Vector3.Normalize(side) * angle;
        }
        return [.. corners.Select(corner => sums.TryGetValue(corner.Position, out var sum) && sum.Length() > 0.01f ? Vector3.Normalize(sum) : corner.Normal)];
    }

    private Vector3 PositionOf(int index) => corners[(int)triangles[index]].Position;
}
