namespace LadleLane.Engine;

/// <summary>An upright box in the world: what a building covers, what a path search looks at anew.</summary>
/// <param name="Extents">Half of its size on each axis.</param>
public readonly record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public Vector3 Min => Center - Extents;

    public Vector3 Max => Center + Extents;
}
