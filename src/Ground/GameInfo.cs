namespace LadleLane.Game;

public static class GameInfo
{
    public const string Title = "Ladle Lane";

    public const string Version = "1.0.0";
}
