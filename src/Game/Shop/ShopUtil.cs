namespace LadleLane.Game;

public static partial class ShopUtil
{
    public static ShopPackageInfo? GetShopPackageInfo(string packageIdx) =>
        TableDataManager.dicShopPackageInfo.GetValueOrDefault(packageIdx);

    public static ShopRewardInfo? GetShopRewardInfo(string shopRewardId) =>
        TableDataManager.dicShopRewardInfo.GetValueOrDefault(shopRewardId);
}
