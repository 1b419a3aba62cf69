namespace LadleLane.Game;

public static partial class AnimalFriendUtil
{
    public static FriendsInfo? GetAnimalFriendInfoWithItemId(string itemId) =>
        TableDataManager.dicFriendsInfo.Values.FirstOrDefault(row => row.ItemId == itemId);

    /// <summary>None when no friend belongs to the item.</summary>
    public static UAnimalFriendData? AddAnimalFriendData(bool isPackage, string itemId, int count) =>
        GetAnimalFriendInfoWithItemId(itemId) is { } row ? UserData.AnimalFriend.AddAnimal(row.Id, count, isPackage) : null;
}
