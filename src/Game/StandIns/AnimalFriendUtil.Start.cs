namespace LadleLane.Game;

/// <summary>Stands in until the feature starts with the street.</summary>
public static partial class AnimalFriendUtil
{
    public static Task Initialize(CancellationToken token) => Task.CompletedTask;
}
