namespace LadleLane.Game;

/// <summary>A decoration's model does something only while it stands in its place, not while it is tried out in another.</summary>
public class CustomDecoObjectBase : Behaviour
{
    public bool isActive;

    public void SetBaseActive(bool on)
    {
        if (on == isActive) return;
        isActive = on;
        if (Object.Get<InteractiveBase>() is not { } interactive) return;
        if (on)
        {
            interactive.ResetCTS();
            InteractiveDecoController.Instance?.Add(interactive);
        }
        else
        {
            interactive.CancelCTS();
            InteractiveDecoController.Instance?.Remove(interactive);
        }
    }
}
