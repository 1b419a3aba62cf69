/*
 * Holds the season events, their schedules and their attendance rewards. SeasonEventInfo is the
 * centre: a schedule shares its Id, and it points to an attendance group and to pass groups. The
 * attendance data points back to its group through GroupId, so a group's rewards are found by
 * searching the data rows.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class SeasonEventInfo
{
    [Key] public string? Id { get; set; }
    [TextId] public string? TitleKey { get; set; }
    [ItemId] public string[]? ResetItemIds { get; set; }
    /// <summary>
    /// An empty column becomes 0, so 0 has to be read as "no attendance" unless a group has the key
    /// "0".
    /// </summary>
    [RowOf(TableID.SeasonEventAttendanceGroupInfo), JsonConverter(typeof(OptionalInt))] public int AttendanceId { get; set; }
    /// <summary>
    /// May be null as well as empty, so test for both.
    /// </summary>
    [RowOf(TableID.PassGroupInfo)] public int[]? PassGroupIds { get; set; }

    public static Table<SeasonEventInfo> FromJson(string text) => Converter.Read<SeasonEventInfo>(text);
}

public sealed class SeasonEventSchedule
{
    /// <summary>
    /// Key and reference at once: a schedule row must have the same Id as the event it times.
    /// </summary>
    [Key, RowOf(TableID.SeasonEventInfo)] public string Id { get; set; }
    public int[] StartDate { get; set; }
    public int[] EndDate { get; set; }
    public string Hash { get; set; }

    public static Table<SeasonEventSchedule> FromJson(string text) => Converter.Read<SeasonEventSchedule>(text);
}

public sealed class SeasonEventAttendanceGroupInfo
{
    [Key] public string Id { get; set; }
    [TextId] public string TitleKey { get; set; }

    public static Table<SeasonEventAttendanceGroupInfo> FromJson(string text) => Converter.Read<SeasonEventAttendanceGroupInfo>(text);
}

public sealed class SeasonEventAttendanceData
{
    [Key] public string Id { get; set; }
    [RowOf(TableID.SeasonEventAttendanceGroupInfo)] public int GroupId { get; set; }
    public int Category { get; set; }
    public int CategoryIdx { get; set; }
    public int CompleteValue { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    public int RewardItemCount { get; set; }

    public static Table<SeasonEventAttendanceData> FromJson(string text) => Converter.Read<SeasonEventAttendanceData>(text);
}
