/*
 * Holds the rows for daily missions, achievements, guide missions, attendance and friend
 * invitations. They share a pattern: a row has its own number, the counts that go with it, and a
 * reward given as an item of AllItemInfo with an amount. Texts are keys of Localize and not the
 * words themselves.
 */
using System.Text.Json.Serialization;

namespace LadleLane.Game;

public sealed class DailyMissionInfo
{
    [Key] public int DailyMissionId { get; set; }
    public int RequiredCatPoint { get; set; }
    public int DailyMissionCount { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    public int RewardItemCount { get; set; }
    [TextId] public string ContentText { get; set; }

    public static Table<DailyMissionInfo> FromJson(string text) => Converter.Read<DailyMissionInfo>(text);
}

public sealed class AchievementInfo
{
    [Key] public int AchievementId { get; set; }
    /// <summary>
    /// Has no RowOf, so the data check does not follow this number to another achievement.
    /// </summary>
    public int StartAchievementId { get; set; }
    public int AchievementCount { get; set; }
    [TextId] public string ContentText { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    public int RewardItemCount { get; set; }

    public static Table<AchievementInfo> FromJson(string text) => Converter.Read<AchievementInfo>(text);
}

public sealed class GuideMission
{
    /// <summary>
    /// The column's name is given explicitly; renaming the property does not change what is read,
    /// but changing this string does.
    /// </summary>
    [JsonPropertyName("missionIdx"), Key] public int MissionIdx { get; set; }
    [TextId] public string MissionLocalizingName { get; set; }
    public string MissionType { get; set; }
    public string UiType { get; set; }
    public int RequireCount { get; set; }
    public int MissionCount { get; set; }
    [ItemId] public string RewardItemId { get; set; }
    /// <summary>
    /// A double, where the other rewards here are int, so it can hold amounts above 2,147,483,647.
    /// Whole numbers stay exact up to 2^53.
    /// </summary>
    public double RewardCount { get; set; }
    public int AreaStartLevel { get; set; }
    public int AreaEndLevel { get; set; }
    public bool RepeatType { get; set; }
    /// <summary>
    /// May be null, as may the condition below, so test both before use.
    /// </summary>
    public string? PopupName { get; set; }
    public string? MissionConditionId { get; set; }

    public static Table<GuideMission> FromJson(string text) => Converter.Read<GuideMission>(text);
}

public sealed class AttendanceInfo
{
    [Key] public int Index { get; set; }
    [ItemId] public string FreeItemId { get; set; }
    public int FreeItemCount { get; set; }
    /// <summary>
    /// Each row carries three rewards, one free and two paid, and each item has its own count next
    /// to it.
    /// </summary>
    [ItemId] public string PaidItem1Id { get; set; }
    public int PaidItem1Count { get; set; }
    [ItemId] public string PaidItem2Id { get; set; }
    public int PaidItem2Count { get; set; }

    public static Table<AttendanceInfo> FromJson(string text) => Converter.Read<AttendanceInfo>(text);
}

public sealed class FriendsInviteInfo
{
    [Key] public int Index { get; set; }
    [ItemId] public string ItemId { get; set; }
    public int RewardCount { get; set; }
    public int RequiredCount { get; set; }
    /// <summary>
    /// The picture and both texts may be null; the item and the counts are there for each row.
    /// </summary>
    [Picture] public string? DetailImage { get; set; }
    [TextId] public string? Content1Text { get; set; }
    [TextId] public string? Content2Text { get; set; }

    public static Table<FriendsInviteInfo> FromJson(string text) => Converter.Read<FriendsInviteInfo>(text);
}
