namespace LadleLane.Game;

/// <summary>What holds for every press: whether it counts, and how far it may wander before it is a drag.</summary>
public sealed class EventSystemPersistent : SceneSingletonPersistent<EventSystemPersistent>
{
    private const float inchToCm = 2.54f;

    public float dragThresholdCM = 0.5f;

    /// <summary>Off while the game shows something of its own: neither screens nor street can be pressed.</summary>
    public static void ControlInputModelActive(bool active) => Input.Enabled = active;

    /// <summary>A hand trembles by the same length in every window, however small the picture in it is.</summary>
    public void SetDragThreshold() => Input.DragThreshold = (int)(dragThresholdCM * Device.DotsPerInch / inchToCm) / DesignCanvas.Scale;

    protected override void Update() => SetDragThreshold();
}
