namespace LadleLane.Game;

/// <summary>Holds the friends that are on the street.</summary>
public sealed class AnimalFriendController : SceneSingletonCanDestroy<AnimalFriendController>
{
    /// <summary>The owned friends have come out. Whoever is obtained before that comes with them.</summary>
    public bool HasSummoned { get; set; }

    /// <summary>A new friend is being shown, and the next one has to wait.</summary>
    public bool IsRevealing { get; set; }

    /// <summary>Somewhere on open ground.</summary>
    public static SceneObject Place(string address)
    {
        var friend = Props.Make(address, Instance!.Object);
        friend.Position = GameController.GetRandomWalkablePos();
        return friend;
    }
}
