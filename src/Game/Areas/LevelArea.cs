namespace LadleLane.Game;

/// <summary>A part of the street as it looks when it is open, and while it isn't.</summary>
public sealed class LevelArea : Behaviour
{
    public int area;
    public SceneObject? isOn;
    public SceneObject? isOff;
}
