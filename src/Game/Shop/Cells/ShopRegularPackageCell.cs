namespace LadleLane.Game;

/// <summary>Sells a month of daily deliveries, and tells how many days of it are left.</summary>
public sealed class ShopRegularPackageCell : Panel
{
    private readonly ShopPackageInfo shopPackageInfo;
    private readonly PackageDisplay display = new("pruchaseBtn");
    private readonly Label remainText = new("remainText") { LetterSize = 34, Align = TextAlign.Left, Wraps = false };
    private readonly Row immediatelyRewardItems = new("contents") { Fit = true, Gap = 12 };
    private readonly DailyGoods monthlyRewardItems = new();

    public ShopRegularPackageCell(string shopPackageInfoId) : base(shopPackageInfoId, CellParts.Tinted("teal"))
    {
        shopPackageInfo = ShopUtil.GetShopPackageInfo(shopPackageInfoId)!;
        Size = new Vector2(938, 400);
        Add(display).Button.Clicked += OnClick;
        Add(Words());
    }

    public void Redraw()
    {
        Fill(immediatelyRewardItems, shopPackageInfo.ShopRewardIdList);
        Fill(monthlyRewardItems.Tiles, shopPackageInfo.DailyShopRewardIdList);
        display.Show(shopPackageInfo);
        ShowRemainingDays();
    }

    public void OnClick()
    {
        if (ShopUtil.IsStoreId(ShopUtil.GetPlatformPid(shopPackageInfo.Id))) ShopUtil.BuyInShop(shopPackageInfo.Id, Redraw).Forget();
        else Redraw();
    }

    /// <summary>The price may come late, and the days run out.</summary>
    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        TimeUtil.OnOneSecondAction -= Redraw;
        if (!IsActive) return;
        TimeUtil.OnOneSecondAction += Redraw;
        Redraw();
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
        var days = $"{left.Days + 1}".Color("brick");
        remainText.SetCatText(TextUtil.Format("shop_gem_regular_remaining_days", days));
    }

    private Column Words()
    {
        var words = CellParts.Words();
        words.Add(CellParts.Title()).Say(shopPackageInfo.GoodsTitleText);
        words.Add(CellParts.Description("content")).Say(shopPackageInfo.GoodsContent1_Text);
        var goods = words.Add(new Row("goods") { Size = new Vector2(0, 140), Gap = 10, Align = 0 });
        goods.Add(immediatelyRewardItems);
        goods.Add(monthlyRewardItems);
        words.Add(remainText);
        return words;
    }
}
