namespace LadleLane.Tests;

internal static class ShopRules
{
    public static void Run(Faults faults)
    {
        faults.Of(TableDataManager.dicShopInfo).Has("shop_special_tab", "shop_animal_tab");
        faults.Of(TableDataManager.dicPid).OneOf("pid_type", row => row.PidType, "general", "regular");
        Packages(faults.Of(TableDataManager.dicShopPackageInfo), StoreCatalogue.Read());
        Shelves(faults.Of(TableDataManager.dicShopPackageInfo));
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

    private static void Shelves(CheckedTable<ShopPackageInfo> packages) => packages
        .Has("gem_monthly", "af_chicks", "af_hamster", "af_quokka")
        .Whole(() => ShopUtil.GetAllShopIdxesOpen("shop_gem_tab").Count <= 7, "the gem tab holds the month and six more packages")
        .Each("payment_type", row => WaysToPay(row.ShopInfoId).Contains((PaymentType)row.PaymentType), "can't be paid that way on its tab")
        .Each("shop_reward_id_list", row => row.ShopInfoId != "shop_animal_tab" || IsAnimal(row), "must begin with an animal friend")
        .Each("shop_reward_id_list", row => row.ShopInfoId != "shop_special_tab" || row.ShopRewardIdList!.Length is >= 1 and <= 4,
            "a cell shows one to four goods")
        .Each("package_anim", row => string.IsNullOrWhiteSpace(row.PackageAnim) || Assets.Has<ObjectTemplate>(row.PackageAnim),
            "names no object");

    private static PaymentType[] WaysToPay(string tab) => tab switch
    {
        "shop_special_tab" => [PaymentType.Store],
        "shop_gem_tab" => [PaymentType.Store, PaymentType.Film],
        "shop_animal_tab" => [PaymentType.Free, PaymentType.Gems, PaymentType.Invitation],
        _ => Enum.GetValues<PaymentType>(),
    };

    private static bool IsAnimal(ShopPackageInfo row) =>
        AnimalFriendUtil.GetAnimalFriendInfoWithItemId(ShopUtil.GetContents(row.ShopRewardIdList).First().AllItemId) is not null;

    private static bool IsSold(ShopPackageInfo row) => ShopUtil.IsStoreId(row.GooglePid);
}
