namespace LadleLane.Game;

/// <summary>The rice-ball stand in the street. A heart turns above it while the player has one to spend.</summary>
public sealed class RiceBallPopupButton : MinigameMapButton
{
    public SceneObject? spinHeart;

    public static bool IsActive { get; private set; }

    public static SceneObject? Instance { get; private set; }

    public override string strOpenKey => "RiceBall_Minigame_Open";

    [FreshStart]
    public static void Reset()
    {
        IsActive = false;
        Instance = null;
    }

    [HasShortcut]
    public static Shortcut Shortcut() => new(
        ShortCutBtn.eBtnType.RiceBall, "hud_riceball", () => IsActive && TutorialUtil.IsUnlockedContents("RiceBall_Minigame_Open"),
        () => UserData.Info.riceballGameGameCoin > 0, () => Instance);

    protected override Task Open() => RiceBallPopup.Show();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        IsActive = true;
        Instance = Object;
        TimeUtil.OnOneSecondAction += RefreshSpinHeart;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        IsActive = false;
        TimeUtil.OnOneSecondAction -= RefreshSpinHeart;
    }

    private void RefreshSpinHeart() => spinHeart?.SetActive(UserData.Info.riceballGameGameCoin > 0);
}
