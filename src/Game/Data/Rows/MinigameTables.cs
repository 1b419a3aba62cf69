/*
 * Holds the rows for the fountain and the two onigiri tables, each loaded on its own through
 * FromJson.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class Fountain
{
    [ItemId] public string ItemId { get; set; }
    public int Type { get; set; }
    public int MinCount { get; set; }
    public int MaxCount { get; set; }
    public int Weighted { get; set; }

    public static Table<Fountain> FromJson(string text) => Converter.Read<Fountain>(text);
}

public sealed class OnigiriProb
{
    /// <summary>
    /// An empty Id becomes 0, yet the row is still stored under its JSON property name. Rows "7"
    /// and "8" that both leave it empty load side by side, each with Id 0.
    /// </summary>
    [Key, JsonConverter(typeof(OptionalInt))] public int Id { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int Range { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int ProbabilitySum { get; set; }
    /// <summary>
    /// Null when the column is empty, unlike the numbers above, which become 0.
    /// </summary>
    public int[]? Probability { get; set; }

    public static Table<OnigiriProb> FromJson(string text) => Converter.Read<OnigiriProb>(text);
}

public sealed class OnigiriGacha
{
    [Key] public int Id { get; set; }
    public int Rarity { get; set; }
    public int Probability { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    public int RewardItemCount { get; set; }

    public static Table<OnigiriGacha> FromJson(string text) => Converter.Read<OnigiriGacha>(text);
}
