namespace LadleLane.Game;

/// <summary>Stands in until the friends know their limits.</summary>
public static partial class AnimalFriendUtil
{
    public static int GetPurchaseCount(bool isPackage, string packageIdx) => UserData.AnimalFriend.GetShopCount(packageIdx);

    public static bool CanPurchaseWithShop(string packageIdx) =>
        GetPurchaseCount(false, packageIdx) < ShopUtil.GetShopPackageInfo(packageIdx)!.BuyLimit;
}
