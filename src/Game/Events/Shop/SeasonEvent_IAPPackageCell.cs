namespace LadleLane.Game;

/// <summary>A package of the store on the event's stall.</summary>
public sealed class SeasonEvent_IAPPackageCell : Panel
{
    private readonly ShopPackageInfo packageInfo;
    private readonly PackageDisplay display = new("buyBtn");
    private readonly Row contents = new("contents") { Size = new Vector2(0, 140), Gap = 12, Align = 0 };

    public SeasonEvent_IAPPackageCell(Festival festival, string id, string colour) : base(id, CellParts.Tinted(colour))
    {
        packageInfo = ShopUtil.GetShopPackageInfo(id)!;
        Size = new Vector2(930, ShopPackageCell.Height);
        Add(display).Button.Clicked += () => Buy(festival, id).Forget();
        var words = Add(CellParts.Words());
        words.Add(CellParts.Title()).Say(packageInfo.GoodsTitleText);
        words.Add(contents);
    }

    public static Task Buy(Festival festival, string packageId)
    {
        var productId = ShopUtil.GetPlatformPid(packageId);
        return ShopUtil.PurchaseByPaying(productId, LoadingIndicatorFlag.SeasonEvent, () =>
        {
            SoundController.PlaySfx(eSFX.SFX_Shop_Purchase, true);
            festival.Report("shop_inapp", ("pid", productId));
        });
    }

    /// <summary>The store may have learned its prices since the last look.</summary>
    public void Init()
    {
        display.Show(packageInfo);
        display.Badge.Show(packageInfo.ValueDisplay, $"{packageInfo.ValueDisplay}%");
        BindRewardContents();
    }

    private void BindRewardContents() =>
        contents.ShowEach(packageInfo.ShopRewardIdList, () => new ShopPackageItemCell(), (cell, line) => cell.Init(line));
}
