namespace LadleLane.Game;

/// <summary>Counts what the player does for the one guide mission that is on the screen.</summary>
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

    public static void SetValue_UserArea() => Count(MissionType.AreaLevel, UserData.Info.AreaLevel, null);

    [FreshStart(Last = true)]
    public static void Listen() => Deeds.Done += Count;

    private static void Count(Deed deed)
    {
        Count(deed.Type, deed.Count, deed.Of);
        if (deed.Type == MissionType.AddCatPoint) SetValue_CatPoint();
    }

    private static void Count(MissionType type, int amount, string? target)
    {
        if (IsCurrent(type, target)) UserData.Info.GuideMissionCount += amount;
    }

    /// <summary>Without a target every deed of the kind counts, whatever the mission asks for.</summary>
    private static bool IsCurrent(MissionType type, string? target) =>
        GetGuideMissionData(UserData.Info.GuidMissionIdx) is { } mission
        && TypeOf(mission) == type
        && (target is null || string.IsNullOrWhiteSpace(mission.MissionConditionId) || mission.MissionConditionId == target);
}
