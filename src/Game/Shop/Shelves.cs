namespace LadleLane.Game;

/// <summary>The limited packages: first what can be bought, then what is sold out. What is still to come is not listed.</summary>
internal sealed class PackageShelf : IScrollCells
{
    private readonly List<string> ids =
        [.. Refused(PurchaseFailReason.CAN_PURCHASE).Where(IsOfUse), .. Refused(PurchaseFailReason.MAX_PURCHASED)];

    public int Count => ids.Count;

    public float SizeOf(int index) => ShopPackageCell.Height;

    public Widget Show(ScrollList list, int index)
    {
        ShopPackageCell cell = ShopPackageCell.VariantOf(ShopUtil.GetShopPackageInfo(ids[index])!) >= 4
            ? list.Take(() => new ShopAdsPackageCell())
            : list.Take(() => new ShopLimitPackageCell());
        cell.Init(ids[index]);
        return cell;
    }

    /// <summary>Who needs no films any more needs no tickets either, and would get none.</summary>
    private static bool IsOfUse(string id) =>
        !UserData.Shop.AdSkip || ShopUtil.GetShopPackageInfo(id)!.PackageType != nameof(ePackageType.ads_ticket);

    private static IEnumerable<string> Refused(PurchaseFailReason reason) =>
        ShopUtil.GetAllShopIdxesOpen("shop_special_tab").Where(id => ShopUtil.CanPurchase(id).reason == reason);
}

/// <summary>The animal friends whose area is open.</summary>
internal sealed class AnimalShelf : IScrollCells
{
    private readonly List<string> ids = ShopUtil.GetAllShopIdxesOpen("shop_animal_tab").FindAll(IsOnOffer);

    public int Count => ids.Count;

    public float SizeOf(int index) => ShopAnimalProductCell.Height;

    public Widget Show(ScrollList list, int index)
    {
        var cell = list.Take(() => new ShopAnimalProductCell());
        cell.InitData(ids[index]);
        return cell;
    }

    /// <summary>Nobody can be invited without a server.</summary>
    private static bool IsOnOffer(string id) =>
        ShopUtil.CanPurchase(id).canPurchase
        && ((PaymentType)ShopUtil.GetShopPackageInfo(id)!.PaymentType != PaymentType.Invitation || ServerAPI.IsSet);
}
