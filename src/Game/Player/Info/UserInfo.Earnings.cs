namespace LadleLane.Game;

public sealed partial class UserInfo
{
    public void KeepEarning(RewardData reward, LogData reason) => this.Keep(saved =>
    {
        Currencies.Find(reward.ItemId)?.Add(saved, reward.ItemCount);
        if (reason.subCategory == nameof(LogData.SubCategory.LUCKY_CAT_COLLECT)) saved.data.luckyCatGold = 0;
    });

    /// <summary>By what the offer for the time away was reckoned; 0 when it has been taken.</summary>
    public void KeepOffer(double price)
    {
        data.offeredPrice = price;
        this.Keep(saved => saved.data.offeredPrice = price);
    }

    /// <summary>The time for which the street has earned is not paid again, and the lucky cat goes on collecting.</summary>
    private void KeepTime(UInfoData saved)
    {
        saved.luckyCatGold = Math.Max(saved.luckyCatGold, data.luckyCatGold);
        (saved.last_played_timestamp, saved.updateAt) = (data.last_played_timestamp, data.updateAt);
    }
}
