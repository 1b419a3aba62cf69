namespace LadleLane.Game;

public sealed partial class DealerPopup
{
    private const float StageHeight = 440;

    private readonly DealerPopup_GoodsDetailView goodsDetailView = new();
    private readonly Label expiredTime = new("expiredTime") { Size = new Vector2(250, 76), LetterSize = 42 };
    private readonly TextButton refreshBtn = new("refreshBtn", "dealer_renew", ButtonColour.Orange) { LetterSize = 38 };

    private readonly Grid contentTransform = new("goods")
    {
        Anchor = Anchor.FillTop,
        FitHeight = true,
        Columns = 4,
        Cell = DealerShopSlot.CellSize,
        Gap = new Vector2(12, 16),
    };

    protected override void Build()
    {
        var card = AddCard("hud_dealer", 1020, 1540);
        card.WideSize = new Vector2(2000, 1200);
        var (stage, goods) = (card.AddStage(StageHeight), new Widget("page"));
        card.Body.Add(new StagedPage(stage, goods));
        BuildStage(stage);
        goods.Add(new ScrollArea("shelves") { Anchor = Anchor.Fill, Size = new Vector2(0, -40) }).Content.Add(contentTransform);
        Popup.Container.Add(goodsDetailView);
    }

    private void BuildStage(Widget stage)
    {
        var stand = stage.Add(new Lengthwise("stand") { Anchor = Anchor.Fill, Stretch = true });
        var window = stand.Add(new Showcase("dealer") { Grow = 1, ViewHeight = 2, Focus = new Vector3(0, 0.92f, 0) });
        Props.Make("Cha_ThinCat", window.Set).Turn = 22;
        var side = stand.Add(new Column("side") { Size = new Vector2(640, 380), Padding = 24, Gap = 30, Align = 1 });
        var words = new Label("words") { Anchor = Anchor.Fill, Size = new Vector2(-50, -30), LetterSize = 38 };
        side.Add(new Panel("talk", Looks.Bubble) { Size = new Vector2(620, 170) }).Add(words).Localise("dealer_talk");
        BuildRenewal(side.Add(new Row("renewal") { Size = new Vector2(620, 120) }));
    }

    private void BuildRenewal(Row row)
    {
        row.Add(new Picture("clock", "clock") { Size = new Vector2(56) });
        row.Add(expiredTime);
        row.Add(refreshBtn).Size = new Vector2(310, 116);
        refreshBtn.Add(AdsTicketCollection.OnCorner(76)).Offset = new Vector2(0, -10);
        refreshBtn.Clicked += OnClickRefresh;
    }
}

public sealed class DealerPopup_GoodsDetailView() : GoodsNote("goodsDetailView", "closeBtn")
{
    public void Init(AllItemInfo item)
    {
        var (title, content) = ItemUtil.GetItemGuideText(item.ItemId);
        Tell(title, content, item.ItemIconImage);
    }
}
