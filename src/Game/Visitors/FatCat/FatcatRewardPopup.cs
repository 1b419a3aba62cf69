namespace LadleLane.Game;

/// <summary>The fat cat pays, however the popup is left, and twice as much after a film.</summary>
[Popup(FatcatRewardPopup.popupName)]
public sealed class FatcatRewardPopup() : FatcatPopup("hud_fat_cat_reward")
{
    public const string popupName = "Fatcat Reward Popup";

    private const int WithFilm = 2;

    private TextButton claim = null!;
    private bool hasCollect;
    private double rewardGold;

    public static bool CanShow => FatCatUtil.CanRewardClaim() || PlatformUtil.IsDev;

    public static async Task Show()
    {
        var (bill, popup) = await UIPopupCommonExtensions.Show<FatcatRewardPopup>(popupName);
        if (!CanShow) return;
        bill.Init();
        popup.Show();
    }

    public void OnClick() => ClaimCommon(1);

    public void OnAdRewardClick()
    {
        claim.Interactable = false;
        RewardedFilm.Show(
            "fatcat", () => ClaimCommon(WithFilm), ended: () => claim.Interactable = true, regret: "Please_Try_Again_Message");
    }

    public void ClaimCommon(int multi)
    {
        if (hasCollect) return;
        hasCollect = true;
        SkipContent();
        UserData.Info.FatCatRewardTimestamp = 0;
        NotificationController.CancelScheduledTransferNotification(NotificationController.eNotiType.FatCat);
        var gold = new RewardData("gold", rewardGold * multi);
        RewardTransactor.Transact(gold, new LogData(LogData.Category.FAT_CAT, LogData.SubCategory.FAT_CAT_REWARD));
        EffectController.ShowEffect(EffectItemType.GOLD, gold.ItemCount, Card, EffectCameraType.CANVAS_TO_WORLD).Forget();
        SoundController.PlaySfx(eSFX.SFX_RewardFX_Gold, true);
        G.Msg.Publish(new GlobalMsg.OnStartFatCatTime());
        Popup.Hide();
    }

    protected override void Build()
    {
        base.Build();
        claim = Card.AddButton("claim", "take", OnClick);
        Card.AddFilmButton("adClaim", $"<sprite name=icon_gold>X{WithFilm}", OnAdRewardClick);
    }

    protected override void OnHide()
    {
        base.OnHide();
        ClaimCommon(1);
    }

    [Shown(popupName)]
    private static Task ShowDue()
    {
        UserData.Info.FatCatRewardTimestamp = TimeUtil.NowUnixSeconds;
        return Show();
    }

    private void Init()
    {
        hasCollect = false;
        claim.Interactable = true;
        rewardGold = FoodUtil.GetMostFoodPrice() * FatCatUtil.FoodCount;
        Say("Fatcat_Get_Content", TextUtil.ToCurrencyString(rewardGold));
        Card.Play("Dance");
    }
}

/// <summary>Is there, with its dot, while the fat cat has a bill to pay.</summary>
[OnHud(HudPlace.FatCatReward)]
public sealed class FatcatRewardPopupButton : PopupOpenButton
{
    protected override Task Open() => FatcatRewardPopup.Show();

    protected override void Start()
    {
        Object.Children.OfType<RedDot>().First().SetActive(true);
        TimeUtil.OnOneSecondAction += Refresh;
        Refresh();
    }

    protected override void OnDestroyed() => TimeUtil.OnOneSecondAction -= Refresh;

    private void Refresh() => Object.SetActive(FatcatRewardPopup.CanShow);
}
