namespace LadleLane.Game;

public sealed partial class StatusBoardPopup
{
    private readonly PopupCard card = new("status_board_title", 960, 960);
    private readonly TalkBubble tipText = new("tipText");
    private readonly Label chapterText = Words("chapterText"), decoText = Words("decoText"),
        customerText = Words("customerText"), chefText = Words("chefText");
    private readonly Panel decoField = Field();

    protected override void Build()
    {
        AddCard(card);
        var column = card.Body.Add(new Column("sections")
        {
            Anchor = Anchor.Fill, Size = new Vector2(-60, -120), Offset = new Vector2(0, 30), Gap = 22,
        });
        column.Add(tipText);
        column.Add(Section(Field(), "icon_catpoint", chapterText));
        column.Add(Section(Field(), "hud_customers", customerText));
        column.Add(Section(decoField, "hud_deco", decoText));
        column.Add(Section(Field(), "hud_staff", chefText));
        column.Add(new RoundButton("refreshBtn", "refresh", Tone.Of("field"))).Clicked += OnClick;
    }

    private void ShowDecoField(bool show)
    {
        decoField.SetActive(show);
        card.Size = new Vector2(960, show ? 1400 : 1030);
    }

    private static Label Words(string name) => new(name) { Size = new Vector2(660, 0), LetterSize = 40, Align = TextAlign.Left };

    private static Panel Field() => new("section", Looks.Field) { FitHeight = true, Size = new Vector2(860, 44) };

    private static Panel Section(Panel field, string sign, Label text)
    {
        var row = field.Add(new Row("row") { FitHeight = true, Size = new Vector2(800, 0), Gap = 30 });
        row.Add(new Picture("sign", sign) { Size = new Vector2(104) });
        row.Add(text);
        return field;
    }
}
