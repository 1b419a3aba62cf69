namespace LadleLane.Game;

public sealed partial class UserInfo
{
    private const int FountainIsFull = 5;

    public event VoidDelegate? OnChangedFountainCoinCount;

    private static int FountainRefillMinutes => DefaultUtil.GetDefaultIntValue("fountain_coin_refill_time");

    /// <summary>Puts in what has come meanwhile.</summary>
    public void RefreshFountainCoinCount()
    {
        if (data.fountainCoinCount >= DefaultUtil.GetDefaultIntValue("fountain_coin_max")) return;
        var missing = FountainIsFull - data.fountainCoinCount;
        var arrived = Refill.Arrived(data.fountainCoinTimestamp, FountainRefillMinutes, missing);
        if (arrived > 0) AddFountainCoin(arrived, ignoreMaximum: false, restartClock: true);
    }

    public void AddFountainCoin(int count, bool ignoreMaximum, bool restartClock)
    {
        Refill.RefuseNegative(count);
        data.fountainCoinCount += ignoreMaximum ? count : Refill.Fitting(count, data.fountainCoinCount, FountainIsFull);
        if (restartClock || data.fountainCoinCount >= FountainIsFull) data.fountainCoinTimestamp = 0;
        RefreshFountainTimeStamp();
        OnChangedFountainCoinCount.Raise();
    }

    /// <param name="count">0 or below: what is used up.</param>
    public void ConsumeFountainCoin(int count)
    {
        Refill.RefusePositive(count);
        data.fountainCoinCount += count;
        Deeds.Report(MissionType.Fountain);
        RefreshFountainTimeStamp();
        data.fountainPlayedCount -= count;
        OnChangedFountainCoinCount.Raise();
        NotificationController.ScheduledTransferNotification(NotificationController.eNotiType.Fountain);
    }

    /// <summary>Sets when the next coin comes; false when that is known already or none is missing.</summary>
    public bool RefreshFountainTimeStamp()
    {
        if (data.fountainCoinCount >= FountainIsFull || data.fountainCoinTimestamp != 0) return false;
        data.fountainCoinTimestamp = Refill.NextAfter(FountainRefillMinutes);
        return true;
    }
}
