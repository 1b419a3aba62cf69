namespace LadleLane.Game;

/// <summary>Stands in until animal friends walk through the restaurant.</summary>
public static partial class AnimalFriendUtil
{
    public static Task SpawnNewPurchaseAnimalFriend(string itemId, int count) => Task.CompletedTask;
}
