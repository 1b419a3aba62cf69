namespace LadleLane.Game;

/// <summary>Why a good can't be exchanged now.</summary>
public enum ExchangeRefusal { None, Level, SoldOut, Price }

/// <summary>What an event gives: the steps of its pass, its days and the goods of its exchange.</summary>
public sealed partial class Festival
{
    /// <summary>In the order in which they are reached: a step that the table has gained since lies last in the save.</summary>
    public IReadOnlyList<UPassData> PassSteps => Info?.PassGroupIds is [var groupId, ..] && UserData.Pass.GetPassGroup(groupId) is { } pass
        ? [.. pass.listPassData.OrderBy(step => step.Info?.CompleteValue)]
        : [];

    /// <summary>Looking it up counts today.</summary>
    public USeasonEventAttendance Attendance => UserData.SeasonEventAttendance.GetAttendanceData(AttendanceId);

    public IEnumerable<SeasonEventAttendanceData> Days =>
        TableDataManager.dicSeasonEventAttendanceData.Values.Where(day => day.GroupId == AttendanceId);

    public bool RewardableAnyPass => PassSteps.Any(step => !IsPaid(step) && step.Rewardable);

    public UPassData? NextPaidStep => PassSteps.FirstOrDefault(step => IsPaid(step) && !step.rewarded);

    public bool RewardableAnyAttendance => Days.Any(Attendance.CanReward);

    public bool CanPurchaseAnyShop => FilmsLeft > 0 || SeasonEventUtil.CanPurchaseAnySeasonShop(Uid);

    private int AttendanceId => Info?.AttendanceId ?? 0;

    public static bool IsPaid(UPassData step) => step.Info?.IsPaid == 1;

    /// <summary>Bought in an earlier run, it no longer counts.</summary>
    public bool IsPassOwned(string package) => ShopUtil.GetPurchaseCount(package, Record.start_time) > 0;

    /// <summary>Paid steps within reach need no press once their package has been bought during this run of the event.</summary>
    public void PaidRewardedCheck()
    {
        foreach (var step in PassSteps.Where(step => IsPaid(step) && step.Rewardable))
        {
            var package = step.Info!.PaidId ?? "";
            if (!IsPassOwned(package)) continue;
            step.ClaimReward();
            if (step.rewarded) Report("pass_inapp", ("pid", package));
        }
    }

    public ExchangeRefusal CheckExchange(SeasonEventGood good) =>
        Record.level < good.PurchaseLimitLevel ? ExchangeRefusal.Level
        : Record.GetPurchasedCountByShopId(good.Id) >= good.PurchaseLimitCount ? ExchangeRefusal.SoldOut
        : Owned(good.CostItemId) < good.CostItemAmount ? ExchangeRefusal.Price
        : ExchangeRefusal.None;

    public bool Exchange(SeasonEventGood good)
    {
        if (CheckExchange(good) != ExchangeRefusal.None) return false;
        if (!RewardTransactor.CanGrant(new RewardData(good.RewardItemId, good.RewardItemAmount))) return false;
        var reason = "SEASON_SHOP_PURCHASE_" + good.Id;
        Transact(good.CostItemId, -good.CostItemAmount, reason);
        Record.AddPurchasedSeasonShopId(good.Id);
        Transact(good.RewardItemId, good.RewardItemAmount, reason);
        Report("shop", ("id", good.Id));
        return true;
    }

    private static double Owned(string itemId) => itemId == "gem" ? UserData.Info.Gem : UserData.Inventory.GetItemCount(itemId);
}
