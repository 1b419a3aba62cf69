namespace LadleLane.Engine;

/// <summary>A flat piece of ground that can be walked on: Size is its width and depth, turned with its object.</summary>
public class WalkableArea : Behaviour
{
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Grown by a margin, does it hold the point?</summary>
    internal bool Holds(Vector3 point, float margin)
    {
        var local = Object.ToLocal(point);
        var scale = Object.WorldScale;
        return MathF.Abs(local.X) <= Size.X / 2 + margin / scale.X && MathF.Abs(local.Z) <= Size.Y / 2 + margin / scale.Z;
    }
}

/// <summary>Something that stands in the way.</summary>
public sealed class Obstacle : WalkableArea;
