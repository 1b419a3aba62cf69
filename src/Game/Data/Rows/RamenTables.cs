/*
 * Holds the rows that set up the ramen game: defaults, combos, play time per stage count, and
 * three tables for entering, order counts and order types. Those three have the same form, a
 * running number, a StageCount, a value and a Rate, and each of their columns may be left empty.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class RamenDefault
{
    [Key] public string Id { get; set; }
    /// <summary>
    /// Kept as text, as in DefaultInfo; the user of a row parses what it needs.
    /// </summary>
    public string[] Data { get; set; }

    public static Table<RamenDefault> FromJson(string text) => Converter.Read<RamenDefault>(text);
}

public sealed class RamenCombo
{
    [Key] public int ComboNo { get; set; }
    public float Mult { get; set; }

    public static Table<RamenCombo> FromJson(string text) => Converter.Read<RamenCombo>(text);
}

public sealed class RamenEnterTerm
{
    /// <summary>
    /// OptionalInt turns an empty cell into 0, so a 0 in this row can mean either "zero" or "not
    /// given". Code that must tell them apart can't do so from the loaded row.
    /// </summary>
    [Key, JsonConverter(typeof(OptionalInt))] public int EnterNo { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int StageCount { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int TimeValue { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int Rate { get; set; }

    public static Table<RamenEnterTerm> FromJson(string text) => Converter.Read<RamenEnterTerm>(text);
}

public sealed class RamenOrderCount
{
    [Key, JsonConverter(typeof(OptionalInt))] public int OrderNo { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int StageCount { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int OrderValue { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int Rate { get; set; }

    public static Table<RamenOrderCount> FromJson(string text) => Converter.Read<RamenOrderCount>(text);
}

public sealed class RamenOrderType
{
    [Key, JsonConverter(typeof(OptionalInt))] public int OrderTypeNo { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int StageCount { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int OrderType { get; set; }
    [JsonConverter(typeof(OptionalInt))] public int Rate { get; set; }

    public static Table<RamenOrderType> FromJson(string text) => Converter.Read<RamenOrderType>(text);
}

public sealed class RamenPlayTime
{
    /// <summary>
    /// The stage count itself is the key here, so a table can have only one row for each; a second
    /// one makes Converter.Read throw.
    /// </summary>
    [Key] public int StageCount { get; set; }
    public int Playtime { get; set; }

    public static Table<RamenPlayTime> FromJson(string text) => Converter.Read<RamenPlayTime>(text);
}
