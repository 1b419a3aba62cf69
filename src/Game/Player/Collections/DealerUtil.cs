namespace LadleLane.Game;

/// <summary>The dealer's goods: what there is, and how it is bought.</summary>
public static class DealerUtil
{
    public const int Tutorial = 36000;

    public static event Action? OnPaidInGems;

    public static bool CompleteTutorial => TutorialUtil.HasClearedTutorial(Tutorial);

    public static bool PlayingFirstTutorial => TutorialProcessor.CurrTutorialInfo?.Id == Tutorial;

    public static DealerInfo? GetDealerInfo(int idx) => TableDataManager.dicDealerInfo.Values.FirstOrDefault(row => row.Index == idx);

    public static IEnumerable<DealerInfo> GetAllDealerInfoWithByItemType(int type) =>
        TableDataManager.dicDealerInfo.Values.Where(row => row.Type == type);

    /// <summary>So many useful goods of a type, in any order; all of them when there are fewer.</summary>
    public static List<DealerInfo> GetRandomDealerInfo(int type, int count) =>
        [.. GetAllDealerInfoWithByItemType(type).Where(IsOfUse).ToList().ShuffleEx().Take(count)];

    /// <summary>An outfit can't grow beyond its last level, and who needs no films any more needs no tickets for them.</summary>
    public static bool IsOfUse(DealerInfo row) =>
        row.ItemId == "ads_ticket" ? !UserData.Shop.AdSkip : !UserData.Equipment.IsAtTop(row.ItemId);

    /// <summary>Until fresh goods come; below zero once they are due.</summary>
    public static TimeSpan GetExpiredResetTime() =>
        UserData.Info.NextResetDealerTimestamp is >= 1 and var due ? due.ToDateTime() - TimeUtil.Now : TimeSpan.Zero;

    [Reminds]
    public static ReminderTime Reminder() => new(NotificationController.eNotiType.Dealer, GetExpiredResetTime, () => CompleteTutorial);

    public static StatusCode CanPurchase(int idx)
    {
        if (!UserData.Dealer.CanPurchase(idx) || GetDealerInfo(idx) is not { } row) return StatusCode.ALREADY_UNLOCK;
        return (DealerBuyType)row.BuyType == DealerBuyType.ADS || UserData.Info.Gem >= row.BuyCost ? StatusCode.OK : StatusCode.GEM_LACK;
    }

    /// <summary>A film has been watched by now, where that is the price.</summary>
    public static void Purchase(int idx)
    {
        if (!UserData.Dealer.CanPurchase(idx) || GetDealerInfo(idx) is not { } row) return;
        if (!Enum.IsDefined((DealerBuyType)row.BuyType) || !RewardTransactor.CanGrant(new RewardData(row.ItemId, row.Count)))
            throw new ArgumentOutOfRangeException(nameof(idx), idx, "These goods can't be sold");
        if ((DealerBuyType)row.BuyType == DealerBuyType.GEM) PayGems(row);
        UserData.Dealer.Purchase(idx);
    }

    [FreshStart]
    public static void Reset() => OnPaidInGems = null;

    private static void PayGems(DealerInfo row)
    {
        RewardTransactor.Transact(new RewardData("gem", -row.BuyCost), new LogData("PURCHASE_DEALER_ITEM", row.Index.ToString()));
        OnPaidInGems.Raise();
        CloudServicesController.LogEvent("DEALER", "dealer_id", row.Index.ToString());
    }
}
