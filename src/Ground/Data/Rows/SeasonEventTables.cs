namespace LadleLane.Game;

public sealed class SeasonEventInfo
{
    [Key] public string? Id;
    [TextId] public string? TitleKey;
    [ItemId] public string[]? ResetItemIds;
    [RowOf(TableID.SeasonEventAttendanceGroupInfo), Optional] public int AttendanceId;
    [RowOf(TableID.PassGroupInfo)] public int[]? PassGroupIds;

    public static Table<SeasonEventInfo> FromJson(string text) => Converter.Read<SeasonEventInfo>(text);
}

public sealed class SeasonEventSchedule
{
    [Key, RowOf(TableID.SeasonEventInfo)] public string Id;

    /// <summary>Year, month, day, hour, minute and second, in UTC.</summary>
    public int[] StartDate;

    public int[] EndDate;

    /// <summary>Names one run of the event: when it changes, the progress starts anew.</summary>
    public string Hash;

    /// <summary>How long it lasts each later year, until the day of the year on which it first ended. Zero: it doesn't return.</summary>
    [Optional] public int ReturnDays;

    public static Table<SeasonEventSchedule> FromJson(string text) => Converter.Read<SeasonEventSchedule>(text);
}

public sealed class SeasonEventAttendanceGroupInfo
{
    [Key] public string Id;
    [TextId] public string TitleKey;

    public static Table<SeasonEventAttendanceGroupInfo> FromJson(string text) => Converter.Read<SeasonEventAttendanceGroupInfo>(text);
}

public sealed class SeasonEventAttendanceData
{
    [Key] public string Id;
    [RowOf(TableID.SeasonEventAttendanceGroupInfo)] public int GroupId;
    public int Category;
    public int CategoryIdx;
    public int CompleteValue;
    [ItemId] public string RewardItemId;
    public int RewardItemCount;

    public static Table<SeasonEventAttendanceData> FromJson(string text) => Converter.Read<SeasonEventAttendanceData>(text);
}
