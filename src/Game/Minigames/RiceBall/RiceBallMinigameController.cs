namespace LadleLane.Game;

/// <summary>One play: rice balls drop into the lunch box, equal ones merge, and what lies there in the end is the score.</summary>
public sealed partial class RiceBallMinigameController : Behaviour
{
    public const int MaxLevel = 11;

    private const float GrowTime = 0.25f, PauseAfterDrop = 0.5f, LongestFall = 2;

    public float gameTime = 30, _cameraSize = 1.2f;
    public OrthoCamera camera = null!;
    public RiceBallMinigame_EndLine endLine = null!;
    public RiceBallWarning warning = null!;
    public RiceBallServer server = null!;

    /// <summary>Ends with the dropping: the flow, the timer, the warning and the end line.</summary>
    private CancellationTokenSource play = new();

    /// <summary>Ends when the player leaves: merges and the end show.</summary>
    private CancellationTokenSource stay = new();

    private RiceBallMinigame_UIController hud = null!;
    private bool _playing;

    public static RiceBallMinigameController? Instance { get; private set; }

    public bool IsPlaying => _playing;

    public float RemainTime { get; private set; }

    /// <summary>The ball that the player dropped has landed.</summary>
    public bool NextPrepare { get; set; }

    public CancellationToken Stay => stay.Token;

    [FreshStart]
    public static void Reset() => Instance = null;

    public void Init(RiceBallMinigame_UIController screen)
    {
        ExitSetting();
        Instance = this;
        hud = screen;
        G.Msg.Publish(new OnMinigameStart());
        hud.SetState(RiceBallMinigame_UIController.UIState.Game_Play);
        camera.Size = DesignCanvas.Width * 0.01f * _cameraSize;
        StartGame();
    }

    public void StartGame()
    {
        if (_playing) return;
        play = new CancellationTokenSource();
        stay = new CancellationTokenSource();
        ClearBoard();
        OpenBox();
        Flow(play.Token).Forget();
    }

    /// <summary>Leaves a play, or its end show, without showing a result. What merges in a box that is paid for still counts.</summary>
    public void ExitSetting()
    {
        StopDropping();
        if (IsPaid) _listOnigiri.ToList().ForEach(ball => ball.EndMerge());
        stay.Cancel();
    }

    private async Task Flow(CancellationToken token)
    {
        _playing = true;
        hud.SetTimer(0);
        RefreshHighLevel();
        await hud.StartTimerSequence(this, token);
        CheckTimerSequence(token).Forget();
        warning.CheckWarningSequence(this, token).Forget();
        endLine.CheckSequence(this, token).Forget();
        while (true) await DropOne(token);
    }

    private async Task DropOne(CancellationToken token)
    {
        OnigiriPreparation();
        await Wait.Unscaled(GrowTime, token);
        NextPrepare = false;
        _canDrop = true;
        await Wait.Until(() => Hanging is null, token);
        await Wait.Unscaled(PauseAfterDrop, token);
        await Wait.Until(() => NextPrepare, token);
        _canDrop = false;
        RefreshHighLevel();
    }

    private async Task CheckTimerSequence(CancellationToken token)
    {
        for (RemainTime = gameTime; RemainTime > 0; RemainTime -= StagePopup.PlayDelta(this))
        {
            hud.SetTimer(RemainTime);
            await Wait.Frames(1, token);
        }
        hud.SetTimer(0);
        hud.SetTimeOut(true);
        ResultSequence();
        await LastBallLands(token);
        EndSequence(Stay).Forget();
    }

    /// <summary>Frozen in the air it would hang out of the closed lid.</summary>
    private async Task LastBallLands(CancellationToken token)
    {
        for (float left = LongestFall; left > 0 && _listOnigiri.Exists(ball => ball.IsFalling); left -= StagePopup.PlayDelta(this))
            await Wait.Frames(1, token);
    }

    private void StopDropping()
    {
        _playing = _canDrop = NextPrepare = false;
        play.Cancel();
    }
}
