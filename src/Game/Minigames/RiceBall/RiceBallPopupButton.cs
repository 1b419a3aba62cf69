namespace LadleLane.Game;

/// <summary>The rice-ball stand in the street. A heart turns above it while the player has one to spend.</summary>
public sealed class RiceBallPopupButton : MinigameMapButton
{
    private const string OpenKey = "RiceBall_Minigame_Open";

    public SceneObject? spinHeart;

    public static bool IsActive => Instance is { IsActive: true };

    public static SceneObject? Instance { get; private set; }

    public override string strOpenKey => OpenKey;

    [FreshStart]
    public static void Reset() => Instance = null;

    [HasShortcut]
    public static Shortcut Shortcut() => new(
        ShortCutBtn.eBtnType.RiceBall, "hud_riceball", () => IsActive && TutorialUtil.IsUnlockedContents(OpenKey),
        () => UserData.Info.riceballGameGameCoin > 0, () => Instance);

    protected override Task Open() => RiceBallPopup.Show();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Instance = Object;
        TimeUtil.OnOneSecondAction += RefreshSpinHeart;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        TimeUtil.OnOneSecondAction -= RefreshSpinHeart;
    }

    private void RefreshSpinHeart() => spinHeart?.SetActive(UserData.Info.riceballGameGameCoin > 0);
}
