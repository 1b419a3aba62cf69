namespace LadleLane.Game;

/// <summary>The reward passes, as the rest of the game needs them.</summary>
public static class PassUtil
{
    [StartsWithStreet(StreetStep.Features, 12, IsAwaited = true)]
    public static Task StartWithStreet() => Initialize(GameController.Instance!.Alive);

    public static Task Initialize(CancellationToken token) => UserData.Pass.TidyData(token);

    public static void ResetPass(int groupId) => UserData.Pass.GetPassGroup(groupId)?.ResetGroup();
}
