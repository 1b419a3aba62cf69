/*
 * Holds the rows for fish and for the research that belongs to fishing. Research rows point at one
 * another through NextIndex and so form a graph, while their names, pictures and bonuses are keys
 * into other data.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class FishInfo
{
    [Key] public int FishId { get; set; }
    public int Grade { get; set; }
    public string ResourceName { get; set; }
    [Picture] public string IconName { get; set; }
    public int Order { get; set; }
    public int Score { get; set; }
    public float WeightNumber { get; set; }

    public static Table<FishInfo> FromJson(string text) => Converter.Read<FishInfo>(text);
}

public sealed class FishingResearchInfo
{
    [Key] public int Index { get; set; }
    public int NodeGroup { get; set; }
    /// <summary>
    /// Keys of rows in this same table. They are plain numbers and not row objects, so a row can
    /// name one that stands further down in the file.
    /// </summary>
    [RowOf(TableID.FishingResearchInfo)] public int[] NextIndex { get; set; }
    [AbilityId] public string AbilityId { get; set; }
    [Picture] public string IconImage { get; set; }
    public int MaxLevel { get; set; }
    public int DefaultTime { get; set; }
    public int AddTime { get; set; }
    [TextId] public string TitleText { get; set; }
    [TextId] public string ExplainText { get; set; }
    public int Value { get; set; }

    public static Table<FishingResearchInfo> FromJson(string text) => Converter.Read<FishingResearchInfo>(text);
}
