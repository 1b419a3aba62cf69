using R3;

namespace LadleLane.Game;

/// <summary>The lucky cat's gold, and several times as much after a film.</summary>
[Popup(LuckyCatInfoPopup.popupName)]
public sealed class LuckyCatInfoPopup : UIPopupCommon
{
    public const string popupName = "Lucky Cat Info Popup";

    /// <summary>Servings that make the largest burst of coins.</summary>
    private const int Shower = 10;

    private const float GlideTime = 0.5f;

    private readonly VisitorCard card = new("hud_lucky_cat", "Lucky_Cat_Figure");
    private Label luckyCatGold = null!, adContentText = null!;
    private TextButton claim = null!, adClaim = null!;

    /// <summary>For whoever is sent here while the cat is filling, the popup would close at once: they are shown the cat instead.</summary>
    public static Task Show()
    {
        if (LuckyCat.Instance is not { IsFull: false } cat) return ShowAnyway();
        MessagePopup.Show("lucky_cat_filling");
        return MainCameraController.Instance?.CameraMoveInversePosition(cat.Object, GlideTime) ?? Task.CompletedTask;
    }

    public static async Task ShowAnyway()
    {
        var (cat, popup) = await UIPopupCommonExtensions.Show<LuckyCatInfoPopup>(popupName);
        cat.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        var rate = LuckyCatUtil.LuckyCatAdsRewardRate;
        claim.Interactable = true;
        luckyCatGold.SetCatText(TextUtil.ToCurrencyString(UserData.Info.LuckyCatGold));
        adContentText.SetCatText(TextUtil.Format("Watch_Ads_Message", rate));
        adClaim.Text = $"<sprite name=icon_gold>X{rate}";
        card.Play("FullCharge_Idle");
    }

    public void ClaimReward() => Claim(1);

    /// <summary>The lesson about it needs no film.</summary>
    public void ClaimAdsReward()
    {
        if (TutorialProcessor.CurrTutorialInfo?.Id == LuckyCat.CollectTutorial)
        {
            Claim(LuckyCatUtil.LuckyCatAdsRewardRate);
            return;
        }
        Promise(true);
        RewardedFilm.Show("AD_LUCKY_CAT", ClaimAfterFilm, ended: () => Promise(false), regret: "Please_Try_Again_Message");
    }

    protected override void Build()
    {
        AddCard(card);
        adContentText = card.AddWords("adContentText");
        luckyCatGold = card.AddGold("luckyCatGold");
        claim = card.AddButton("claim", "take", ClaimReward).Mark("lucky_cat_claim");
        adClaim = card.AddFilmButton("adClaim", "", ClaimAdsReward).Mark("lucky_cat_claim_ads");
        G.Msg.Receive<OnAutoCollect>().Subscribe(_ => Popup.Hide()).RegisterTo(Alive);
    }

    protected override void OnShow()
    {
        base.OnShow();
        UserData.Info.OnChangedLuckyCatGold += Popup.Hide;
    }

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Info.OnChangedLuckyCatGold -= Popup.Hide;
    }

    [Shown(popupName)]
    private static Task ShowFull()
    {
        UserData.Info.LuckyCatGold = Math.Max(UserData.Info.LuckyCatGold, LuckyCatUtil.MaxCollectGold);
        return ShowAnyway();
    }

    private void Promise(bool isWatching)
    {
        claim.Interactable = !isWatching;
        LuckyCat.Instance?.IsPromised = isWatching;
    }

    private void ClaimAfterFilm()
    {
        Claim(LuckyCatUtil.LuckyCatAdsRewardRate);
        UserData.Info.AddCounter("ad_lucky_cat");
    }

    private void Claim(float multiplier)
    {
        Popup.Hide();
        if (LuckyCatUtil.Claim(false, multiplier) is not (> 0 and var gold)) return;
        MessagePopup.ShowString(TextUtil.Format("Get_Gold_Message", TextUtil.ToCurrencyString(gold)));
        EffectController.ShowEffect(EffectItemType.GOLD, Shower * Visits.Income, card, EffectCameraType.OVERLAY_TO_CANVAS).Forget();
        SoundController.PlaySfx(eSFX.SFX_LuckyCat_Collect, true);
    }
}
