namespace LadleLane.Game;

public sealed partial class SeasonEvent_ProductDetailPopup
{
    private readonly FestivalCard card = new(FestivalTheme.Lanterns, "", 940, 1280);
    private readonly PackagePicture picture = new(270) { Offset = new Vector2(0, 30) };
    private readonly Label textRemainTime = new("textRemainTime") { LetterSize = 34, Colour = Tone.Of("soil") };
    private readonly CellList<ShopProductDetailCell> contents = new("contents", () => new ShopProductDetailCell())
    {
        Size = new Vector2(880, 340),
    };
    private readonly Label PrecautionsText = new("PrecautionsText") { Size = new Vector2(820, 220), LetterSize = 34 };
    private readonly TextButton purchaseBtn = new("purchaseBtn", "store_buy");

    protected override void Build()
    {
        AddCard(card).AddStage(380).Add(picture);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.FillBottom, Size = new Vector2(0, 880), Gap = 14 });
        page.AddAll(textRemainTime, contents, PrecautionsText, purchaseBtn);
        purchaseBtn.Clicked += OnClick;
    }

    private void Refresh()
    {
        card.Dress(festival.Theme);
        card.Title = packageInfo.GoodsTitleText ?? "";
        picture.Show(packageInfo);
        contents.Show(packageInfo.ShopRewardIdList ?? [], (cell, line) => cell.Init(line));
        PrecautionsText.SetCatText(TextUtil.GetLocalizingText(packageInfo.PrecautionsText));
        purchaseBtn.Price = ShopUtil.GetPriceText(packageInfo.Id);
        purchaseBtn.Colour = _canPurchase ? ButtonColour.Green : ButtonColour.Grey;
    }
}
