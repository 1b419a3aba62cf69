namespace LadleLane.Engine;

/// <summary>Keeps a widget over something in the world, such as a cat's speech bubble.</summary>
public sealed class FollowWorld : Behaviour
{
    public SceneObject? Target { get; set; }

    protected override void OnEnabled() => Follow();

    protected override void LateUpdate() => Follow();

    private void Follow()
    {
        if (Target is not { IsDestroyed: false } || OrthoCamera.Main is not { } camera) return;
        var place = camera.WorldToScreen(Target.Position);
        if (Object.Position.X != place.X || Object.Position.Y != place.Y) Object.Position = new Vector3(place, 0);
    }
}
