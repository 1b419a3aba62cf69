namespace LadleLane.Game;

/// <summary>One of the dealer's goods, with its price.</summary>
public sealed partial class DealerShopSlot
{
    /// <summary>The goods that the dealer's lesson gives away.</summary>
    private const int Sample = 1;

    private Action<AllItemInfo>? OnInfoClickedAction;

    public int idx { get; private set; }

    private DealerInfo Row => DealerUtil.GetDealerInfo(idx)!;

    private AllItemInfo Item => NItemUtil.GetItemInfo(Row.ItemId)!;

    private bool CostsGems => (DealerBuyType)Row.BuyType == DealerBuyType.GEM;

    private bool IsFree => idx == Sample && DealerUtil.PlayingFirstTutorial;

    public void Init(int idx, Action<AllItemInfo> onInfoClicked)
    {
        this.idx = idx;
        OnInfoClickedAction = onInfoClicked;
        AssetAddressUtil.LoadBundleSpriteApply(icon, Item.ItemIconImage);
        count.SetCatText("×" + TextUtil.ToCurrencyString(Row.Count));
        discountObject.SetActive(Row.Discount != 0);
        discount.SetCatText($"{Row.Discount}%\noff");
        purchaseButton.Mark(idx == Sample ? "dealer_slot_ads" : "");
        RefreshPrice();
    }

    public void RefreshPrice()
    {
        var isSold = UserData.Dealer.HasPurchased(idx);
        purchased.SetActive(isSold);
        icon.Alpha = isSold ? 0.4f : 1;
        _adsTicket.SetActive(!CostsGems && !isSold);
        purchaseButton.Interactable = !isSold;
        purchaseButton.Colour = DealerUtil.CanPurchase(idx) != StatusCode.OK ? ButtonColour.Grey
            : CostsGems || IsFree ? ButtonColour.Green : ButtonColour.Orange;
        purchaseButton.Text = IsFree ? "FREE"
            : CostsGems ? TextSpriteUtil.ToSpriteText(TextSpriteId.icon_dia, Row.BuyCost, true)
            : TextSpriteUtil.ToSpriteText(TextSpriteId.icon_ads, 1, true);
    }

    public void OnClick()
    {
        if (!CanBuy()) return;
        if (CostsGems) Ask();
        else if (IsFree) CommonClick();
        else RewardedFilm.Show("AD_DEALER", BuyAfterFilm, regret: "Please_Try_Again_Message");
    }

    public void OnClickInfoBtn() => OnInfoClickedAction?.Invoke(Item);

    public void CommonClick()
    {
        if (!CanBuy()) return;
        DealerUtil.Purchase(idx);
        SoundController.PlaySfx(eSFX.SFX_Dealer_Purchase, true);
        EffectController.ShowEffect(Row.ItemId, Row.Count, icon, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        RefreshPrice();
    }

    /// <summary>Tells the player why not.</summary>
    private bool CanBuy()
    {
        var status = DealerUtil.CanPurchase(idx);
        if (status != StatusCode.OK) MessagePopup.ShowString(StatusCodeUtil.GetStatusMessage(status));
        return status == StatusCode.OK;
    }

    private void Ask()
    {
        var name = TextUtil.GetLocalizingText(Item.ItemLocalName);
        var question = TextUtil.Format("noty_purchase_count_message", name, Row.Count);
        if (UserEquipment.RowOf(Row.ItemId) is { } outfit) question += "\n" + Progress(outfit);
        YesOrNoPopupAsync.ShowWithString("Purchase_Message", question, "Yes", "No", () =>
        {
            CommonClick();
            return Task.CompletedTask;
        });
    }

    /// <summary>An outfit takes several copies, and he sells one.</summary>
    private string Progress(BelongingsInfo outfit)
    {
        var record = UserData.Equipment.GetEquipmentById(outfit.ItemId);
        var (held, needed) = (record?.itemCount ?? 0, outfit.CopiesNeeded(record?.upgradeLevel ?? 0));
        return $"<sprite name=hud_belongings> {held}/{needed} <sprite name=arrow_next> {held + Row.Count}/{needed}";
    }

    private void BuyAfterFilm()
    {
        CommonClick();
        UserData.Info.AddCounter("ad_dealer_dia");
    }
}
