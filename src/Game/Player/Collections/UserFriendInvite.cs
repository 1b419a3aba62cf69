namespace LadleLane.Game;

/// <summary>How often a reward for inviting friends was received, as the server tells it.</summary>
public sealed record InviteRewardSchema(int idx, int receivedCount);

public sealed class UFriendInviteReward
{
    public UFriendInviteReward()
    {
    }

    public UFriendInviteReward(InviteRewardSchema schema)
    {
        idx = schema.idx;
        receivedCount = schema.receivedCount;
    }

    public int idx { get; set; }
    public int receivedCount { get; set; }
}

/// <summary>How the invites stand in the save. The list is a text inside the text.</summary>
public sealed class UFriendInvite
{
    public int inviteCount { get; set; }
    public string listRewarded { get; set; } = "";
}

/// <summary>How many friends the player has invited, and how often each reward for it was received.</summary>
public sealed class UserFriendInvite : UserBase
{
    public override string keyName => "UserFriendInvite";

    public int inviteCount { get; private set; }

    public List<UFriendInviteReward> rewarded { get; private set; } = [];

    public int GetReceivedCount(int idx) => rewarded.Find(reward => reward.idx == idx)?.receivedCount ?? 0;

    /// <summary>The server does the counting.</summary>
    public void Follow(int invited, IEnumerable<InviteRewardSchema> received) =>
        Take(invited, [.. received.Select(schema => new UFriendInviteReward(schema))]);

    public override string ToString() =>
        SaveJson.Write(new UFriendInvite { inviteCount = inviteCount, listRewarded = SaveJson.Write(rewarded) });

    public override Action Read(string text)
    {
        var read = SaveJson.Read<UFriendInvite>(text);
        var rewards = SaveJson.ReadNested<UFriendInviteReward>(read.listRewarded);
        return () => Take(read.inviteCount, rewards);
    }

    protected override void InitData() => Take(0, []);

    private void Take(int invited, List<UFriendInviteReward> rewards)
    {
        inviteCount = invited;
        rewarded = rewards;
    }
}
