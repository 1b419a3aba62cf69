namespace LadleLane.Game;

/// <summary>A fold-out strip with a button for each visitor and small game on the street. A press only takes the camera there.</summary>
[OnHud(HudPlace.Shortcuts)]
public sealed partial class ShortCutBtn : Widget
{
    private const string Contents = "Benefit_Button";
    private const float GlideTime = 0.5f;

    private CancellationTokenSource? _followCTS;

    public ShortCutBtn() : base("ShortCutBtn")
    {
        Build();
        Init().Forget();
    }

    public bool isOpen { get; private set; }

    public void OnClick()
    {
        isOpen = !isOpen;
        RefreshSize();
    }

    public void OnClickTab(int idx)
    {
        if (listBtnInfo[idx].Target() is not { IsDestroyed: false } target) return;
        FollowSequence(target);
    }

    private void FollowSequence(SceneObject target) =>
        MainCameraController.Instance?.CameraMoveInversePosition(target, GlideTime, Newest.Renew(ref _followCTS)).Forget();

    private async Task Init()
    {
        SetActive(false);
        await Visits.StreetIsReady(Alive);
        await Wait.Unscaled(1, Alive);
        TimeUtil.OnOneSecondAction += RefreshButtons;
        Alive.Register(() => TimeUtil.OnOneSecondAction -= RefreshButtons);
        RefreshButtons();
        await CheckUnlocked();
    }

    private async Task CheckUnlocked()
    {
        if (!listBtnInfo.Exists(info => info.IsActive)) await Visits.Poll(() => TutorialUtil.IsUnlockedContents(Contents), 5, Alive);
        SetActive(true);
    }

    /// <summary>All look each second: that is cheap, and no change can be forgotten.</summary>
    private void RefreshButtons()
    {
        var before = ShownCount;
        foreach (var info in listBtnInfo) info.UpdateActive();
        goRedDot.SetActive(listBtnInfo.Exists(info => info.IsRedDotActive));
        if (ShownCount != before) RefreshSize();
    }
}
