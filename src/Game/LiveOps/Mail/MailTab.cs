namespace LadleLane.Game;

/// <summary>A tab for one kind of the server's mail, with a dot while some of it is unread.</summary>
public sealed class MailTab : TabButton
{
    private readonly MailType type;
    private readonly RedDot notice = new("notice");

    public MailTab(MailType type, string textId) : base(type.ToString(), textId)
    {
        this.type = type;
        Add(notice);
        Clicked += OnToggleOn;
        var postBox = ServerMy.Mail;
        postBox.OnChangedMails += Refresh;
        Alive.Register(() => postBox.OnChangedMails -= Refresh);
        Refresh();
    }

    public event Action<MailType>? onToggleOn;

    public new void Refresh() => notice.SetActive(BackupMailUtil.HasAnyUnreadByType(type));

    public void OnToggleOn() => onToggleOn?.Invoke(type);
}
