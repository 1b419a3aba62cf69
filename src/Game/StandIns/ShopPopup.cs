namespace LadleLane.Game;

/// <summary>Stands in until the shop has its shelves.</summary>
public static class ShopPopup
{
    public static Task Show() => Task.CompletedTask;
}
