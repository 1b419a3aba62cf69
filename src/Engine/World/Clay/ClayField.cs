namespace LadleLane.Engine;

/// <summary>Shapes melted into one: the distance to their common surface, and which slot and bones own a point of it.</summary>
internal sealed class ClayField
{
    private const float BoneReach = 0.035f;
    private readonly ClayDistance[] clay;
    private readonly ClayDistance[] paint;
    private readonly Dictionary<string, byte> slots;
    private readonly float glow;

    public ClayField(IEnumerable<ClayShape> shapes, Dictionary<string, byte> slots, float glow)
    {
        (this.slots, this.glow) = (slots, glow);
        var all = shapes.Select(shape => new ClayDistance(shape)).ToArray();
        clay = [.. all.Where(one => one.Shape.Use == ClayUse.Clay)];
        paint = [.. all.Where(one => one.Shape.Use == ClayUse.Paint)];
    }

    public (Vector3 Low, Vector3 High) Bounds()
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var one in clay)
        {
            var (middle, radius) = one.Bounds;
            low = Vector3.Min(low, middle - new Vector3(radius));
            high = Vector3.Max(high, middle + new Vector3(radius));
        }
        return (low, high);
    }

    public float At(Vector3 point)
    {
        var melted = float.MaxValue;
        foreach (var one in clay)
        {
            var distance = one.At(point);
            var melt = one.Shape.Melt;
            if (melted - distance >= melt) melted = distance;
            else if (distance - melted < melt) melted = Melt(melted, distance, melt);
        }
        return melted;
    }

    public Vector3 Normal(Vector3 point)
    {
        const float step = 0.003f;
        var slope = new Vector3(
            At(point + new Vector3(step, 0, 0)) - At(point - new Vector3(step, 0, 0)),
            At(point + new Vector3(0, step, 0)) - At(point - new Vector3(0, step, 0)),
            At(point + new Vector3(0, 0, step)) - At(point - new Vector3(0, 0, step)));
        return slope.LengthSquared() < 1e-12f ? Vector3.UnitY : Vector3.Normalize(slope);
    }

    public Vector3 Settle(Vector3 point)
    {
        for (var i = 0; i < 2; i++) point -= Normal(point) * At(point);
        return point;
    }

    /// <summary>Where a line through the point comes out of the clay.</summary>
    public Vector3 Land(Vector3 point, Vector3 outwards)
    {
        for (var i = 0; i < 40; i++) point -= outwards * Math.Clamp(At(point), -0.03f, 0.03f);
        return point;
    }

    public ModelVertex Vertex(Vector3 point, byte slot)
    {
        var vertex = new ModelVertex { Position = Settle(point), Slot = slot };
        vertex.Normal = Vector3.Normalize(Normal(vertex.Position) + Vector3.UnitY * glow);
        Carry(ref vertex);
        return vertex;
    }

    /// <summary>Whether some of the clay follows this bone.</summary>
    public bool Bends(int bone) => clay.Any(one => one.Shape.Bone == bone);

    /// <summary>The last paint that covers the point, else the nearest clay.</summary>
    public byte Slot(Vector3 point)
    {
        for (var i = paint.Length - 1; i >= 0; i--)
            if (paint[i].At(point) < 0) return slots[paint[i].Shape.Slot];
        var (slot, nearest) = (clay[0].Shape.Slot, float.MaxValue);
        foreach (var one in clay)
            if (one.At(point) is var distance && distance < nearest) (slot, nearest) = (one.Shape.Slot, distance);
        return slots[slot];
    }

    /// <summary>The three bones that hold a point most, so that limbs bend softly where they grow together.</summary>
    private void Carry(ref ModelVertex vertex)
    {
        Span<float> hold = stackalloc float[256];
        foreach (var one in clay)
            hold[one.Shape.Bone] = MathF.Max(hold[one.Shape.Bone], MathF.Exp(-MathF.Max(one.At(vertex.Position), 0) / BoneReach));
        (vertex.Bone0, vertex.Weight0) = Strongest(hold);
        (vertex.Bone1, vertex.Weight1) = Strongest(hold);
        (vertex.Bone2, vertex.Weight2) = Strongest(hold);
        var all = vertex.Weight0 + vertex.Weight1 + vertex.Weight2;
        vertex.Weight0 /= all;
        vertex.Weight1 /= all;
        vertex.Weight2 /= all;
    }

    private static (byte Bone, float Weight) Strongest(Span<float> hold)
    {
        var best = 0;
        for (var i = 1; i < hold.Length; i++) if (hold[i] > hold[best]) best = i;
        var weight = hold[best];
        hold[best] = 0;
        return weight > 0.02f ? ((byte)best, weight) : ((byte)0, 0);
    }

    private static float Melt(float a, float b, float melt)
    {
        var share = Math.Clamp(0.5f + 0.5f * (a - b) / melt, 0, 1);
        return float.Lerp(a, b, share) - melt * share * (1 - share);
    }
}
