namespace LadleLane.Game;

/// <summary>The dealer's goods of the day. Once a day a film brings others.</summary>
[Popup(DealerPopup.popupName)]
public sealed partial class DealerPopup : UIPopupCommon, IOnClickBack
{
    public const string popupName = "Dealer Popup";
    public const string RefreshKey = "dealer_refresh";

    private CancellationTokenSource? _cts;

    public static int CurRefreshContentCount => UserData.Info.GetDailyContentsCount(RefreshKey);

    public static bool CanRefresh => CurRefreshContentCount < (PlatformUtil.IsDev ? int.MaxValue : 1);

    private IEnumerable<DealerShopSlot> _dealerCells => contentTransform.Children.Cast<DealerShopSlot>();

    [Shown(popupName)]
    public static async Task Show()
    {
        var (dealer, popup) = await UIPopupCommonExtensions.Show<DealerPopup>(popupName);
        dealer.Init();
        await popup.ShowAsync();
    }

    public void Init()
    {
        UserData.Dealer.ResetIfCan();
        goodsDetailView.SetActive(false);
        Refresh();
    }

    /// <summary>Goods that the tables no longer know are left out, and so are those that have become useless since the morning.</summary>
    public void Refresh()
    {
        var goods = UserData.Dealer.GetAllDealerItem()
            .FindAll(offer => DealerUtil.GetDealerInfo(offer.id) is { } row && (offer.purchased || DealerUtil.IsOfUse(row)));
        contentTransform.ShowEach(goods, NewSlot, (slot, offer) => slot.Init(offer.id, ShowDetailView));
        refreshBtn.Enabled = CanRefresh;
        TimeUtil.AutoTimer(DealerUtil.GetExpiredResetTime, ShowTime, ShowExpired, Newest.Renew(ref _cts), TimeSpan.FromSeconds(1)).Forget();
    }

    public void ShowDetailView(AllItemInfo item)
    {
        if ((ItemType)item.ItemType == ItemType.ITEM) BelongingsDetailPopup.Show(item.ItemId, false).Forget();
        else goodsDetailView.Init(item);
    }

    public void OnClickRefresh()
    {
        if (CanRefresh) RewardedFilm.Show("AD_DEALER_REFRESH", Renew);
    }

    public void OnClickBack()
    {
        if (goodsDetailView.ActiveSelf) goodsDetailView.OnClickClose();
        else Popup.Hide();
    }

    protected override void OnShow()
    {
        base.OnShow();
        UserData.Info.OnChangedDia += RefreshSlots;
    }

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Info.OnChangedDia -= RefreshSlots;
        _cts?.Cancel();
    }

    private DealerShopSlot NewSlot() => new($"slot{contentTransform.Children.Count + 1}");

    private void RefreshSlots(double gems)
    {
        foreach (var slot in _dealerCells.Where(slot => slot.ActiveSelf)) slot.RefreshPrice();
    }

    private void Renew()
    {
        UserData.Info.SetDailyContentsCount(RefreshKey, CurRefreshContentCount + 1);
        UserData.Dealer.Reset();
        UserData.Info.AddCounter("ad_dealer_refresh");
        Refresh();
        foreach (var slot in _dealerCells) ButtonAnimationUtil.ButtonAnimation(slot);
        ScreenSound.Card();
    }

    private void ShowTime(TimeSpan left) => expiredTime.SetCatText(ClockText.Hours(left));

    private void ShowExpired() => expiredTime.SetCatText(TextUtil.GetLocalizingText("Sales_Renewal_Message"));
}

/// <summary>Shut until the dealer's lesson is over, or the goods that it gives away could be gone by then.</summary>
[OnHud(HudPlace.Dealer)]
public sealed class DealerPopupButton : PopupOpenButton
{
    protected override Task Open() => DealerUtil.CompleteTutorial ? DealerPopup.Show() : Task.CompletedTask;
}
