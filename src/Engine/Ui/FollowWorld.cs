namespace LadleLane.Engine;

/// <summary>Keeps a widget over something in the world, such as a cat's speech bubble.</summary>
public sealed class FollowWorld : Behaviour
{
    public SceneObject? Target { get; set; }

    /// <summary>From the target, in the world.</summary>
    public Vector3 Above { get; set; }

    /// <summary>From the projected place, in points of the design canvas.</summary>
    public Vector2 Shift { get; set; }

    protected override void OnEnabled() => Follow();

    protected override void LateUpdate() => Follow();

    private void Follow()
    {
        if (Target is not { IsDestroyed: false } || OrthoCamera.Main is not { } camera) return;
        var place = camera.WorldToScreen(Target.Position + Above) + Shift;
        if (Object.Position.X != place.X || Object.Position.Y != place.Y) Object.Position = new Vector3(place, 0);
    }
}
