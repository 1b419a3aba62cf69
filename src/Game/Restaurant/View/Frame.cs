namespace LadleLane.Game;

/// <summary>A rectangle on the ground about its object.</summary>
public sealed class Frame : Behaviour
{
    /// <summary>Width and depth.</summary>
    public Vector2 Size = Vector2.One;

    public bool Holds(Vector3 point) =>
        Object.ToLocal(point) is var local && MathF.Abs(local.X) <= Size.X / 2 && MathF.Abs(local.Z) <= Size.Y / 2;
}
