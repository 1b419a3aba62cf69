namespace LadleLane.Engine;

/// <summary>How far a point lies outside a shape (below zero: inside), which is all that melting needs to know.</summary>
internal sealed class ClayDistance
{
    private readonly ClayShape shape;
    private readonly Matrix4x4 inverse;
    private readonly float scale;
    private readonly Vector2[] outline;

    public ClayDistance(ClayShape shape)
    {
        this.shape = shape;
        Matrix4x4.Invert(shape.Place, out inverse);
        scale = new Vector3(shape.Place.M11, shape.Place.M12, shape.Place.M13).Length();
        outline = shape.Kind >= ClayKind.Turned ? shape.Outline : [];
    }

    public ClayShape Shape => shape;

    /// <summary>The radius around the shape's own middle that holds all of it.</summary>
    public (Vector3 Middle, float Radius) Bounds => (shape.Place.Translation, scale * Reach());

    public float At(Vector3 point)
    {
        var p = Vector3.Transform(point, inverse);
        return scale * shape.Kind switch
        {
            ClayKind.Ball => Ball(p, new Vector3(shape.Numbers[0], shape.Numbers[1], shape.Numbers[2])),
            ClayKind.Limb => Limb(p),
            ClayKind.Box => Box(p),
            ClayKind.Turned => Inside(new Vector2(new Vector2(p.X, p.Z).Length(), p.Y)),
            _ => Slab(p),
        };
    }

    private static float Ball(Vector3 p, Vector3 radii)
    {
        var near = (p / radii).Length();
        var slope = (p / (radii * radii)).Length();
        return slope < 1e-6f ? -MathF.Min(radii.X, MathF.Min(radii.Y, radii.Z)) : near * (near - 1) / slope;
    }

    private float Limb(Vector3 p)
    {
        var joints = shape.Numbers;
        var nearest = float.MaxValue;
        for (var i = 0; i + 7 < joints.Length; i += 4)
        {
            Vector3 from = new(joints[i], joints[i + 1], joints[i + 2]),
                segment = new Vector3(joints[i + 4], joints[i + 5], joints[i + 6]) - from;
            var along = Math.Clamp(Vector3.Dot(p - from, segment) / segment.LengthSquared(), 0, 1);
            nearest = MathF.Min(nearest, (p - from - segment * along).Length() - float.Lerp(joints[i + 3], joints[i + 7], along));
        }
        return nearest;
    }

    private float Box(Vector3 p)
    {
        var size = new Vector3(shape.Numbers[0], shape.Numbers[1], shape.Numbers[2]) / 2;
        var round = MathF.Min(shape.Round, MathF.Min(size.X, MathF.Min(size.Y, size.Z)));
        var d = Vector3.Abs(p) - size + new Vector3(round);
        return Vector3.Max(d, Vector3.Zero).Length() + MathF.Min(MathF.Max(d.X, MathF.Max(d.Y, d.Z)), 0) - round;
    }

    private float Slab(Vector3 p)
    {
        var d = new Vector2(Inside(new(p.X, p.Y)) + shape.Round, MathF.Abs(p.Z) - shape.Numbers[0] / 2 + shape.Round);
        return Vector2.Max(d, Vector2.Zero).Length() + MathF.Min(MathF.Max(d.X, d.Y), 0) - shape.Round;
    }

    private float Inside(Vector2 p)
    {
        var nearest = float.MaxValue;
        var inside = false;
        for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
        {
            Vector2 a = outline[i], edge = outline[last] - a, to = p - a;
            var axis = i == 0 && shape.Kind == ClayKind.Turned;
            if (!axis)
                nearest =
                    MathF.Min(
                        nearest, (to - edge * Math.Clamp(Vector2.Dot(to, edge) / MathF.Max(edge.LengthSquared(), 1e-9f), 0, 1)).Length());
            if (a.Y > p.Y != outline[last].Y > p.Y && p.X < edge.X * to.Y / edge.Y + a.X) inside = !inside;
        }
        return inside ? -nearest : nearest;
    }

    private float Reach()
    {
        var numbers = shape.Numbers;
        if (shape.Kind == ClayKind.Ball) return MathF.Max(numbers[0], MathF.Max(numbers[1], numbers[2]));
        if (shape.Kind == ClayKind.Box) return new Vector3(numbers[0], numbers[1], numbers[2]).Length() / 2;
        var reach = 0f;
        if (shape.Kind == ClayKind.Limb)
            for (var i = 0; i < numbers.Length; i += 4)
                reach = MathF.Max(reach, new Vector3(numbers[i], numbers[i + 1], numbers[i + 2]).Length() + numbers[i + 3]);
        foreach (var corner in outline) reach = MathF.Max(reach, corner.Length() + numbers[0]);
        return reach;
    }
}
