namespace LadleLane.Game;

/// <summary>The shop packages that were bought, and what they still bring day by day.</summary>
public sealed partial class UserShop : UserBase
{
    private const string AdRemoval = "shop_remove_ad_step_3";

    public event VoidDelegate? OnPurchaseListChanged;
    public event VoidDelegate? OnChangedSkipAds;

    public override string keyName => "UShopGroup";

    /// <summary>The player need not watch films any more.</summary>
    public bool AdSkip { get; private set; }

    public List<UPurchaseData> ListPurchase { get; private set; } = [];

    public List<UMonthlyData> ListMonthly { get; private set; } = [];

    public TimeSpan GetMonthProductRemainTime(string shopIdx) => FindMonthly(shopIdx)?.RemainTime ?? TimeSpan.Zero;

    public void RefreshAdSkip()
    {
        AdSkip = ListPurchase.Exists(purchase => purchase.shop_idx == AdRemoval);
        OnChangedSkipAds.Raise();
    }

    public override string ToString() => SaveJson.Write(new UShopGroup
    {
        ad_skip = AdSkip,
        purchases = SaveJson.Write(ListPurchase),
        monthlies = SaveJson.Write(ListMonthly),
        orders = grantedOrders,
    });

    public override Action Read(string text)
    {
        var read = SaveJson.Read<UShopGroup>(text);
        var purchases = SaveJson.ReadNested<UPurchaseData>(read.purchases);
        var monthlies = SaveJson.ReadNested<UMonthlyData>(read.monthlies);
        return () =>
        {
            AdSkip = read.ad_skip;
            ListPurchase = purchases;
            ListMonthly = monthlies;
            grantedOrders = read.orders;
        };
    }

    protected override void InitData()
    {
        AdSkip = false;
        ListPurchase = [];
        ListMonthly = [];
        grantedOrders = [];
    }

    protected override void OnLoaded()
    {
        TimeUtil.OnDayAction -= CheckToday;
        TimeUtil.OnDayAction += CheckToday;
        RefreshAdSkip();
        CheckDailyReward();
    }

    /// <summary>A month that was bought while the clock was behind would be over as soon as it is right again, so it moves along.</summary>
    public override void MendTimes()
    {
        if (UserData.Info.TakeClockReturn() is not var (behindSince, behindUntil, by)) return;
        foreach (var monthly in ListMonthly.Where(month => month.start_time >= behindSince && month.start_time <= behindUntil))
            (monthly.start_time, monthly.end_time) = (monthly.start_time + by, monthly.end_time + by);
    }

    private static void CheckToday() => UserData.Shop.CheckDailyReward();

    private UMonthlyData? FindMonthly(string shopIdx) => ListMonthly.Find(monthly => monthly.shop_idx == shopIdx);
}
