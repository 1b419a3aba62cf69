using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class DealerInfo
{
    [Key] public int Index { get; set; }
    public int Type { get; set; }
    [ItemId] public string ItemId { get; set; }
    public int Count { get; set; }
    public int BuyType { get; set; }
    public int BuyCost { get; set; }
    public int Discount { get; set; }

    public static Table<DealerInfo> FromJson(string text) => Converter.Read<DealerInfo>(text);
}

public sealed class FriendsInfo
{
    [Key] public string Id { get; set; }
    [ItemId] public string ItemId { get; set; }
    [Template] public string ResourceName { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    public float Value { get; set; }

    public static Table<FriendsInfo> FromJson(string text) => Converter.Read<FriendsInfo>(text);
}

public sealed class ChickEgg
{
    [Key] public int Id { get; set; }
    public int Probability { get; set; }
    [Picture] public string ResourceName { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    public float ReputationMin { get; set; }
    public float ReputationMax { get; set; }

    public static Table<ChickEgg> FromJson(string text) => Converter.Read<ChickEgg>(text);
}

public sealed class ThiefmoleGift
{
    [Key, JsonConverter(typeof(OptionalInt))] public int Id { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int Probability { get; set; }
    [ItemId] public string? RewardItemId { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int RewardItemCount { get; set; }

    public static Table<ThiefmoleGift> FromJson(string text) => Converter.Read<ThiefmoleGift>(text);
}
