namespace LadleLane.Game;

/// <summary>The ramen shop in the street.</summary>
public sealed class RamemMiniGamePopupButton : MinigameMapButton
{
    private const string OpenKey = "Ramen_Minigame_Open";

    /// <summary>Where the shortcut bar takes the camera.</summary>
    public static SceneObject? Instance { get; private set; }

    public static bool IsActive => Instance is { IsActive: true };

    public override string strOpenKey => OpenKey;

    [FreshStart]
    public static void Reset() => Instance = null;

    [HasShortcut]
    public static Shortcut Shortcut() => new(
        ShortCutBtn.eBtnType.Ramen, "hud_ramen", () => IsActive && TutorialUtil.IsUnlockedContents(OpenKey),
        () => UserData.Info.ramenMiniGameGameCoin > 0, () => Instance);

    protected override Task Open() => RamenMiniGamePopup.Show();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Instance = Object;
    }
}
