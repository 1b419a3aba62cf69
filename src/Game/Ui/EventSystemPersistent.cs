namespace LadleLane.Game;

/// <summary>Lets the player press screens and street, or not: off while the game shows something of its own.</summary>
public static class EventSystemPersistent
{
    public static void ControlInputModelActive(bool active) => Input.Enabled = active;
}
