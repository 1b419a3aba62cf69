namespace LadleLane.Game;

/// <summary>Offers the gold that the restaurant earned while the player was away, and more of it after a film.</summary>
[Popup(OfflinePopup.popupName)]
public sealed partial class OfflinePopup : UIPopupCommon
{
    public const string popupName = "Offline Popup";

    private const int WithFilm = 3;

    [Shown(popupName)]
    public static async Task<OfflinePopup> Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<OfflinePopup>(popupName);
        page.Init().Forget();
        popup.Show();
        return page;
    }

    public static Task Hide() => Popups.Hide(popupName);

    /// <summary>The offer has grown. It stays where it is, which may be behind its film.</summary>
    public static void Refresh() => Popups.Get(popupName)?.Get<OfflinePopup>()?.Init().Forget();

    public async Task Init()
    {
        await Wait.Until(() => BuffController.Initialized, Alive);
        OfflineUtil.KeepOffer();
        var (minutes, longer) = OfflineUtil.GetOfflineTime();
        var (gold, more) = OfflineUtil.GetRewardData(minutes);
        var time = TimeSpan.FromMinutes(minutes);
        timeText.SetCatText($"{time.Hours:00}H{time.Minutes:00}M");
        content.Localise(minutes >= OfflineUtil.GetMaxOfflineTime() ? "offline_content_limit" : "offline_content");
        rewardCountText.SetCatText(TextUtil.ToCurrencyString(gold));
        ShowBenefit(benefitTimeObject, benefitTimeText, longer);
        ShowBenefit(benefitPriceObject, benefitPriceText, more);
    }

    public void ClaimReward()
    {
        ButtonAnimationUtil.ButtonAnimation(goNormalRewardBtn);
        ClaimCommon(1);
        Popup.Hide();
    }

    /// <summary>A film that isn't seen to its end gives nothing, and the offer stays.</summary>
    public void ClaimAdsReward()
    {
        ButtonAnimationUtil.ButtonAnimation(goAdRewardBtn);
        RewardedFilm.Show("AD_OFFLINE", ClaimAfterFilm, regret: "Please_Try_Again_Message");
    }

    public void ClaimCommon(int multi)
    {
        if (OfflineUtil.Claim(multi) is > 0 and var gold) Pour(gold);
        else Popup.Hide();
    }

    private void ClaimAfterFilm()
    {
        ClaimCommon(WithFilm);
        Popup.Hide();
        UserData.Info.AddCounter("ad_offline_gold");
    }

    private void Pour(double gold)
    {
        EffectController.ShowEffect(EffectItemType.GOLD, gold, goldTransform, EffectCameraType.CANVAS_TO_WORLD).Forget();
        SoundController.PlaySfx(eSFX.SFX_RewardFX_Gold, true);
    }

    private static void ShowBenefit(Widget row, Label text, float percent)
    {
        row.SetActive(percent > 1);
        text.SetCatText("x" + (1 + percent * 0.01f).ToString("F2"));
    }
}

/// <summary>Opens the offer again.</summary>
public sealed class OfflinePopupButton : PopupOpenButton
{
    protected override Task Open() => OfflinePopup.Show();
}
