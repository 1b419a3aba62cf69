using R3;

namespace LadleLane.Game;

/// <summary>Comes with the lesson about the board, and shows a dot while a present waits there.</summary>
[OnHud(HudPlace.Attendance)]
public sealed class AttendancePopupButton : PopupOpenButton
{
    private const int canShowingThisTutorialId = 24000;
    private const double SecondsBetweenLooks = 60;

    private IDisposable? newDay;

    public void RefreshRedDot() => ShowDot(AttendanceUtil.HasAnyClaimableDay());

    public void BtnRefresh() => Object.SetActive(TutorialUtil.HasClearedTutorial(canShowingThisTutorialId));

    public void TutorialCompleteRefresh(int tutorialId)
    {
        if (tutorialId == canShowingThisTutorialId) BtnRefresh();
    }

    protected override Task Open() => NetworkManager.IsReachable() ? AttendancePopup.Show() : Task.CompletedTask;

    protected override void Awake()
    {
        base.Awake();
        UserData.Tutorial.OnCompleteTutorialDelegate += TutorialCompleteRefresh;
    }

    protected override void OnEnabled()
    {
        UserData.Attendance.OnReceivedEvent += RefreshRedDot;
        UserData.Shop.OnPurchaseListChanged += RefreshRedDot;
        newDay = G.Msg.Receive<OnDailyReset>().Subscribe(_ => RefreshRedDot());
        RefreshRedDot();
        BtnRefresh();
    }

    protected override void Start() => WatchTheClock().Forget();

    protected override void OnDisabled()
    {
        UserData.Attendance.OnReceivedEvent -= RefreshRedDot;
        UserData.Shop.OnPurchaseListChanged -= RefreshRedDot;
        newDay?.Dispose();
    }

    protected override void OnDestroyed() => UserData.Tutorial.OnCompleteTutorialDelegate -= TutorialCompleteRefresh;

    /// <summary>The next day opens a second after midnight, when the news of the new day has already gone by.</summary>
    private async Task WatchTheClock()
    {
        while (true)
        {
            await Wait.Real(SecondsBetweenLooks, Alive);
            if (UserData._isLoaded) RefreshRedDot();
        }
    }
}
