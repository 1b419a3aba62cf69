namespace LadleLane.Game;

public sealed partial class GoodsGuidePopup
{
    private readonly TalkBubble tipText = new("tipText", "Photo_Cat_Scholar", 920);
    private readonly Button goodsDetailPopup = new("goodsDetailPopup") { Anchor = Anchor.Fill, Sinks = false };
    private readonly Picture goodsDetailIcon = new("goodsDetailIcon") { Size = new Vector2(220) };
    private readonly Label goodsDetailTitle = new("goodsDetailTitle") { Size = new Vector2(700, 0), LetterSize = 56 };
    private readonly Label goodsDetailContent = new("goodsDetailContent")
    {
        Size = new Vector2(700, 0), LetterSize = 42, Colour = Tone.Of("soil"), EvenLines = true,
    };

    private readonly TextButton backBtn = new("backBtn", "OK") { Size = new Vector2(420, 140) };

    protected override void Build()
    {
        var card = AddCard("hud_goods", 1000, 1560);
        var page = card.Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill, Size = new Vector2(0, -90), Offset = new Vector2(0, 30), Gap = 8,
        });
        page.Add(tipText);
        page.Add(new Widget("gap") { Size = new Vector2(10) });
        foreach (var cell in cells) page.Add(cell).Clicked += () => OpenDetail(cell);
        BuildDetail(card.Body.Add(goodsDetailPopup));
    }

    private void BuildDetail(Button veil)
    {
        veil.Clicked += CloseDetail;
        veil.Add(new Panel("veil", Looks.Veil) { Anchor = Anchor.Fill });
        var sheet = veil.Add(new Panel("sheet", Looks.Card) { Fit = true, Size = new Vector2(120) })
            .Add(new Column("words")
        {
            Fit = true, Gap = 28,
        });
        sheet.Add(goodsDetailIcon);
        sheet.Add(goodsDetailTitle);
        sheet.Add(goodsDetailContent);
        sheet.Add(backBtn).Clicked += CloseDetail;
    }
}
