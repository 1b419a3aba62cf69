namespace LadleLane.Game;

public sealed partial class GoodsGuidePopup
{
    private readonly PopupCard card = new("hud_goods", 1000, 1560);
    private readonly TalkBubble tipText = new("tipText", "Photo_Cat_Scholar", 920) { Anchor = Anchor.Top, Offset = new Vector2(0, 99) };
    private readonly GoodsNote goodsDetailPopup = new("goodsDetailPopup", "backBtn");

    protected override void Build()
    {
        AddCard(card).WideSize = new Vector2(1960, 990);
        card.Body.Add(tipText);
        var page = card.Body.Add(new ScrollArea("page") { Anchor = Anchor.Fill, Size = new Vector2(0, -290), Offset = new Vector2(0, 130) });
        var list = (Column)page.Content;
        list.Gap = 8;
        foreach (var cell in cells) list.Add(cell).Clicked += () => OpenDetail(cell);
        Popup.Container.Add(goodsDetailPopup);
    }
}
