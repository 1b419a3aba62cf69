/*
 * Holds the levels and the exchange shop goods of five season events. The two abstract classes
 * have all the columns, and the ten sealed ones add only a FromJson, so a column added to a base
 * class reaches all five events at once. Each event needs classes of its own because a table is
 * typed by its row: a Table of first event levels can't be passed where one of the second is
 * wanted.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

/// <summary>One level of a season event. Each event has a table of its own.</summary>
public abstract class SeasonEventLevel
{
    /// <summary>
    /// Unique only within one event's table; two events can use the same Id.
    /// </summary>
    [Key] public string Id { get; set; }
    public int RequireExp { get; set; }

    /// <summary>The price of one point of experience, in candy.</summary>
    [JsonPropertyName("expUp_cost")] public int ExpUpCost { get; set; }
}

/// <summary>One good of a season event's exchange shop.</summary>
public abstract class SeasonEventGood
{
    [Key] public string Id { get; set; }
    /// <summary>
    /// What the player pays with, while RewardItemId is what comes back; both are items of
    /// AllItemInfo.
    /// </summary>
    [ItemId] public string CostItemId { get; set; }
    public int CostItemAmount { get; set; }
    public int PurchaseLimitLevel { get; set; }
    public int PurchaseLimitCount { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    public int RewardItemAmount { get; set; }
}

public sealed class FirstSeasonEventInfo : SeasonEventLevel
{
    /// <summary>
    /// Names the sealed class, as Converter.Read has to create rows with new T() and can't do that
    /// with the abstract base.
    /// </summary>
    public static Table<FirstSeasonEventInfo> FromJson(string text) => Converter.Read<FirstSeasonEventInfo>(text);
}

public sealed class FirstSeasonEventShopInfo : SeasonEventGood
{
    public static Table<FirstSeasonEventShopInfo> FromJson(string text) => Converter.Read<FirstSeasonEventShopInfo>(text);
}

public sealed class SecondSeasonEventInfo : SeasonEventLevel
{
    public static Table<SecondSeasonEventInfo> FromJson(string text) => Converter.Read<SecondSeasonEventInfo>(text);
}

public sealed class SecondSeasonEventShopInfo : SeasonEventGood
{
    public static Table<SecondSeasonEventShopInfo> FromJson(string text) => Converter.Read<SecondSeasonEventShopInfo>(text);
}

public sealed class ThirdSeasonEventInfo : SeasonEventLevel
{
    public static Table<ThirdSeasonEventInfo> FromJson(string text) => Converter.Read<ThirdSeasonEventInfo>(text);
}

public sealed class ThirdSeasonEventShopInfo : SeasonEventGood
{
    public static Table<ThirdSeasonEventShopInfo> FromJson(string text) => Converter.Read<ThirdSeasonEventShopInfo>(text);
}

public sealed class FourthSeasonEventInfo : SeasonEventLevel
{
    public static Table<FourthSeasonEventInfo> FromJson(string text) => Converter.Read<FourthSeasonEventInfo>(text);
}

public sealed class FourthSeasonEventShopInfo : SeasonEventGood
{
    public static Table<FourthSeasonEventShopInfo> FromJson(string text) => Converter.Read<FourthSeasonEventShopInfo>(text);
}

/// <summary>
/// A further event follows the same pattern: one class from SeasonEventLevel and one from
/// SeasonEventGood, each with its own FromJson.
/// </summary>
public sealed class FifthSeasonEventInfo : SeasonEventLevel
{
    public static Table<FifthSeasonEventInfo> FromJson(string text) => Converter.Read<FifthSeasonEventInfo>(text);
}

public sealed class FifthSeasonEventShopInfo : SeasonEventGood
{
    public static Table<FifthSeasonEventShopInfo> FromJson(string text) => Converter.Read<FifthSeasonEventShopInfo>(text);
}
