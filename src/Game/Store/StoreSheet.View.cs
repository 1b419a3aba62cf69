namespace LadleLane.Game;

public sealed partial class StoreSheet
{
    private readonly Exhibit picture = new("picture", 300);
    private readonly Label title = new("title") { Size = new Vector2(780, 76), LetterSize = 54, Wraps = false };
    private readonly Label price = new("price") { Anchor = Anchor.Right, Offset = new Vector2(-40, 0), LetterSize = 46, Wraps = false };

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Store;
        var card = AddCard("store_title", 900, 1040);
        card.CloseButton.SetActive(false);
        Popup.HidesOnOverlay = false;
        card.AddStage(390).Add(picture).Offset = new Vector2(0, 30);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.FillBottom, Size = new Vector2(0, 620), Gap = 26 });
        page.Add(title);
        page.Add(PriceField());
        page.Add(new Label("note") { Size = new Vector2(760, 110), LetterSize = 38 }).Localise("store_free_note");
        var answers = page.Add(new Row("answers") { Size = new Vector2(800, 150), Gap = 30 });
        answers.Add(new TextButton("cancelBtn", "Cancel", ButtonColour.Sand) { Size = new Vector2(380, 150) }).Clicked += Popup.Hide;
        answers.Add(new TextButton("buyBtn", "store_buy") { Size = new Vector2(380, 150) }).Clicked += OnClickBuy;
    }

    private Panel PriceField()
    {
        var field = new Panel("field", Looks.Field) { Size = new Vector2(780, 104) };
        field.Add(new Label("caption") { Anchor = Anchor.Left, Offset = new Vector2(40, 0), LetterSize = 38, Colour = Tone.Of("soil") })
            .Localise("store_list_price");
        field.Add(price);
        return field;
    }

    private void Describe(StoreProduct product)
    {
        picture.Address = ShopUtil.GetShopPackageInfo(product.Id)?.PackageImage ?? "gift";
        title.Localise(product.Title);
        price.SetCatText(product.PriceText);
    }
}
