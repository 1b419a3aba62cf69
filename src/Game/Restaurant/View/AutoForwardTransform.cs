namespace LadleLane.Game;

/// <summary>Turns its object to the viewer.</summary>
public sealed class AutoForwardTransform : Behaviour
{
    protected override void OnEnabled() => Face();

    protected override void LateUpdate() => Face();

    private void Face()
    {
        if (MainCameraController.Instance?.camera is { } camera && Object.Rotation != camera.Object.Rotation) Object.Rotation = camera.Object.Rotation;
    }
}
