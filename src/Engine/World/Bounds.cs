namespace LadleLane.Engine;

/// <summary>An upright box in the world: what a building covers, what a path search looks at anew.</summary>
/// <param name="Extents">Half of its size on each axis.</param>
public readonly record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public Vector3 Min => Center - Extents;

    public Vector3 Max => Center + Extents;

    public bool Overlaps(Bounds other) => Vector3.LessThanAll(Vector3.Abs(Center - other.Center), Extents + other.Extents);

    /// <summary>The smallest upright box round a collider, however it is turned.</summary>
    public static Bounds Of(BoxCollider collider)
    {
        var (half, world) = (collider.Size / 2, collider.Object.World);
        var extents = Vector3.Abs(Vector3.TransformNormal(half with { Y = 0, Z = 0 }, world))
            + Vector3.Abs(Vector3.TransformNormal(half with { X = 0, Z = 0 }, world))
            + Vector3.Abs(Vector3.TransformNormal(half with { X = 0, Y = 0 }, world));
        return new Bounds(Vector3.Transform(collider.Center, world), extents);
    }
}
