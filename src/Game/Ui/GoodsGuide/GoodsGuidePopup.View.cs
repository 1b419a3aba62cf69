namespace LadleLane.Game;

public sealed partial class GoodsGuidePopup
{
    private readonly TalkBubble tipText = new("tipText", "Photo_Cat_Scholar", 920);
    private readonly GoodsNote goodsDetailPopup = new("goodsDetailPopup", "backBtn");

    protected override void Build()
    {
        var card = AddCard("hud_goods", 1000, 1560);
        var page = card.Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(0, -90),
            Offset = new Vector2(0, 30),
            Gap = 8,
        });
        page.Add(tipText);
        page.Add(new Widget("gap") { Size = new Vector2(10) });
        foreach (var cell in cells) page.Add(cell).Clicked += () => OpenDetail(cell);
        Popup.Container.Add(goodsDetailPopup);
    }
}
