namespace LadleLane.Game;

/// <summary>
/// Marks a static method that opens a small game and is done when the game is at its busiest.
/// The benchmark counts the frames of the next five seconds, and then hides the popup.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BenchedAttribute(string popupName, string moment) : Attribute
{
    public string PopupName => popupName;

    /// <summary>Goes on from "frames a second".</summary>
    public string Moment => moment;

    public static IEnumerable<(Func<object?> Open, BenchedAttribute Game)> All => Tagged<BenchedAttribute>.Methods;
}
