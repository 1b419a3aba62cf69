namespace LadleLane.Game;

public sealed class DailyMissionInfo
{
    [Key] public int DailyMissionId;
    public int RequiredCatPoint;
    public int DailyMissionCount;
    [ItemId] public string RewardItemId;
    public int RewardItemCount;
    [TextId] public string ContentText;

    public static Table<DailyMissionInfo> FromJson(string text) => Converter.Read<DailyMissionInfo>(text);
}

public sealed class AchievementInfo
{
    [Key] public int AchievementId;

    /// <summary>The step before this one; 0 for the first of a chain.</summary>
    public int StartAchievementId;

    public int AchievementCount;
    [TextId] public string ContentText;
    [ItemId] public string RewardItemId;
    public int RewardItemCount;

    public static Table<AchievementInfo> FromJson(string text) => Converter.Read<AchievementInfo>(text);
}

public sealed class GuideMission
{
    [Column("missionIdx"), Key] public int MissionIdx;
    [TextId] public string MissionLocalizingName;
    public string MissionType;

    /// <summary>A names what it is about; C and D count only what happens from now on.</summary>
    public string UiType;

    /// <summary>The goal that is shown.</summary>
    public int RequireCount;

    /// <summary>The count at which the reward can be taken.</summary>
    public int MissionCount;

    [ItemId] public string RewardItemId;
    public double RewardCount;
    public int AreaStartLevel;
    public int AreaEndLevel;
    public bool RepeatType;
    public string? PopupName;
    public string? MissionConditionId;

    public static Table<GuideMission> FromJson(string text) => Converter.Read<GuideMission>(text);
}

public sealed class AttendanceInfo
{
    [Key] public int Index;
    [ItemId] public string FreeItemId;
    public int FreeItemCount;
    [ItemId] public string PaidItem1Id;
    public int PaidItem1Count;
    [ItemId] public string PaidItem2Id;
    public int PaidItem2Count;

    public static Table<AttendanceInfo> FromJson(string text) => Converter.Read<AttendanceInfo>(text);
}

public sealed class FriendsInviteInfo
{
    [Key] public int Index;
    [ItemId] public string ItemId;
    public int RewardCount;
    public int RequiredCount;
    [Picture] public string? DetailImage;
    [TextId] public string? Content1Text;
    [TextId] public string? Content2Text;

    public static Table<FriendsInviteInfo> FromJson(string text) => Converter.Read<FriendsInviteInfo>(text);
}
