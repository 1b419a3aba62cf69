namespace LadleLane.Game;

/// <summary>Stands in until friends can be invited.</summary>
public static class FriendsInfoPopup
{
    public static Task Show() => Task.CompletedTask;
}
