namespace LadleLane.Game;

/// <summary>A limited package on its shelf. A press anywhere on it opens its details.</summary>
public abstract partial class ShopPackageCell : Button
{
    private ShopPackageInfo packageInfo = null!;

    public bool CanPurchase => ShopUtil.CanPurchase(packageInfo.Id).canPurchase;

    /// <summary>1 to 5.</summary>
    public static int VariantOf(ShopPackageInfo package) => package.ProductCellName switch
    {
        "Special Product Cell v2" => 2,
        "Special Product Cell v3" => 3,
        "Special Product Cell v4" => 4,
        "Special Product Cell v5" => 5,
        _ => 1,
    };

    public void Init(string packageIdx)
    {
        Name = packageIdx;
        packageInfo = ShopUtil.GetShopPackageInfo(packageIdx)!;
        Dress(VariantOf(packageInfo));
        titleText.Say(packageInfo.GoodsTitleText);
        content1Text.Say(packageInfo.GoodsContent1_Text);
        content2Text.Say(packageInfo.GoodsContent2_Text);
        display.Show(packageInfo);
        ShowStock();
        ShowContents(packageInfo);
    }

    protected virtual void ShowContents(ShopPackageInfo package) => Fill(contents, package.ShopRewardIdList);

    protected static void Fill(Row row, string[]? shopRewardIds) =>
        row.ShowEach(shopRewardIds, () => new ShopPackageItemCell(), (cell, id) => cell.Init(id));

    protected override void OnClick()
    {
        if (CanPurchase) ShopProductDetailPopup.Show(packageInfo.Id).Forget();
        else ScreenSound.Refusal();
    }

    private void ShowStock()
    {
        Sinks = CanPurchase;
        display.Button.Colour = CanPurchase ? ButtonColour.Green : ButtonColour.Grey;
        if (!CanPurchase) display.Button.Price = "purchased";
    }
}

public sealed class ShopLimitPackageCell : ShopPackageCell;

/// <summary>A package that goes on bringing something every day.</summary>
public sealed class ShopAdsPackageCell : ShopPackageCell
{
    private readonly DailyGoods daily = new();

    public ShopAdsPackageCell() => Goods.Add(daily);

    protected override void ShowContents(ShopPackageInfo package)
    {
        base.ShowContents(package);
        daily.SetActive(package.DailyShopRewardIdList is [_, ..]);
        Fill(daily.Tiles, package.DailyShopRewardIdList);
    }
}

/// <summary>Goods behind a plus and the words "each day you play".</summary>
internal sealed class DailyGoods : Row
{
    public DailyGoods() : base("daily")
    {
        Fit = true;
        Gap = 10;
        Add(new Label("caption") { Size = new Vector2(130, 110), LetterSize = 30, LineHeight = 1.1f }).Localise("shop_every_day");
        Add(Tiles);
    }

    public Row Tiles { get; } = new("tiles") { Fit = true, Gap = 12 };
}
