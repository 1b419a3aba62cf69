namespace LadleLane.Desktop;

/// <summary>Where two triangles meet. Each side has corners of its own where colours or hard edges part them.</summary>
/// <param name="Other">The second triangle; -1 where the model is open.</param>
internal readonly record struct Edge(int From, int To, int Triangle, int OtherFrom = -1, int OtherTo = -1, int Other = -1);

/// <summary>
/// What soft edges need to know: every edge with its two sides, and one way outwards at each place,
/// even where the model's sides meet in a hard edge and share no corners.
/// </summary>
internal sealed class OutlineShape
{
    private readonly Model model;

    public OutlineShape(Model model)
    {
        this.model = model;
        Edges = FindEdges();
        Seams = [.. Edges.Where(edge => edge.Other >= 0 && model.Vertices[edge.From].Slot != model.Vertices[edge.OtherFrom].Slot)];
        Outwards = FindWaysOut();
    }

    public Edge[] Edges { get; }

    /// <summary>Edges with another colour on each side.</summary>
    public Edge[] Seams { get; }

    /// <summary>One for each corner.</summary>
    public Vector3[] Outwards { get; }

    private Edge[] FindEdges()
    {
        var found = new Dictionary<(Vector3, Vector3), Edge>();
        for (var i = 0; i < model.Indices.Length; i++)
        {
            var (first, second) = ((int)model.Indices[i], (int)model.Indices[i % 3 == 2 ? i - 2 : i + 1]);
            var (from, to) = (model.Vertices[first].Position, model.Vertices[second].Position);
            if (found.TryGetValue((to, from), out var known) && known.Other < 0)
                found[(to, from)] = known with { OtherFrom = second, OtherTo = first, Other = i / 3 };
            else
                found[(from, to)] = new Edge(first, second, i / 3);
        }
        return [.. found.Values];
    }

    /// <summary>The mean of all sides that meet at a place, each by its angle there.</summary>
    private Vector3[] FindWaysOut()
    {
        var sums = new Dictionary<Vector3, Vector3>();
        for (var i = 0; i < model.Indices.Length; i++)
        {
            var first = i - i % 3;
            var (at, next, last) = (PositionOf(i), PositionOf(first + (i + 1) % 3), PositionOf(first + (i + 2) % 3));
            var side = Vector3.Cross(next - at, last - at);
            if (side.LengthSquared() < 1e-14f) continue;
            var angle = MathF.Atan2(side.Length(), Vector3.Dot(next - at, last - at));
            sums[at] = sums.GetValueOrDefault(at) + Vector3.Normalize(side) * angle;
        }
        return [.. model.Vertices.Select(corner =>
            sums.TryGetValue(corner.Position, out var sum) && sum.Length() > 0.01f ? Vector3.Normalize(sum) : corner.Normal)];
    }

    private Vector3 PositionOf(int index) => model.Vertices[model.Indices[index]].Position;
}
