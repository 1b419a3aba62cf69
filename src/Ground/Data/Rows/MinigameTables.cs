namespace LadleLane.Game;

public sealed class Fountain
{
    [ItemId] public string ItemId;
    public int Type;
    public int MinCount;
    public int MaxCount;
    public int Weighted;

    public static Table<Fountain> FromJson(string text) => Converter.Read<Fountain>(text);
}

public sealed class OnigiriProb
{
    [Key, Optional] public int Id;

    /// <summary>The row counts while fewer rice balls than this have fallen.</summary>
    [Optional] public int Range;

    [Optional] public int ProbabilitySum;
    public int[]? Probability;

    public static Table<OnigiriProb> FromJson(string text) => Converter.Read<OnigiriProb>(text);
}

public sealed class OnigiriGacha
{
    [Key] public int Id;
    public int Rarity;
    public int Probability;
    [ItemId] public string RewardItemId;
    public int RewardItemCount;

    public static Table<OnigiriGacha> FromJson(string text) => Converter.Read<OnigiriGacha>(text);
}
