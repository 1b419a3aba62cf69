namespace LadleLane.Game;

/// <summary>The fountain from near: the coins that the player has, when the next one comes, and one more for a film.</summary>
[Popup(FountainInfoPopup.popupName)]
public sealed partial class FountainInfoPopup : StagePopup
{
    public const string popupName = "Fountain Info Popup";

    /// <summary>Names both the day's counter and its limit.</summary>
    private const string AdsKey = "fountain_ads_count";

    public static int MaxDailyAdsCount => DefaultUtil.GetDefaultIntValue(AdsKey);

    public static int DailyAdsCount => UserData.Info.GetDailyContentsCount(AdsKey);

    public FountainStage Scene => field ??= Set.Get<FountainStage>()!;

    public OrthoCamera FountainCamera => Scene.camera;

    protected override string SetAddress => "Fountain_Set";

    protected override MainCanvasController.eUIFilterType View => MainCanvasController.eUIFilterType.Fountain;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<FountainInfoPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Refresh()
    {
        Scene.Rest();
        SetReady(false);
        MoveFountainSlider();
        ShowCoins(UserData.Info.FountainCoinCount);
        ShowOffer(MaxDailyAdsCount - DailyAdsCount);
        RefreshRemainTimeText();
    }

    public void RefreshIfCan()
    {
        if (IsVisible && !isPlaying) Refresh();
    }

    public void RefreshRemainTimeText() => ShowRemainTime(RemainTimeText(FountainUtil.GetRemainCompleteTime()));

    public void OnAdClaim()
    {
        if (DailyAdsCount < MaxDailyAdsCount) RewardedFilm.Show("AD_FOUNTAIN", GiveCoin);
        else MessagePopup.Show("Exceeded_Ads_Run_Message");
    }

    protected override void OnShow()
    {
        base.OnShow();
        Popups.Hide("Custom Deco Setting Popup").Forget();
        TimeUtil.OnOneSecondAction += RefreshRemainTimeText;
        UserData.Info.OnChangedFountainCoinCount += RefreshIfCan;
        PlayBGM("BGM_RiceBallGame");
        Refresh();
    }

    protected override void OnHide()
    {
        base.OnHide();
        TimeUtil.OnOneSecondAction -= RefreshRemainTimeText;
        UserData.Info.OnChangedFountainCoinCount -= RefreshIfCan;
        isPlaying = false;
        sliderMotion.Cancel();
        prize.SetActive(false);
    }

    private static string RemainTimeText(TimeSpan time)
    {
        if (time <= TimeSpan.Zero) return "";
        return FountainUtil.HasCoin
            ? TextUtil.Format("coin_recharge_time", $"[{ClockText.Minutes(time)}]")
            : TextUtil.Format("Insufficient_Coins_Message", $"{(int)time.TotalMinutes:00}", $"{time.Seconds:00}");
    }

    private static void GiveCoin()
    {
        UserData.Info.SetDailyContentsCount(AdsKey, DailyAdsCount + 1);
        UserData.Info.AddFountainCoin(1, ignoreMaximum: false, restartClock: true);
        UserData.Info.AddCounter("ad_fountain");
        UserData.SaveAll().Forget();
    }
}

[OnHud(HudPlace.Fountain)]
public sealed class FountainInfoPopupButton : PopupOpenButton
{
    protected override Task Open() => FountainInfoPopup.Show();
}
