namespace LadleLane.Game;

/// <summary>Sells a month of daily deliveries, and tells how many days of it are left.</summary>
public sealed class ShopRegularPackageCell : Panel
{
    private readonly ShopPackageInfo shopPackageInfo;
    private readonly TextButton pruchaseBtn = CellParts.BottomButton("pruchaseBtn");
    private readonly Label remainText = new("remainText") { LetterSize = 34, Align = TextAlign.Left, Wraps = false };
    private readonly Row immediatelyRewardItems = new("contents") { Fit = true, Gap = 12 };
    private readonly DailyGoods monthlyRewardItems = new();
    private readonly ValueBadge badge = new();

    public ShopRegularPackageCell(string shopPackageInfoId) : base(shopPackageInfoId, CellParts.Tinted("teal"))
    {
        shopPackageInfo = ShopUtil.GetShopPackageInfo(shopPackageInfoId)!;
        Size = new Vector2(938, 400);
        Add(Display());
        Add(Words());
        pruchaseBtn.Clicked += OnClick;
    }

    public void Redraw()
    {
        Fill(immediatelyRewardItems, shopPackageInfo.ShopRewardIdList);
        Fill(monthlyRewardItems.Tiles, shopPackageInfo.DailyShopRewardIdList);
        pruchaseBtn.Price = ShopUtil.GetPriceText(shopPackageInfo.Id);
        badge.Show(shopPackageInfo.ValueDisplay);
        ShowRemainingDays();
    }

    public void OnClick()
    {
        if (ShopUtil.IsStoreId(ShopUtil.GetPlatformPid(shopPackageInfo.Id))) ShopUtil.BuyInShop(shopPackageInfo.Id, Redraw).Forget();
        else Redraw();
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        if (IsActive) Redraw();
    }

    private static void Fill(Row row, string[]? ids) => row.ShowEach(ids, () => new ShopRegularRewardItem(), (item, id) =>
    {
        var line = ShopUtil.GetShopRewardInfo(id)!;
        item.Init(line.AllItemId, line.ShopRewardCount);
    });

    private void ShowRemainingDays()
    {
        var left = UserData.Shop.GetMonthProductRemainTime(shopPackageInfo.Id);
        remainText.SetActive(ShopUtil.HasRecord_Monthly(shopPackageInfo.Id) && left >= TimeSpan.Zero);
        var days = TextUtil.WrapColor((left.Days + 1).ToLookUpString(), Tone.Of("brick"));
        remainText.SetCatText(TextUtil.Format("shop_gem_regular_remaining_days", days));
    }

    private Widget Display()
    {
        var display = new Widget("display") { Anchor = Anchor.FillLeft, Size = new Vector2(330, 0) };
        display.Add(CellParts.Glow(320)).Offset = new Vector2(0, -40);
        display.Add(new PackagePicture(250) { Offset = new Vector2(0, -52) }).Show(shopPackageInfo);
        display.Add(pruchaseBtn);
        display.Add(badge);
        return display;
    }

    private Column Words()
    {
        var words = new Column("words") { Anchor = Anchor.FillRight, Size = new Vector2(580, -40), Offset = new Vector2(-20, 0), Gap = 12 };
        words.Stretch = true;
        words.Add(new Label("title") { LetterSize = 48, Align = TextAlign.Left, Wraps = false }).Say(shopPackageInfo.GoodsTitleText);
        words.Add(new Label("content") { LetterSize = 33, Align = TextAlign.Left, Colour = Tone.Of("soil") })
            .Say(shopPackageInfo.GoodsContent1_Text);
        var goods = words.Add(new Row("goods") { Size = new Vector2(0, 124), Gap = 10, Align = 0 });
        goods.Add(immediatelyRewardItems);
        goods.Add(monthlyRewardItems);
        words.Add(remainText);
        return words;
    }
}
