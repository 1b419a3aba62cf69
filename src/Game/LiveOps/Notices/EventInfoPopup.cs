namespace LadleLane.Game;

/// <summary>The notice board. Whoever looks at it has read everything.</summary>
[Popup(EventInfoPopup.popupName)]
public sealed class EventInfoPopup : UIPopupCommon
{
    public const string popupName = "Event Popup";

    private const float Tallest = 1300, LowestList = 400, AroundList = HostBanner.Height + FootTabs.Reach + 20;

    private readonly PopupCard card = new("hud_notices", 1000, Tallest);
    private readonly EmptyNote emptyText = new("emptyText", "notices_empty") { Offset = new Vector2(0, 90) };
    private readonly FootTabs tabs = new();
    private readonly CellList<EventNoticeCell> contentView = new("contentView", () => new EventNoticeCell());
    private NoticeTabType _curNoticeTabType = NoticeTabType.notice;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<EventInfoPopup>(popupName);
        popup.Show();
    }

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
        List<NotificationData> notices = [.. FestivalNews.Sheets, .. NotificationUtil.listData];
        emptyText.SetActive(notices.Count == 0);
        contentView.Show(notices, (cell, notice) => cell.Init(notice));
        var length = Math.Max(LowestList, contentView.Content.ActualSize.Y + FootTabs.Reach);
        card.Size = card.Size with { Y = Math.Min(Tallest, length + AroundList) };
        FestivalNews.Read();
        NotificationUtil.ReadNoti();
    }

    protected override void Build()
    {
        AddCard(card).Body.Add(new HostBanner("Photo_Cat_Painter", "Photo_Notice_Board", "notices_talk"));
        card.Body.Add(HostBanner.Below(contentView, FootTabs.Reach));
        card.Body.Add(emptyText);
        card.Add(tabs).Chosen += ChangeTab;
        tabs.Add("eventTab", "notices_tab_events");
        tabs.Add("noticeTab", "notices_tab_notices");
    }

    protected override void OnShow()
    {
        base.OnShow();
        Refresh();
    }
}
