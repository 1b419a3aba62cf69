namespace LadleLane.Game;

public sealed class UAnimalFriendData
{
    public string id { get; set; } = "";
    public int packageCount { get; set; }
    public int shopCount { get; set; }
}

/// <summary>How many of each animal friend the player has: from packages, and bought one by one in the shop.</summary>
public sealed class UserAnimalFriend : UserList<UAnimalFriendData>
{
    public event StringDelegate? OnChangedAnimalFriend;

    /// <summary>Friends have come: the item, and how many.</summary>
    public static event StringIntDelegate? OnArrived;

    public override string keyName => "UAnimalFriendData";

    public List<UAnimalFriendData> GetAllFriends() => Records;

    public UAnimalFriendData? GetItem(string id) => Records.FindLast(friend => friend.id == id);

    public bool HasItem(string id) => GetItem(id) is not null;

    public int GetPackageCount(string id) => GetItem(id)?.packageCount ?? 0;

    public int GetShopCount(string id) => GetItem(id)?.shopCount ?? 0;

    public int GetAllCount(string id) => GetPackageCount(id) + GetShopCount(id);

    public bool CheckPackageAnimal(string id) => GetPackageCount(id) > 0;

    public bool CheckShopAnimal(string id) => GetShopCount(id) > 0;

    public static FriendsInfo? RowOf(string itemId) => TableDataManager.dicFriendsInfo.Values.FirstOrDefault(row => row.ItemId == itemId);

    [FreshStart]
    public static void Reset() => OnArrived = null;

    /// <summary>Also shows them on the street, where there is one.</summary>
    public void Welcome(string itemId, int count, bool isPackage = true)
    {
        if (RowOf(itemId) is { } row) AddAnimal(row.Id, count, isPackage);
        OnArrived.Raise(itemId, count);
    }

    public UAnimalFriendData AddAnimal(string id, int count, bool isPackage)
    {
        var friend = GetItem(id);
        if (friend is null) Records.Add(friend = new UAnimalFriendData { id = id });
        if (isPackage) friend.packageCount += count;
        else friend.shopCount += count;
        OnChangedAnimalFriend.Raise(id);
        return friend;
    }
}
