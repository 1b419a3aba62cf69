namespace LadleLane.Game;

/// <summary>Turns its object to the viewer.</summary>
public sealed class AutoForwardTransform : Behaviour
{
    private int faced = -1;

    protected override void OnEnabled() => Face();

    protected override void LateUpdate()
    {
        if (Object.Moves != faced) Face();
    }

    /// <summary>The camera never turns, so only the object's own moves can turn it away.</summary>
    private void Face()
    {
        if (MainCameraController.Instance?.camera is not { } camera) return;
        Object.Rotation = camera.Object.Rotation;
        faced = Object.Moves;
    }
}
