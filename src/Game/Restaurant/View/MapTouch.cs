namespace LadleLane.Game;

/// <summary>Tells buildings and other things on the street that a finger went down or up on them.</summary>
public sealed class MapTouch : Behaviour
{
    private MapButton? held;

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
        held = Under(point);
        held?.OnPointerDown();
    }

    private void OnUp(Vector2 point)
    {
        if (held.IsNotNull() && held == Under(point)) held.OnPointerUp();
        held = null;
    }

    private static MapButton? Under(Vector2 point) => Picking.At(point)?.Object.GetAbove<MapButton>();
}
