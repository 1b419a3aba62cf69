namespace LadleLane.Engine;

/// <summary>A flat piece of ground that can be walked on: Size is its width and depth, turned with its object.</summary>
public class WalkableArea : Behaviour
{
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Gives a test for whether a point of the ground lies inside it, margin included.</summary>
    internal Func<Vector2, bool> HoldsWithin(float margin)
    {
        if (!Matrix4x4.Invert(Object.World, out var toLocal)) return _ => false;
        var half = Size / 2 + new Vector2(margin / Object.WorldScale.X, margin / Object.WorldScale.Z);
        return point => Vector3.Transform(new Vector3(point.X, 0, point.Y), toLocal) is var local
            && MathF.Abs(local.X) <= half.X && MathF.Abs(local.Z) <= half.Y;
    }
}

/// <summary>Something that stands in the way.</summary>
public sealed class Obstacle : WalkableArea;

/// <summary>Ground that walkers keep off unless they are going there or the way round is long. It opens none by itself.</summary>
public sealed class ElbowRoom : WalkableArea;
