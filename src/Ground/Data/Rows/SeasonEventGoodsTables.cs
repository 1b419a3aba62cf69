namespace LadleLane.Game;

/// <summary>One level of a season event. Each event has a table of its own.</summary>
public abstract class SeasonEventLevel
{
    [Key] public string Id;
    public int RequireExp;

    /// <summary>The price of one point of experience, in candy.</summary>
    [Column("expUp_cost")] public int ExpUpCost;
}

/// <summary>One good of a season event's exchange shop.</summary>
public abstract class SeasonEventGood
{
    [Key] public string Id;
    [ItemId] public string CostItemId;
    public int CostItemAmount;
    public int PurchaseLimitLevel;
    public int PurchaseLimitCount;
    [ItemId] public string RewardItemId;
    public int RewardItemAmount;
}

public sealed class FirstSeasonEventInfo : SeasonEventLevel
{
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

public sealed class FifthSeasonEventInfo : SeasonEventLevel
{
    public static Table<FifthSeasonEventInfo> FromJson(string text) => Converter.Read<FifthSeasonEventInfo>(text);
}

public sealed class FifthSeasonEventShopInfo : SeasonEventGood
{
    public static Table<FifthSeasonEventShopInfo> FromJson(string text) => Converter.Read<FifthSeasonEventShopInfo>(text);
}
