using R3;

namespace LadleLane.Game;

public sealed partial class OwnerCatObserver
{
    protected override void Start()
    {
        G.Msg.Receive<OnImmediateFollowOwner>().Subscribe(message => ImmediateFollowOwner(message.setFps)).RegisterTo(Alive);
        G.Msg.Receive<OnPauseFollowCamera>().Subscribe(message => PauseFollowObserver(message.activeCanvas)).RegisterTo(Alive);
        G.Msg.Receive<OnMinigameStart>().Subscribe(_ => PauseFollowObserver(false)).RegisterTo(Alive);
        BeginWithOwner().Forget();
        ListenToOthers();
    }

    protected override void OnDestroyed() => CancelFollowAndSleep();

    private async Task BeginWithOwner()
    {
        await Wait.Until(() => GameController.Instance?.OwnerCat is not null, Alive);
        PauseFollowObserver(false);
    }

    private void ListenToOthers()
    {
        var films = AdsMediator.Instance;
        SleepPopup.OnSleepAction += CancelFollowAndSleep;
        films.onAdOpeningEvent += CancelSleep;
        Alive.Register(() =>
        {
            SleepPopup.OnSleepAction -= CancelFollowAndSleep;
            films.onAdOpeningEvent -= CancelSleep;
        });
    }

    private async Task BeginAnew(bool activeCanvas)
    {
        while (!GameController.Initialize) await Wait.Unscaled(1, Alive);
        var (follow, sleep) = (Newest.Renew(ref _followCamCts), Newest.Renew(ref _sleepCts));
        if (Crypto.GetBoolByInt("PowerSave", 1)) SleepLater(sleep).Forget();
        if (activeCanvas)
        {
            Clocks.FrameRate = OptionUtil.FrameRate;
            if (GameEtcController.blockCanvasControlByClick) return;
            GameController.Instance!.ControlAllSceneCanvas(UIUtil.GetUIFilterType());
        }
        FollowLater(follow).Forget();
    }

    private async Task FollowLater(CancellationToken token)
    {
        await Wait.Seconds(FollowDelay, token);
        await Wait.Until(() => !TutorialProcessor.IsPlaying, token);
        FollowObserver(token, FollowFrames);
    }

    private async Task SleepLater(CancellationToken token)
    {
        await Wait.Seconds(DefaultUtil.GetDefaultIntValue("sleep_mode_cool_time") * 60, token);
        if (!AdsMediator.Instance.IsPlaying) ShowPowerSave();
    }
}
