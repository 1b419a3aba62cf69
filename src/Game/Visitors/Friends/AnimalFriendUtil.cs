namespace LadleLane.Game;

/// <summary>The player's animal friends: who they are, how many may be bought, and what they are good for.</summary>
public static partial class AnimalFriendUtil
{
    /// <summary>One of these that came in a package counts as bought, too.</summary>
    private static readonly string[] soldOnce = ["af_hamster", "af_quokka"];

    public static FriendsInfo? GetAnimalFriendInfo(string friendId) => TableDataManager.dicFriendsInfo.GetValueOrDefault(friendId);

    public static FriendsInfo? GetAnimalFriendInfoWithItemId(string itemId) => UserAnimalFriend.RowOf(itemId);

    /// <summary>None when no friend belongs to the item.</summary>
    public static UAnimalFriendData? AddAnimalFriendData(bool isPackage, string itemId, int count) =>
        GetAnimalFriendInfoWithItemId(itemId) is { } row ? UserData.AnimalFriend.AddAnimal(row.Id, count, isPackage) : null;

    public static bool CanPurchaseWithShop(string packageIdx) =>
        ShopUtil.GetShopPackageInfo(packageIdx) is { } package
        && UserData.Info.AreaLevel >= package.OpenExtendId
        && GetPurchaseCount(false, packageIdx) < package.BuyLimit;

    /// <summary>How many of a package's friend came in packages, or were bought one by one.</summary>
    public static int GetPurchaseCount(bool isPackage, string packageIdx)
    {
        var contents = ShopUtil.GetContents(ShopUtil.GetShopPackageInfo(packageIdx)?.ShopRewardIdList);
        if (UserData.AnimalFriend.GetItem(contents.FirstOrDefault()?.AllItemId ?? "") is not { } owned) return 0;
        if (soldOnce.Contains(packageIdx)) RepairCounts(owned);
        return isPackage ? owned.packageCount : owned.shopCount;
    }

    public static float GetAnimalFriendAbilityPercent(string animalId) =>
        (GetAnimalFriendInfo(animalId)?.Value ?? 0) * UserData.AnimalFriend.GetAllCount(animalId);

    public static List<string> GetAbilityIds() => [.. TableDataManager.dicFriendsInfoByAbilityId.Keys];

    [GrantsAbilities]
    public static AbilitySource Abilities() => new("friends", GetAbilityIds, GetAbilityValueForBuff);

    public static Task GetAbilityValueForBuff(Dictionary<string, float> abilities, CancellationToken token) => AbilitySums.AddRows(
        abilities, GetAbilityIds(), TableDataManager.dicFriendsInfoByAbilityId, friend => GetAnimalFriendAbilityPercent(friend.Id), token);

    [FreshStart]
    public static void InitializeOnLoad()
    {
        OnChangedActive_CottonCandy = OnChangedRewardableState = OnChangedActive_ThiefMole = null;
        thiefmoleDeathReward = null;
    }

    private static void RepairCounts(UAnimalFriendData owned)
    {
        if (owned.packageCount > 1 || owned.shopCount > 1) owned.packageCount = owned.shopCount = 1;
        owned.shopCount = Math.Max(owned.shopCount, owned.packageCount);
    }
}
