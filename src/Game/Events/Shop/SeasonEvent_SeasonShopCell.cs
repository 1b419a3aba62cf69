namespace LadleLane.Game;

/// <summary>One good of the exchange: from a level on, and only so often in one run of the event.</summary>
public sealed class SeasonEvent_SeasonShopCell : StallCell
{
    private readonly Festival festival;
    private readonly SeasonEventGood _shopInfo;
    private readonly Panel levelTag = new("levelTag", Looks.Pill) { Anchor = Anchor.TopLeft, Offset = new Vector2(8), Fit = true };
    private readonly CornerLock goLock = new("goLock");

    public SeasonEvent_SeasonShopCell(Festival festival, SeasonEventGood good) : base($"good {good.Id}")
    {
        this.festival = festival;
        _shopInfo = good;
        Add(levelTag).Add(new Label("textLimitLevel", $"Lv.{good.PurchaseLimitLevel}") { LetterSize = 28, Colour = Tone.White });
        levelTag.Size = new Vector2(26, 6);
        Button.Add(goLock);
        Button.Clicked += OnClick;
    }

    public void RefreshUI()
    {
        RefreshLimitInfo();
        RefreshRewardInfo();
    }

    public void RefreshLimitInfo()
    {
        var bought = festival.Record.GetPurchasedCountByShopId(_shopInfo.Id);
        var isLocked = festival.CheckExchange(_shopInfo) == ExchangeRefusal.Level;
        ShowCount("event_shop_bought", bought, _shopInfo.PurchaseLimitCount);
        goLock.SetActive(isLocked);
        levelTag.Look = new PanelLook(isLocked ? Tone.Of("soil") : festival.Theme.Accent, 24);
        Button.Colour = !isLocked && bought < _shopInfo.PurchaseLimitCount ? ButtonColour.Green : ButtonColour.Grey;
    }

    public void RefreshRewardInfo()
    {
        Show(_shopInfo.RewardItemId, _shopInfo.RewardItemAmount);
        Button.Price = TextSpriteUtil.WithIconOf(_shopInfo.CostItemId, _shopInfo.CostItemAmount);
    }

    public void OnClick()
    {
        var refusal = festival.CheckExchange(_shopInfo);
        if (refusal == ExchangeRefusal.Level)
            MessagePopup.ShowString(TextUtil.Format("event_exchange_not_enough_level_toast", festival.Record.level));
        if (refusal == ExchangeRefusal.Price) MessagePopup.Show(_shopInfo.CostItemId == "gem" ? "Insufficient_Gem" : "insufficient_candy");
        if (festival.Exchange(_shopInfo)) HandOver(_shopInfo.RewardItemId, _shopInfo.RewardItemAmount, eSFX.SFX_Reward_LuckyCat);
    }
}
