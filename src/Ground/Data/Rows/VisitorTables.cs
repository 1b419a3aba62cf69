namespace LadleLane.Game;

public sealed class DealerInfo
{
    [Key] public int Index;

    /// <summary>Of 1 everything is offered, of 2 two goods, of 3 six.</summary>
    public int Type;

    [ItemId] public string ItemId;
    public int Count;
    public int BuyType;
    public int BuyCost;
    public int Discount;

    public static Table<DealerInfo> FromJson(string text) => Converter.Read<DealerInfo>(text);
}

public sealed class FriendsInfo
{
    [Key] public string Id;
    [ItemId] public string ItemId;
    [Template] public string ResourceName;
    [AbilityId] public string AbilityId;
    public float Value;

    public static Table<FriendsInfo> FromJson(string text) => Converter.Read<FriendsInfo>(text);
}

public sealed class ChickEgg
{
    [Key] public int Id;
    public int Probability;
    [Picture] public string ResourceName;
    [ItemId] public string RewardItemId;
    public float ReputationMin;
    public float ReputationMax;

    public static Table<ChickEgg> FromJson(string text) => Converter.Read<ChickEgg>(text);
}

public sealed class ThiefmoleGift
{
    [Key, Optional] public int Id;
    [Optional] public int Probability;
    [ItemId] public string? RewardItemId;
    [Optional] public int RewardItemCount;

    public static Table<ThiefmoleGift> FromJson(string text) => Converter.Read<ThiefmoleGift>(text);
}
