namespace LadleLane.Game;

/// <summary>Stands in until there are tutorials that a script could skip.</summary>
public static class Taught
{
    public const int All = int.MaxValue;

    public static Task UpTo(int tutorialId) => Task.CompletedTask;
}
