namespace LadleLane.Game;

/// <summary>A sheet on the notice board, as long as its text.</summary>
public sealed class EventNoticeCell : Panel
{
    private const float TextWidth = 860;

    private readonly Label title = new("title") { Size = new Vector2(TextWidth, 0), LetterSize = 44, Align = TextAlign.Left };
    private readonly Label content = new("content")
    {
        Size = new Vector2(TextWidth, 0),
        LetterSize = 34,
        Align = TextAlign.Left,
        Colour = Tone.Of("soil"),
    };

    public EventNoticeCell() : base("notice", Looks.Cell)
    {
        Size = new Vector2(940, 30);
        FitHeight = true;
        var sheet = Add(new Column("sheet") { Anchor = Anchor.Top, Offset = new Vector2(0, 30), Fit = true, Gap = 14 });
        sheet.Add(title);
        sheet.Add(new Panel("rule", new PanelLook(Tone.Of("coral"), 3)) { Size = new Vector2(TextWidth, 6) });
        sheet.Add(content);
    }

    public void Init(NotificationData notice)
    {
        title.SetCatText(notice.GetTitle());
        content.SetCatText(notice.GetDescription() + "\n" + Environment.NewLine);
    }
}
