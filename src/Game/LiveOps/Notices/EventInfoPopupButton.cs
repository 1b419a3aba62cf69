namespace LadleLane.Game;

[OnHud(HudPlace.Notices)]
public sealed class EventInfoPopupButton : PopupOpenButton
{
    /// <summary>A festival begins by the clock, without anybody telling.</summary>
    public void RedDotRefresh() => ShowDot(NotificationUtil.HasNewNoti() || FestivalNews.HasNew);

    protected override Task Open() => EventInfoPopup.Show();

    protected override void OnEnabled()
    {
        NotificationUtil.OnNotiDataRefreshed += RedDotRefresh;
        TimeUtil.OnOneSecondAction += RedDotRefresh;
        RedDotRefresh();
    }

    protected override void OnDisabled()
    {
        NotificationUtil.OnNotiDataRefreshed -= RedDotRefresh;
        TimeUtil.OnOneSecondAction -= RedDotRefresh;
    }
}
