/*
 * The commands that the developers' console can run, each a public method with a ConsoleCommand
 * tag. Run in the other half of the class finds them by reflection, turns the typed words into
 * their arguments and calls them. A command refuses by throwing ArgumentException, whose message
 * becomes the answer, so checks must come before the first change. Currency commands go through
 * Grant, which books a difference as a reward under the DEV_CONSOLE log category.
 */
namespace LadleLane.Game;

public static partial class DevConsoleController
{
    [ConsoleCommand("add-gold", "유저의 골드를 추가(감소) 합니다.")]
    public static void AddGold(double gold)
    {
        // Two finite numbers can still add up to infinity, as 1e308 and 1e308 do, so the sum is
        // checked and not the argument.
        if (!double.IsFinite(UserData.Info.Gold + gold)) throw new ArgumentException("That is more gold than can be counted");
        Grant("gold", gold);
    }

    [ConsoleCommand("set-gold", "유저의 골드를 설정합니다.")]
    public static void SetGold(double gold) => Set("gold", gold);

    [ConsoleCommand("set-catpoint", "유저의 캣 포인트를 설정합니다.")]
    public static void SetCatPoint(int value) => Set("catpoint", value);

    [ConsoleCommand("set-recipepoint", "유저의 레시피 포인트를 설정합니다.")]
    public static void SetRecipePoint(int value) => Set("recipe_point", value);

    [ConsoleCommand("set-gem", "유저의 보석을 설정합니다.")]
    public static void SetGem(int value) => Set("gem", value);

    [ConsoleCommand("set-catleaf", "유저의 캣닢을 설정합니다.")]
    public static void SetCatLeaf(int value) => Set("cat_leaf", value);

    [ConsoleCommand("set-fishingpoint", "유저의 낚시포인트를 설정합니다.")]
    public static void SetFishingPoint(int value) => Set("fish", value);

    [ConsoleCommand("set-arealevel", "내 구역의 레벨을 설정합니다. 재실행이 필요할 수 있습니다.")]
    public static void SetAreaLevel(byte level)
    {
        if (level > AreaUtil.GetMaxAreaLevel()) throw new ArgumentException($"The last area is {AreaUtil.GetMaxAreaLevel()}");
        UserData.Info.AreaLevel = level;
    }

    [ConsoleCommand("add-fishingbait", "낚시 바늘을 추가시킵니다.")]
    public static void AddFishingBait(int count) => UserData.Info.FishingBaitCount += count;

    [ConsoleCommand("add-skipadsticket", "광고 스킵 티켓을 추가합니다.")]
    public static void AddSkipAdsTicket(int count) => UserData.Inventory.AddAdsItem(count);

    [ConsoleCommand("add-customer", "손님을 수량만큼 추가합니다.")]
    public static void AddCustomer(int count)
    {
        // Zero or less adds nobody. The cat is inserted first, because the message carries the idx
        // of the stored record.
        for (var i = 0; i < count; i++)
        {
            var shape = Chance.Pick(CatUtil.GetAllCustomerShape());
            var cat = UserData.Cat.Insert(new UCatData { catType = nameof(CatCategory.Customer), shape_id = shape });
            MissionUtil.AddValue(MissionType.JoinCustomer, 1);
            G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(CatCategory.Customer, cat.idx));
        }
    }

    [ConsoleCommand("add-item", "아이템을 추가합니다.")]
    public static void AddItem(string itemName, int count)
    {
        if (NItemUtil.GetItemInfo(itemName) is null) throw new ArgumentException($"Unknown item '{itemName}'");
        UserData.Inventory.AddItem(itemName, count);
    }

    [ConsoleCommand("iap-purchase", "결제합니다.")]
    public static void IapPurchase(string productid) => ShopUtil.PurchaseByPaying(productid).Forget();

    /// <summary>
    /// Turns a target into a difference: with 300 held, setting 1000 grants 700, and setting 100
    /// grants -200. The currency must be one that Currencies knows, or the lookup fails with an
    /// exception that Run does not catch.
    /// </summary>
    private static void Set(string currency, double amount) => Grant(currency, amount - Currencies.Find(currency)!.Held);

    private static void Grant(string itemId, double count) =>
        RewardTransactor.Transact(
            new RewardData(itemId, count), new LogData(LogData.Category.DEV_CONSOLE, LogData.SubCategory.DEV_CONSOLE));
}
