namespace LadleLane.Game;

public static partial class GuideMissionUtil
{
    public static GuideMission? GetGuideMissionData(int id) =>
        TableDataManager.dicGuideMissionInfo.GetValueOrDefault(id.ToLookUpString());

    public static MissionType? TypeOf(GuideMission mission) =>
        Enum.TryParse<MissionType>(mission.MissionType, ignoreCase: true, out var type) ? type : null;

    public static void SetValue_CatPoint()
    {
        if (IsCurrent(MissionType.ReachCatPoint, null)) UserData.Info.GuideMissionCount = UserData.Info.CatPoint;
    }

    public static void SetValue_UserArea() => Count(MissionType.AreaLevel, UserData.Info.AreaLevel);

    private static void Count(MissionType type, int amount, int target) => Count(type, amount, target.ToString());

    private static void Count(MissionType type, int amount, string? target = null)
    {
        if (IsCurrent(type, target)) UserData.Info.GuideMissionCount += amount;
    }

    /// <summary>Without a target every deed of the kind counts, whatever the mission asks for.</summary>
    private static bool IsCurrent(MissionType type, string? target) =>
        GetGuideMissionData(UserData.Info.GuidMissionIdx) is { } mission
        && TypeOf(mission) == type
        && (target is null || string.IsNullOrWhiteSpace(mission.MissionConditionId) || mission.MissionConditionId == target);
}
