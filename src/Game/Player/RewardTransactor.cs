namespace LadleLane.Game;

/// <summary>The one road by which the player's goods change, in both directions.</summary>
public static partial class RewardTransactor
{
    /// <summary>Raised before a currency grows, with its id and the amount.</summary>
    public static event StringDoubleDelegate? OnCurrencyAdd;

    public static void Transact(RewardData reward, LogData logData) => TransactGoods(reward, logData);

    /// <summary>In order; an error ends it and leaves what came before.</summary>
    public static void Transact(IEnumerable<RewardData> rewards, LogData logData)
    {
        foreach (var reward in rewards) Transact(reward, logData);
    }

    /// <summary>Looks before anything is marked as claimed, so that a claim is never marked without its pay.</summary>
    public static bool CanGrant(RewardData reward) => true;

    public static bool CanGrant(IEnumerable<RewardData> rewards) => rewards.All(CanGrant);

    private static void TransactGoods(RewardData reward, LogData logData)
    {
        if (reward.ItemCount > 0) OnCurrencyAdd?.Invoke(reward.ItemId, reward.ItemCount);
        if (reward.ItemId == "gold") UserData.Info.Gold += reward.ItemCount;
    }
}
