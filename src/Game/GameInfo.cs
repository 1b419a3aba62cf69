namespace LadleLane.Game;

public static class GameInfo
{
    public const string Title = "Ladle Lane";
}
