namespace LadleLane.Game;

public abstract partial class ShopTicketCell
{
    private readonly TextButton goPurchaseBtn = CellParts.BottomButton("goPurchaseBtn");
    private readonly TextButton goTicketBtn = CellParts.BottomButton("goTicketBtn", "shop_use", ButtonColour.Blue);
    private readonly TextButton goTutorialBtn = CellParts.BottomButton("goTutorialBtn", "FREE");
    private readonly Label title = new("title")
    {
        Anchor = Anchor.FillTop,
        Size = new Vector2(-30, 92),
        Offset = new Vector2(0, 16),
        LetterSize = 32,
    };
    private readonly Label worth = new("worth")
    {
        Size = new Vector2(276, 60),
        Offset = new Vector2(0, 56),
        LetterSize = 44,
        Wraps = false,
    };
    private readonly Label count = new("count") { Offset = new Vector2(0, 114), LetterSize = 32, Colour = Tone.Of("soil") };

    private void Build()
    {
        Add(CellParts.Glow(290)).Offset = new Vector2(0, -70);
        Add(new Picture("ticket", Item.ItemIconImage) { Size = new Vector2(190), Offset = new Vector2(0, -66) });
        Add(title).Localise(Item.ItemLocalName);
        Add(worth);
        Add(count);
        Add(goPurchaseBtn).Clicked += OnPurchase;
        Add(goTicketBtn).Clicked += OnUse;
        goTicketBtn.Add(new RedDot("goRedDot"));
        Add(goTutorialBtn).Clicked += OnUse;
        if (itemId == "gold_ticket_1") goTutorialBtn.Mark("shop_gold_ticket_1");
    }

    private void ShowState()
    {
        goPurchaseBtn.SetActive(Owned < 1);
        goTicketBtn.SetActive(Owned > 0);
        goTutorialBtn.SetActive(IsFree);
        goPurchaseBtn.Text = TextSpriteUtil.ToSpriteText(TextSpriteId.icon_dia, PurchaseGem, true);
        goPurchaseBtn.Colour = UserData.Info.Gem < PurchaseGem ? ButtonColour.Grey : ButtonColour.Green;
        worth.SetCatText($"<sprite name={NItemUtil.GetItemInfo(goods)!.ItemIconImage}> {TextUtil.ToCurrencyString(getPrice)}");
        count.SetCatText($"<sprite name={Item.ItemIconImage}> {TextUtil.ToCurrencyString(Owned)}");
    }
}
