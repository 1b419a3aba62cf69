namespace LadleLane.Game;

/// <summary>The reward passes, as the rest of the game needs them.</summary>
public static class PassUtil
{
    public static Task Initialize(CancellationToken token) => UserData.Pass.TidyData(token);

    public static void ResetPass(int groupId) => UserData.Pass.GetPassGroup(groupId)?.ResetGroup();
}
