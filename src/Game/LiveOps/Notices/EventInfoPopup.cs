namespace LadleLane.Game;

public enum NoticeTabType { @event, notice }

/// <summary>The notice board. Whoever looks at it has read everything.</summary>
public sealed class EventInfoPopup : UIPopupCommon
{
    public const string popupName = "Event Popup";

    private const float TabWidth = 330, TabRoom = 44;

    private readonly EmptyNote emptyText = new("emptyText", "notices_empty") { Offset = new Vector2(0, 90) };
    private readonly Tabs tabs = new("tabs") { Anchor = Anchor.Bottom.WithPivot(0.5f, 0.5f), Offset = new Vector2(0, 20), Gap = 18, Fit = true };
    private readonly CellList<EventNoticeCell> contentView = new("contentView", () => new EventNoticeCell())
    {
        Anchor = Anchor.Fill, Size = new Vector2(0, -HostBanner.Height - TabRoom), Offset = new Vector2(0, (HostBanner.Height - TabRoom) / 2),
    };
    private NoticeTabType _curNoticeTabType = NoticeTabType.notice;

    [Shown(popupName)]
    public static async Task Show() => (await UIPopupCommonExtensions.Show<EventInfoPopup>(popupName)).Item2.Show();

    public static Task Hide() => Popups.Hide(popupName);

    public void ChangeTab(int tab)
    {
        _curNoticeTabType = (NoticeTabType)tab;
        Refresh();
    }

    /// <summary>Both tabs list the same notices.</summary>
    public void Refresh()
    {
        tabs.Choose((int)_curNoticeTabType);
        emptyText.SetActive(NotificationUtil.listData.Count == 0);
        contentView.Show(NotificationUtil.listData, (cell, notice) => cell.Init(notice));
        NotificationUtil.ReadNoti();
    }

    protected override void Build()
    {
        var card = AddCard("hud_notices", 1000, 1300);
        card.Body.Add(new HostBanner("Photo_Cat_Painter", "Photo_Notice_Board", "notices_talk"));
        card.Body.Add(contentView);
        card.Body.Add(emptyText);
        card.Add(tabs).Chosen += ChangeTab;
        tabs.Add(new TabButton("eventTab", "notices_tab_events", TabWidth), null);
        tabs.Add(new TabButton("noticeTab", "notices_tab_notices", TabWidth), null);
    }

    protected override void OnShow()
    {
        base.OnShow();
        Refresh();
    }
}
