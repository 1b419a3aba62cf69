namespace LadleLane.Game;

/// <summary>
/// Puts a class on the main screen. A behaviour gets a button with the place's sign, word, lock and a <see cref="RedDot"/>,
/// named after the class; a widget stands there as it is. Either may hide itself, and the others close up.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OnHudAttribute(HudPlace place) : Attribute
{
    public HudPlace Place => place;
}
