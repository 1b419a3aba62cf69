namespace LadleLane.Game;

/// <summary>Four pages on how the counter works. A play stands still while they are open.</summary>
public sealed partial class RamenMiniGameHelpPopup : Widget
{
    public const int CookTab = 0, TrashTab = 1, LikeTab = 2, ComboTab = 3;

    private const int Page1OpenCount = 1, LikeOpenCount = 5, ComboOpenCount = 10;

    private readonly RamenMiniGameController play;

    public void Init()
    {
        SetActive(false);
        ActiveTab(CookTab);
    }

    public void ActiveTab(int index) => tabs.Choose(index);

    public void Show()
    {
        ShowLock(likeLock, LikeOpenCount);
        ShowLock(comboLock, ComboOpenCount);
        SetActive(true);
        card.LocalScale = new Vector3(0.8f);
        card.TweenScale(Vector3.One, 0.25f).Ease(Ease.OutBack).Unscaled();
        if (play.PlayingFlag) play.PauseGame();
    }

    public void Hide()
    {
        if (play.BeginHelpFlag) play.StartSequnceMain();
        else if (play.PlayingFlag) play.ResumeGame();
        play.BeginHelpFlag = false;
        Init();
    }

    /// <summary>Opens by itself in the plays that bring a new rule; true when it did.</summary>
    public bool CheckHelpPopupOpen(int playCount)
    {
        if (playCount is not (Page1OpenCount or LikeOpenCount or ComboOpenCount)) return false;
        ActiveTab(playCount switch { LikeOpenCount => LikeTab, ComboOpenCount => ComboTab, _ => CookTab });
        Show();
        return true;
    }

    private static void ShowLock(ToastCard sign, int openCount)
    {
        var missing = openCount - UserData.Info.ramenMiniGamePlayCount;
        sign.SetActive(missing > 0);
        sign.Text.SetCatText("<sprite name=lock> " + string.Format(TextUtil.GetLocalizingText("unlock_play_count"), missing));
    }
}
