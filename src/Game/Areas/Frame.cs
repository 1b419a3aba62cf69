namespace LadleLane.Game;

/// <summary>The size of a rectangle drawn on the ground: its width and depth.</summary>
public sealed class Frame : Behaviour
{
    public Vector2 Size = Vector2.One;
}
