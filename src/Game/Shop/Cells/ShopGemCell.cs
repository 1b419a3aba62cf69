namespace LadleLane.Game;

/// <summary>Sells gems through the store, or gives a few for a film once a day.</summary>
public sealed partial class ShopGemCell : Panel
{
    private const string WatchedToday = "shop_gem_ads_count";
    private const int FilmGems = 10;

    private readonly ShopPackageInfo shopPackageInfo;

    public ShopGemCell(string shopPackageInfoId) : base(shopPackageInfoId, Looks.Cell)
    {
        shopPackageInfo = ShopUtil.GetShopPackageInfo(shopPackageInfoId)!;
        if (Payment is not (PaymentType.Store or PaymentType.Film)) throw new ArgumentException("ERR");
        Build();
    }

    private PaymentType Payment => (PaymentType)shopPackageInfo.PaymentType;

    private string Gems =>
        TextSpriteUtil.ToSpriteText(
            TextSpriteId.icon_dia, ShopUtil.GetContents(shopPackageInfo.ShopRewardIdList).First().ShopRewardCount, true);

    private static bool HasWatched => UserData.Info.GetDailyContentsCount(WatchedToday) > 0;

    public static TimeSpan GetFreeGemResetTime() => UserData.Info.NextResetDailyContentDataTimestamp is >= 1 and var reset
        ? reset.ToDateTime() - TimeUtil.Now
        : TimeSpan.Zero;

    public void Redraw()
    {
        count.SetCatText(Gems);
        if (Payment == PaymentType.Film) ShowFilm();
        else pruchaseBtn.Price = ShopUtil.GetPriceOrBuy(shopPackageInfo.Id);
        RefreshBonusBanner();
    }

    /// <summary>The first purchase brings its gems twice.</summary>
    public void RefreshBonusBanner()
    {
        goBonusBanner.SetActive(Payment == PaymentType.Store && !ShopUtil.HasRecord_Purchase(shopPackageInfo.Id));
        tmpBonusValue.SetCatText(TextUtil.Format("shop_gem_bonus", Gems));
    }

    public void OnClick()
    {
        if (ShopUtil.IsStoreId(ShopUtil.GetPlatformPid(shopPackageInfo.Id))) ShopUtil.BuyInShop(shopPackageInfo.Id, Redraw).Forget();
        else if (Payment == PaymentType.Film && !HasWatched) RewardedFilm.Show("AD_SHOP", GiveGems);
        else Redraw();
    }

    /// <summary>Each second shows the time left, the end of the day, and a price that has come late.</summary>
    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        TimeUtil.OnOneSecondAction -= Redraw;
        if (!IsActive) return;
        TimeUtil.OnOneSecondAction += Redraw;
        Redraw();
    }

    private void GiveGems()
    {
        UserData.Info.SetDailyContentsCount(WatchedToday, 1);
        RewardTransactor.Transact(new RewardData("gem", FilmGems), new LogData(LogData.Category.SHOP, "SHOP_GEM_AD"));
        UserData.Info.AddCounter("ad_shop_dia");
        EffectController.ShowEffect("gem", FilmGems, this, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(eSFX.SFX_RewardFX_NotGold, true);
        Redraw();
    }
}
