using R3;

namespace LadleLane.Game;

/// <summary>The lucky drum: one ball for a film while the day's films last and then for gems, or three for gems.</summary>
[Popup(GachaPopup.popupName)]
public sealed partial class GachaPopup : UIPopupCommon, IUI_Popup_ShortCut
{
    public const string popupName = "Gacha Popup";

    private static bool HasFilmsLeft => GachaUtil.GetAdsFreeGachaCount() > 0;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (gacha, popup) = await UIPopupCommonExtensions.Show<GachaPopup>(popupName);
        gacha.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        if (!IsRolling) Rest();
    }

    public void OnAdsClaimClick()
    {
        if (GachaUtil.PlayingFirstTutorial) Roll(1).Forget();
        else if (!HasFilmsLeft) Sell(1, GachaUtil.Gacha1DiaPrice);
        else RewardedFilm.Show("AD_GACHA", RollAfterFilm);
    }

    public void OnDiaClaimClick() => Sell(3, GachaUtil.Gacha3DiaPrice);

    public void OnClickProbabilityPopupBtn() => GachaProbabilityPopup.Show().Forget();

    protected override void OnShow()
    {
        base.OnShow();
        UserData.Info.OnChangedDia += OnGemsChanged;
        TimeUtil.OnOneSecondAction += Refresh;
    }

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Info.OnChangedDia -= OnGemsChanged;
        TimeUtil.OnOneSecondAction -= Refresh;
        show?.Cancel();
    }

    private void OnGemsChanged(double gems) => Refresh();

    private void Sell(int count, int price) => GemPurse.Ask(price, new LogData("GACHA", "USE_DIA"), () => Roll(count).Forget());

    private void RollAfterFilm()
    {
        UserData.Info.SetDailyContentsCount(GachaUtil.FilmsToday, GachaUtil.DailyAdsCount + 1);
        UserData.Info.AddCounter("ad_gacha");
        Roll(1).Forget();
    }
}

[OnHud(HudPlace.Gacha)]
public sealed class GachaPopupButton : DotPopupButton
{
    protected override bool HasSomething => GachaUtil.GetAdsFreeGachaCount() > 0;

    /// <summary>The first ball is free, and the lesson gives it.</summary>
    protected override Task Open() => TutorialProcessor.TeachNow(GachaPopup.popupName) ? Task.CompletedTask : GachaPopup.Show();

    protected override void Start() => G.Msg.Receive<OnDailyReset>().Subscribe(_ => RefreshRedDot()).RegisterTo(Alive);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UserData.Info.OnChangedDailyContentFlag += RefreshRedDot;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        UserData.Info.OnChangedDailyContentFlag -= RefreshRedDot;
    }
}
