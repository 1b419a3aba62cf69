namespace LadleLane.Game;

public sealed partial class GoodsGuidePopup
{
    private readonly TalkBubble tipText = new("tipText", "Photo_Cat_Scholar", 920);
    private readonly GoodsNote goodsDetailPopup = new("goodsDetailPopup", "backBtn");

    protected override void Build()
    {
        var card = AddCard("hud_goods", 1000, 1560);
        var page = card.Body.Add(new ScrollArea("page") { Anchor = Anchor.Fill, Size = new Vector2(0, -114), Offset = new Vector2(0, 42) });
        var list = (Column)page.Content;
        list.Gap = 8;
        list.Add(tipText);
        list.Add(new Widget("gap") { Size = new Vector2(10) });
        foreach (var cell in cells) list.Add(cell).Clicked += () => OpenDetail(cell);
        Popup.Container.Add(goodsDetailPopup);
    }
}
