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
    /// <summary>The sine of the bend from which an edge is a groove. Flatter ones may become ridges when bones move.</summary>
    private const float Groove = -0.1f;

    private readonly Model model;
    private readonly int[] places;
    private readonly int placeCount;
    private readonly Edge[] edges;

    public OutlineShape(Model model)
    {
        this.model = model;
        (places, placeCount) = FindPlaces();
        var (all, firstDrawn) = (FindEdges(), model.Vertices.Length - model.DrawnCorners);
        edges = [.. all.Where(edge => edge.From < firstDrawn)];
        Ridges = Array.FindAll(edges, edge => !IsHollow(edge));
        Rims = [.. all.Where(edge => edge.From >= firstDrawn && edge.Other < 0)];
        Seams = [.. edges.Where(edge => edge.Other >= 0 && model.Vertices[edge.From].Slot != model.Vertices[edge.OtherFrom].Slot)];
        Outwards = FindWaysOut();
        Girths = FindGirths();
    }

    /// <summary>Edges that can be the rim of what is seen.</summary>
    public Edge[] Ridges { get; }

    /// <summary>Where shapes end that are only drawn onto the surface.</summary>
    public Edge[] Rims { get; }

    /// <summary>Edges with another colour on each side.</summary>
    public Edge[] Seams { get; }

    /// <summary>One for each corner.</summary>
    public Vector3[] Outwards { get; }

    /// <summary>For each corner: how broad the piece is that it belongs to, such as an eye or a whole roof.</summary>
    public float[] Girths { get; }

    /// <summary>Corners that lie on one spot get the same number.</summary>
    private (int[], int) FindPlaces()
    {
        var known = new Dictionary<Vector3, int>(model.Vertices.Length);
        var numbers = new int[model.Vertices.Length];
        for (var i = 0; i < numbers.Length; i++)
            if (!known.TryGetValue(model.Vertices[i].Position, out numbers[i]))
                known[model.Vertices[i].Position] = numbers[i] = known.Count;
        return (numbers, known.Count);
    }

    private Edge[] FindEdges()
    {
        var found = new List<Edge>(model.Indices.Length);
        var open = new Dictionary<(int, int), int>(model.Indices.Length);
        for (var i = 0; i < model.Indices.Length; i++)
        {
            var (from, to) = ((int)model.Indices[i], (int)model.Indices[i % 3 == 2 ? i - 2 : i + 1]);
            if (open.Remove((places[to], places[from]), out var other))
            {
                found[other] = found[other] with { OtherFrom = to, OtherTo = from, Other = i / 3 };
                continue;
            }
            open[(places[from], places[to])] = found.Count;
            found.Add(new Edge(from, to, i / 3));
        }
        return [.. found];
    }

    /// <summary>The bottom of a groove is always hidden when one of its sides looks away.</summary>
    private bool IsHollow(Edge edge)
    {
        if (edge.Other < 0) return false;
        var along = model.Vertices[edge.To].Position - model.Vertices[edge.From].Position;
        return Vector3.Dot(Vector3.Cross(SideOf(edge.Triangle), SideOf(edge.Other)), Vector3.Normalize(along)) < Groove;
    }

    private Vector3 SideOf(int triangle)
    {
        var first = PositionOf(triangle * 3);
        return Vector3.Normalize(Vector3.Cross(PositionOf(triangle * 3 + 1) - first, PositionOf(triangle * 3 + 2) - first));
    }

    /// <summary>The mean of all sides that meet at a place, each by its angle there.</summary>
    private Vector3[] FindWaysOut()
    {
        var sums = new Vector3[placeCount];
        for (var i = 0; i < model.Indices.Length; i++)
        {
            var first = i - i % 3;
            var (at, next, last) = (PositionOf(i), PositionOf(first + (i + 1) % 3), PositionOf(first + (i + 2) % 3));
            var side = Vector3.Cross(next - at, last - at);
            if (side.LengthSquared() < 1e-14f) continue;
            var angle = MathF.Atan2(side.Length(), Vector3.Dot(next - at, last - at));
            sums[places[model.Indices[i]]] += Vector3.Normalize(side) * angle;
        }
        var ways = new Vector3[places.Length];
        for (var i = 0; i < ways.Length; i++)
            ways[i] = sums[places[i]].Length() > 0.01f ? Vector3.Normalize(sums[places[i]]) : model.Vertices[i].Normal;
        return ways;
    }

    /// <summary>Of a piece's three measures the middle one: a chopstick is thin, a plate is not.</summary>
    private float[] FindGirths()
    {
        var pieces = FindPieces();
        var (low, high) = (new Vector3[placeCount], new Vector3[placeCount]);
        Array.Fill(low, new Vector3(float.MaxValue));
        Array.Fill(high, new Vector3(float.MinValue));
        for (var i = 0; i < pieces.Length; i++)
        {
            low[pieces[i]] = Vector3.Min(low[pieces[i]], model.Vertices[i].Position);
            high[pieces[i]] = Vector3.Max(high[pieces[i]], model.Vertices[i].Position);
        }
        return Array.ConvertAll(pieces, piece => Middle(high[piece] - low[piece]));
    }

    /// <summary>Corners that hang together get the same number.</summary>
    private int[] FindPieces()
    {
        var leaders = Enumerable.Range(0, placeCount).ToArray();
        int Leader(int place)
        {
            while (leaders[place] != place) place = leaders[place] = leaders[leaders[place]];
            return place;
        }
        foreach (var edge in edges) leaders[Leader(places[edge.From])] = Leader(places[edge.To]);
        return Array.ConvertAll(places, Leader);
    }

    private static float Middle(Vector3 of) => Math.Max(Math.Min(of.X, of.Y), Math.Min(Math.Max(of.X, of.Y), of.Z));

    private Vector3 PositionOf(int index) => model.Vertices[model.Indices[index]].Position;
}
