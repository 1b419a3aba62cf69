namespace LadleLane.Game;

/// <summary>Tells buildings and other things on the street that a finger went down or up on them.</summary>
public sealed class MapTouch : Behaviour
{
    private readonly HashSet<MapButton> held = [];

    protected override void OnEnabled()
    {
        Input.WorldDown += OnDown;
        Input.WorldUp += OnUp;
    }

    protected override void OnDisabled()
    {
        Input.WorldDown -= OnDown;
        Input.WorldUp -= OnUp;
    }

    private void OnDown(Vector2 point)
    {
        // What a finger slid off stays behind until then.
        if (Input.FingersDown == 1) held.Clear();
        if (Under(point) is not { } thing) return;
        held.Add(thing);
        thing.OnPointerDown();
    }

    private void OnUp(Vector2 point)
    {
        if (Under(point) is { } thing && held.Contains(thing)) thing.OnPointerUp();
    }

    private static MapButton? Under(Vector2 point) => Picking.At(point)?.Object.GetAbove<MapButton>();
}
