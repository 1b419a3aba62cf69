namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static partial class SeasonEventUtil
{
    public static Task Initialize(CancellationToken token) => Task.CompletedTask;
}
