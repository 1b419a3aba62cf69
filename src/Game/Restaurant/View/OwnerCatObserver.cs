namespace LadleLane.Game;

/// <summary>
/// When the player leaves the game alone, the screens go, and the camera drifts after the owner cat; later the game
/// goes to sleep. Any touch brings everything back and begins the wait anew.
/// </summary>
public sealed partial class OwnerCatObserver : Behaviour
{
    private const int FollowDelay = 60, FollowFrames = 40, SleepFrames = 30;
    private const float UsualSize = 9;

    private CancellationTokenSource? _followCamCts;
    private CancellationTokenSource? _sleepCts;

    /// <summary>Ends the drift of the camera.</summary>
    private CancellationToken following = new(canceled: true);

    public float followSpeed = 1;

    public void RegisterObserver() => PauseFollowObserver(false);

    /// <summary>The player is there. With activeCanvas the screens and the usual frame rate come back too.</summary>
    public void PauseFollowObserver(bool activeCanvas) => BeginAnew(activeCanvas).Forget();

    public void ImmediateFollowOwner(int setFps) => ImmediateFollow(Newest.Renew(ref _followCamCts), setFps);

    public void FollowObserver(CancellationToken token, int setFps)
    {
        if (!Popups.IsAnyUp && !TutorialProcessor.IsPlaying
            && !Input.IsDown && Crypto.GetBoolByInt("UIHide", 1))
            ImmediateFollow(token, setFps);
    }

    public void ImmediateFollow(CancellationToken token, int setFps)
    {
        GameController.Instance!.ControlAllSceneCanvas(MainCanvasController.eUIFilterType.None);
        Clocks.FrameRate = setFps;
        following = token;
    }

    public void ShowPowerSave()
    {
        Clocks.FrameRate = SleepFrames;
        SleepPopup.Show().Forget();
    }

    public void CancelFollowAndSleep()
    {
        _followCamCts?.Cancel();
        CancelSleep();
    }

    public void CancelSleep() => _sleepCts?.Cancel();

    protected override void Update()
    {
        if (following.IsCancellationRequested || MainCameraController.Instance is not { } view
            || GameController.Instance?.OwnerCat is not { } owner) return;
        // The narrower the view, the sooner a cat that walks would be out of it.
        var keenness = followSpeed * MathF.Pow(UsualSize / view.camera!.Size, 2);
        view.Object.Position = Vector3.Lerp(view.Object.Position, owner.Object.Position, Math.Clamp(Clocks.Delta * keenness, 0, 1));
    }
}
