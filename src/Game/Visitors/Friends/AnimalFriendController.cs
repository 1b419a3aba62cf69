namespace LadleLane.Game;

/// <summary>Holds the friends that are on the street.</summary>
public sealed class AnimalFriendController : SceneSingletonCanDestroy<AnimalFriendController>
{
    /// <summary>The owned friends have come out.</summary>
    public bool HasSummoned { get; set; }

    /// <summary>Copies that were obtained before that. They are owned already, but come with their reveal.</summary>
    public Dictionary<string, int> Early { get; } = [];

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
