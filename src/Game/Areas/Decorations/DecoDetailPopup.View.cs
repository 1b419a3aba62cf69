namespace LadleLane.Game;

public sealed partial class DecoDetailPopup
{
    private static readonly Vector2 buttonSize = new(410, 150);

    private readonly PopupCard card = new("", 940, 1240) { Offset = new Vector2(0, 80) };
    private readonly Exhibit icon = new("icon", 440) { Offset = new Vector2(0, 36) };
    private readonly Label effect = Line("effect", 44), fame = Line("fame", 40), requiredFame = Line("requiredFame", 40);
    private readonly Label countText = Line("countText", 38, 400), buildCountText = Line("buildCountText", 38, 400);
    private readonly TextButton purchaseBtn = new("purchaseBtn", "") { Size = buttonSize, LetterSize = 46 };
    private readonly TextButton eventBtn = new("eventBtn", "") { Size = buttonSize, LetterSize = 40 };
    private readonly TextButton goSelectButton = new("goSelectButton", "install") { Size = buttonSize, LetterSize = 46 };
    private readonly Picture purchaseFromShopObject = new("shop", "hud_shop") { Anchor = Anchor.TopLeft, Size = new Vector2(64) };

    public void Refresh()
    {
        var row = Decoration;
        card.Title = Shape.ShapeTitleText;
        icon.Address = Shape.ShapeIconName;
        effect.SetCatText(TextUtil.Format(row.AbilityText, row.Value).Ticked(DecoUtil.CopiesOf(row) > 0));
        fame.SetCatText(TextUtil.Format("Increase_Cat_point", row.IncreaseCatPoint));
        requiredFame.SetCatText(TextUtil.Format("Required_Cat_point", row.RequiredCatPoint));
        requiredFame.SetActive(row.RequiredCatPoint > 0);
        var placed = UserData.CustomDeco.GetEquipDecoCount(decoId);
        countText.SetCatText(TextUtil.Format("have_count", DecoUtil.CopiesOf(row), row.PurchaseLimitCount));
        buildCountText.SetCatText(TextUtil.Format("install_count", placed));
        goSelectButton.Colour = DecoUtil.CopiesOf(row) > placed ? ButtonColour.Green : ButtonColour.Grey;
        ShowOffer();
    }

    protected override void Build()
    {
        AddCard(card).AddStage(600).Add(icon);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -50), Gap = 24, Fit = true });
        var effects = page.Add(new Panel("effects", Looks.Field) { Size = new Vector2(840, 250) })
            .Add(new Column("lines") { Fit = true });
        effects.AddAll(effect, fame, requiredFame);
        var counts = page.Add(new Row("counts") { Gap = 20, Fit = true });
        counts.Add(countText);
        counts.Add(buildCountText);
        var buttons = page.Add(new Row("buttons") { Gap = 20, Fit = true });
        buttons.Add(purchaseBtn).Mark("deco_buy").Clicked += OnClickPurchase;
        buttons.Add(eventBtn).Clicked += OnClickEvent;
        buttons.Add(goSelectButton).Mark("deco_place").Clicked += OnClickEquip;
        purchaseBtn.Add(purchaseFromShopObject);
    }

    /// <summary>Gold keeps coming in while the player looks.</summary>
    protected override void OnShow()
    {
        base.OnShow();
        UserData.Info.OnChangedGold += ShowOffer;
    }

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Info.OnChangedGold -= ShowOffer;
    }

    private static Label Line(string name, float letterSize, float width = 790) =>
        new(name) { Size = new Vector2(width, 74), LetterSize = letterSize, Wraps = false };

    private void ShowOffer()
    {
        var isLeft = DecoUtil.GetCanPurchaseCount(decoId) > 0;
        eventBtn.SetActive(EventLooks.IsFromEvent(Shape));
        eventBtn.Text = EventLooks.EventTitle(Shape);
        eventBtn.Colour = isLeft ? ButtonColour.Blue : ButtonColour.Grey;
        purchaseBtn.SetActive(!EventLooks.IsFromEvent(Shape));
        purchaseBtn.Interactable = isLeft;
        purchaseBtn.Text = isLeft ? PurchaseText() : "not_available_purchase";
        var canBuy = isLeft && !IsSoldInShop && DecoUtil.CanPurchase(decoId) == StatusCode.OK;
        purchaseBtn.Colour = canBuy ? ButtonColour.Green : ButtonColour.Grey;
        purchaseFromShopObject.SetActive(IsSoldInShop);
    }

    private string PurchaseText() => (ShapeBuyType)Shape.ShapeBuyType switch
    {
        ShapeBuyType.Free => "Buy_Free",
        ShapeBuyType.Iap => "Go_Shop_Text",
        _ => DecoUtil.IsGiftOfTutorial(decoId) || Shape.ShapeBuyCost == 0 ? "FREE" : DecoUtil.PriceOf(Shape),
    };
}
