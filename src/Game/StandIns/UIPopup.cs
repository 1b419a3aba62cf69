namespace LadleLane.Game;

/// <summary>No popup can be open yet; the popup framework replaces this.</summary>
public static class UIPopup
{
    /// <summary>Whether the popup of that name is on the screen or on its way there.</summary>
    public static bool IsShowing(string name) => false;
}
