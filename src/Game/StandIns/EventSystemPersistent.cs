namespace LadleLane.Game;

/// <summary>Lets the player press screens, or not.</summary>
public static class EventSystemPersistent
{
    public static bool IsInputOn { get; private set; } = true;

    public static void ControlInputModelActive(bool active) => IsInputOn = active;
}
