namespace LadleLane.Tests;

internal static class ShopRules
{
    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicShopInfo).Has("shop_special_tab", "shop_animal_tab");
        faults.Of(TableDataManager.dicPid).OneOf("pid_type", row => row.PidType, "general", "regular");
        Packages(faults.Of(TableDataManager.dicShopPackageInfo), StoreCatalogue.Read());
    }

    private static void Packages(CheckedTable<ShopPackageInfo> packages, Dictionary<string, StoreCatalogue.Entry> catalogue) => packages
        .Has("attendance_package", "gem_ads", "shop_remove_ad_step_3")
        .Each("package_type", row => Enum.TryParse<ePackageType>(row.PackageType, out _), "there is no such kind of package")
        .Each("google_pid", row => !IsSold(row) || (row.GooglePid == row.Id && TableDataManager.dicPid.ContainsKey(row.Id)),
            "a store package's id is its product id, and PidInfo knows it")
        .Each("google_pid", row => !IsSold(row) || TableDataManager.dicLocalizeInfo.ContainsKey(catalogue[row.Id].Title),
            "no file in assets/store gives it a price and the id of a text as its title")
        .Each("daily_shop_reward_id_list",
            row => row.PackageType is not ("monthly_package" or "ads_ticket") || row.DailyShopRewardIdList is [_, ..],
            "delivers something every day");

    private static bool IsSold(ShopPackageInfo row) => ShopUtil.IsStoreId(row.GooglePid);
}
