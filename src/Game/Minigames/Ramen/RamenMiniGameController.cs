namespace LadleLane.Game;

/// <summary>One play at the noodle counter: sets it up, holds it still, adds up what it earns, and clears it away.</summary>
public sealed partial class RamenMiniGameController : Behaviour
{
    /// <summary>A play is being set up.</summary>
    public static Action? OnMinigameStartAction;

    private RamenMiniGamePopup _ramenminigamePopup = null!;
    private CancellationTokenSource running = new();
    private bool _pauseFlag;

    public OrthoCamera camera = null!;
    public RamenMiniGameCatSpawnController spawner = null!;

    /// <summary>From left to right.</summary>
    public RamenMinigameGusetSlot[] _gusetSlotArray = [];

    /// <summary>Who waits behind the counter while nobody plays.</summary>
    public SceneObject hosts = null!;

    public RamenMinigame_UIController Hud => _ramenminigamePopup.Hud;

    public bool PlayingFlag { get; private set; }

    /// <summary>The play begins when the help is closed.</summary>
    public bool BeginHelpFlag { get; set; }

    public float GainCoinValue { get; private set; }
    public int ClearFoodCount { get; private set; }

    /// <summary>The step of all that cooks, walks or waits.</summary>
    public float DeltaTime => _pauseFlag ? 0 : Clocks.Delta;

    /// <summary>Whether the stations answer to a finger, also to one that came down earlier.</summary>
    public bool IsOpen => PlayingFlag && !_pauseFlag;

    private static int PlayCount => UserData.Info.ramenMiniGamePlayCount;

    [FreshStart]
    public static void Reset() => OnMinigameStartAction = null;

    /// <summary>Gives everything on the stage its widgets, once.</summary>
    public void Connect(RamenMiniGamePopup popup)
    {
        _ramenminigamePopup = popup;
        foreach (var piece in Object.GetAll<RamenPiece>()) piece.Connect(this);
        Hud.Combo.Connect(this);
    }

    /// <summary>The play has been counted already.</summary>
    public void Init()
    {
        GameOutSet();
        HideArrivals(PlayCount);
        OnMinigameStartAction?.Invoke();
        hosts.SetActive(false);
        Hud.SetState(RamenMinigame_UIController.UIState.Game_Play);
        foreach (var dish in MenuList) Sprite.Find(new RamenMiniGameFood((RamenMiniGameFoodType)dish).GetMenuSprite());
        BeginHelpFlag = _ramenminigamePopup.HelpPopup.CheckHelpPopupOpen(PlayCount);
        if (!BeginHelpFlag) StartSequnceMain();
    }

    /// <summary>Ends a play wherever it is, its end show included, and pays nothing.</summary>
    public void GameOutSet()
    {
        running.Cancel();
        running = new CancellationTokenSource();
        GainCoinValue = ClearFoodCount = 0;
        PlayingFlag = BeginHelpFlag = false;
        ResumeGame();
        Hud.ClearPlay();
        InitGame(PlayCount);
        hosts.SetActive(true);
    }

    public void PauseGame()
    {
        FinishGamePause();
        Hud.SetActivePauseUI(true);
    }

    public void ResumeGame()
    {
        _pauseFlag = false;
        Clocks.Scale = 1;
        Hud.SetActivePauseUI(false);
    }

    public void AddGainCoin(float coins)
    {
        Hud.GainedCoins.GainCoinAnimation(GainCoinValue, GainCoinValue + coins, delay: 1);
        GainCoinValue += coins;
    }

    public void AddClearFood(int dishes) => ClearFoodCount += dishes;

    /// <summary>The first pot that ever burns is worth a word of help.</summary>
    public void OnBurnt()
    {
        if (UserData.Info.remenMiniGameFirstBurnt) return;
        UserData.Info.remenMiniGameFirstBurnt = true;
        _ramenminigamePopup.FirstBurntHelpOpen();
        UserData.SaveAll().Forget();
    }

    private void FinishGamePause()
    {
        _pauseFlag = true;
        Clocks.Scale = 0;
    }

    private void InitGame(int playCount)
    {
        foreach (var piece in Object.GetAll<RamenPiece>()) piece.Init();
        Hud.Combo.Init();
        LockUI(playCount);
        InitMenuList(playCount);
    }
}
