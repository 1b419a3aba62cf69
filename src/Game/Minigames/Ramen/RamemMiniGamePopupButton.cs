namespace LadleLane.Game;

/// <summary>The ramen shop in the street.</summary>
public sealed class RamemMiniGamePopupButton : MinigameMapButton
{
    /// <summary>Where the shortcut bar takes the camera.</summary>
    public static SceneObject? Instance { get; private set; }

    public static bool IsActive { get; private set; }

    public override string strOpenKey => "Ramen_Minigame_Open";

    [FreshStart]
    public static void Reset()
    {
        Instance = null;
        IsActive = false;
    }

    [HasShortcut]
    public static Shortcut Shortcut() => new(
        ShortCutBtn.eBtnType.Ramen, "hud_ramen", () => IsActive && TutorialUtil.IsUnlockedContents("Ramen_Minigame_Open"),
        () => UserData.Info.ramenMiniGameGameCoin > 0, () => Instance);

    protected override Task Open() => RamenMiniGamePopup.Show();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Instance = Object;
        IsActive = true;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        IsActive = false;
    }
}
