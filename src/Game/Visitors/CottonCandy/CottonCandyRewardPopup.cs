namespace LadleLane.Game;

/// <summary>The seller's takings, and three times as much after a film.</summary>
[Popup(CottonCandyRewardPopup.popupName)]
public sealed class CottonCandyRewardPopup : UIPopupCommon
{
    public const string popupName = "CottonCandyReward Popup";

    private const int Servings = 60, WithFilm = 3;

    private readonly VisitorCard card = new("cotton_candy_popup_title", "Friend_Seller");
    private Label txtItemCount = null!;
    private TextButton rtClaimNormalBtn = null!, rtClaimAdBtn = null!;

    /// <summary>Fixed when the popup opens; none once it is paid.</summary>
    private RewardData? reward;

    [Shown(popupName)]
    public static async Task<CottonCandyRewardPopup> Show()
    {
        var (takings, popup) = await UIPopupCommonExtensions.Show<CottonCandyRewardPopup>(popupName);
        takings.Init();
        popup.Show();
        return takings;
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        reward = new RewardData("gold", Visits.Income * Servings);
        txtItemCount.SetCatText(TextUtil.ToCurrencyString(reward.ItemCount));
        card.Play("Selling");
    }

    public void OnClickReceive() => Claim(1);

    public void OnClickReceiveX2() => RewardedFilm.Show("AD_SUGAR", ClaimAfterFilm, regret: "Please_Try_Again_Message");

    public void Claim(int multi)
    {
        if (reward is not { } gold) return;
        reward = null;
        gold.ItemCount *= multi;
        RewardTransactor.Transact(gold, new LogData(LogData.Category.COTTON_CANDY, ""));
        AnimalFriendUtil.ResetCottonCandyRewardTime();
        var pressed = multi == 1 ? rtClaimNormalBtn : rtClaimAdBtn;
        EffectController.ShowEffect(EffectItemType.GOLD, gold.ItemCount, pressed, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(eSFX.SFX_RewardFX_Gold, true);
        Popup.Hide();
    }

    protected override void Build()
    {
        AddCard(card);
        card.Window.ViewHeight = 2.25f;
        card.Window.Focus = new Vector3(0, 0.92f, 0);
        card.AddWords("talk").Localise("seller_takings");
        txtItemCount = card.AddGold("txtItemCount");
        rtClaimNormalBtn = card.AddButton("claimBtn", "take", OnClickReceive);
        rtClaimAdBtn = card.AddFilmButton("adClaimBtn", $"<sprite name=icon_gold>X{WithFilm}", OnClickReceiveX2);
    }

    private void ClaimAfterFilm()
    {
        Claim(WithFilm);
        UserData.Info.AddCounter("ad_cotton_candy");
    }
}
