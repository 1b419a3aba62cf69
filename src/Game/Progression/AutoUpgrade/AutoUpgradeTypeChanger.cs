namespace LadleLane.Game;

/// <summary>Brings one of the two quick upgrades to the front, and points at it when the player lets a cheap one wait.</summary>
public sealed partial class AutoUpgradeTypeChanger : SceneSingletonCanDestroy<AutoUpgradeTypeChanger>
{
    /// <summary>Seconds for each half of the swap.</summary>
    public float changeSec = 0.2f;

    private bool _isChanging;
    private CancellationTokenSource? _ctsTip;
    private float? _tipDelay;

    public AutoUpgradeType _autoUpgradeType { get; private set; } = AutoUpgradeType.COOK;

    public float TipDelay => _tipDelay ??= DefaultUtil.GetDefaultFloatValue("upgrade_message_time");

    private AutoUpgradeHelperButton Front => ButtonOf(_autoUpgradeType);

    private AutoUpgradeHelperButton Back => ButtonOf(Other(_autoUpgradeType));

    public void OnChange()
    {
        if (!GameEtcController.blockAutoUpgradeSwap && !_isChanging) Change().Forget();
    }

    /// <summary>The player has just been busy here, so the wait begins anew.</summary>
    public void CancelShow()
    {
        DropTip();
        CheckAndStartKeepClickTipTimer();
    }

    public void CheckAndStartKeepClickTipTimer()
    {
        if (TutorialProcessor.IsPlaying || AdsImmediate_Anim.IsShowing || Front.IsPool()) DropTip();
        else if (_ctsTip is null) DelayAndShowTip((_ctsTip = new CancellationTokenSource()).Token).Forget();
    }

    protected override void Awake()
    {
        base.Awake();
        if (Instance == this) Build();
    }

    protected override void OnEnabled()
    {
        UserData.Cooking.OnChangedDelegate += CheckAndStartKeepClickTipTimer;
        UserData.Table.OnChangedDelegate += CheckAndStartKeepClickTipTimer;
        UserData.Info.OnChangedGold += CheckAndStartKeepClickTipTimer;
        TutorialProcessor.OnStartTutorial += OnLesson;
        TutorialProcessor.OnEndTutorial += OnLesson;
        AdsImmediate_Anim.OnShowStart += CancelShow;
        AdsImmediate_Anim.OnShowEnd += CheckAndStartKeepClickTipTimer;
        CheckAndStartKeepClickTipTimer();
    }

    protected override void OnDisabled()
    {
        UserData.Cooking.OnChangedDelegate -= CheckAndStartKeepClickTipTimer;
        UserData.Table.OnChangedDelegate -= CheckAndStartKeepClickTipTimer;
        UserData.Info.OnChangedGold -= CheckAndStartKeepClickTipTimer;
        TutorialProcessor.OnStartTutorial -= OnLesson;
        TutorialProcessor.OnEndTutorial -= OnLesson;
        AdsImmediate_Anim.OnShowStart -= CancelShow;
        AdsImmediate_Anim.OnShowEnd -= CheckAndStartKeepClickTipTimer;
        DropTip();
    }

    private static AutoUpgradeType Other(AutoUpgradeType type) =>
        type == AutoUpgradeType.TABLE ? AutoUpgradeType.COOK : AutoUpgradeType.TABLE;

    /// <summary>A lesson has a hand of its own, and one is enough.</summary>
    private void OnLesson(int tutorialId) => CheckAndStartKeepClickTipTimer();

    private async Task Change()
    {
        using var changing = new Taken();
        changing.GiveBack(() => _isChanging = false);
        _isChanging = true;
        _autoUpgradeType = Other(_autoUpgradeType);
        _cookAutoUpgradeHelperButton.OnTypeChanged?.Invoke();
        _tableAutoUpgradeHelperButton.OnTypeChanged?.Invoke();
        await PartAndMeet();
        CheckAndStartKeepClickTipTimer();
    }

    private void DropTip()
    {
        _ctsTip?.Cancel();
        _ctsTip = null;
        goTip.SetActive(false);
    }

    private async Task DelayAndShowTip(CancellationToken token)
    {
        await Wait.Unscaled(TipDelay, token);
        goTip.SetActive(true);
    }
}
