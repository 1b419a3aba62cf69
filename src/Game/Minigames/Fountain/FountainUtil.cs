namespace LadleLane.Game;

/// <summary>The rules of the wishing fountain: coins come back on a clock, and each one that lands pays a prize.</summary>
public static class FountainUtil
{
    private const string GoldRow = "gold";
    private const int GoldTickets = 10;

    public static bool HasCoin => UserData.Info.FountainCoinCount > 0;

    [StartsWithStreet(StreetStep.Features, 2)]
    public static void Initialize()
    {
        TimeUtil.OnOneSecondAction -= OnSecSequence;
        TimeUtil.OnOneSecondAction += OnSecSequence;
    }

    public static void OnSecSequence()
    {
        if (GetRemainCompleteTime() <= TimeSpan.Zero) UserData.Info.RefreshFountainCoinCount();
    }

    /// <summary>Until the next coin; zero when none is on its way.</summary>
    public static TimeSpan GetRemainCompleteTime() =>
        UserData.Info.FountainCoinTimestamp < 1 ? TimeSpan.Zero : UserData.Info.FountainCoinTimestamp.ToDateTime() - TimeUtil.Now;

    public static int GetMaxCoinCount() => DefaultUtil.GetDefaultIntValue("fountain_coin_max");

    public static TimeSpan GetRemainTime_ForMax()
    {
        var afterTheNext = GetMaxCoinCount() - UserData.Info.FountainCoinCount - 1;
        return GetRemainCompleteTime() + TimeSpan.FromMinutes(afterTheNext * DefaultUtil.GetDefaultIntValue("fountain_coin_refill_time"));
    }

    [Reminds]
    public static ReminderTime Reminder() => new(
        NotificationController.eNotiType.Fountain, GetRemainTime_ForMax, () => GetRemainCompleteTime() > TimeSpan.Zero);

    /// <summary>Draws a prize and changes nothing. No item when the table has nothing to give.</summary>
    public static (string? ItemId, double Amount) GetRandomReward() => RewardAt(Chance.Value);

    /// <summary>Uses a coin and pays its prize, both or neither.</summary>
    public static (string ItemId, double Amount)? Redeem()
    {
        if (!HasCoin || GetRandomReward() is not ({ } itemId, var amount)) return null;
        UserData.Info.ConsumeFountainCoin(-1);
        RewardTransactor.Transact(new RewardData(itemId, amount), new LogData("FOUNTAIN", ""));
        return (itemId, amount);
    }

    /// <param name="roll">From 0 up to, but not including, 1.</param>
    internal static (string? ItemId, double Amount) RewardAt(float roll)
    {
        var total = TableDataManager.dicFountain.Values.Sum(row => row.Weighted);
        var reached = 0;
        foreach (var (key, row) in TableDataManager.dicFountain)
        {
            reached += row.Weighted;
            if ((float)reached / total > roll) return (row.ItemId, AmountOf(key, row));
        }
        return (null, 0);
    }

    private static double AmountOf(string key, Fountain row) =>
        key == GoldRow ? FoodUtil.GetGoldTicketPrice() * GoldTickets : Chance.Range(row.MinCount, row.MaxCount);
}
