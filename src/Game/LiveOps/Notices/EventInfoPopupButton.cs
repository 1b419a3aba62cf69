namespace LadleLane.Game;

[OnHud(HudPlace.Notices)]
public sealed class EventInfoPopupButton : PopupOpenButton
{
    public void RedDotRefresh() => ShowDot(NotificationUtil.HasNewNoti());

    protected override Task Open() => EventInfoPopup.Show();

    protected override void OnEnabled()
    {
        NotificationUtil.OnNotiDataRefreshed += RedDotRefresh;
        RedDotRefresh();
    }

    protected override void OnDisabled() => NotificationUtil.OnNotiDataRefreshed -= RedDotRefresh;
}
