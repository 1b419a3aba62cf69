namespace LadleLane.Engine;

/// <summary>Finds the drawings that lie on others instead of on the clay.</summary>
internal sealed class ClayLayers(List<ModelVertex> vertices, List<uint> indices)
{
    /// <summary>A drawing on a flat lid has no thickness by itself.</summary>
    private static readonly Vector3 thickness = new(0.02f);

    public Drawing[] Part(Drawing[] drawings)
    {
        var bounds = Array.ConvertAll(drawings, BoundsOf);
        return [.. drawings.Select((one, i) => Covers(i) ? one with { Ground = [] } : one)];

        bool Covers(int upper) => drawings.Where((lower, i) =>
            lower.Slot != drawings[upper].Slot && lower.Height <= drawings[upper].Height && bounds[i].Overlaps(bounds[upper])).Any();
    }

    private Bounds BoundsOf(Drawing drawing)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var index in indices.Skip(drawing.First).Take(drawing.Count))
            (low, high) = (Vector3.Min(low, vertices[(int)index].Position), Vector3.Max(high, vertices[(int)index].Position));
        return new Bounds((low + high) / 2, (high - low) / 2 + thickness);
    }
}
