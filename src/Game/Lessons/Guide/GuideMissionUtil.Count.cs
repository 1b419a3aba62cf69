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
        if (IsCurrent(Player, MissionType.ReachCatPoint, null)) Player.GuideMissionCount = Player.CatPoint;
    }

    public static void SetValue_UserArea() => Count(Player, new Deed(MissionType.AreaLevel, Player.AreaLevel, null));

    [FreshStart(Last = true)]
    public static void Listen() => Deeds.Done += Count;

    private static void Count(Deed deed)
    {
        Count(Player, deed);
        if (deed.Type == MissionType.AddCatPoint) SetValue_CatPoint();
        if (Deeds.HappensByItself(deed.Type)) Player.Keep(saved => Count(saved, deed));
    }

    private static void Count(UserInfo player, Deed deed)
    {
        if (IsCurrent(player, deed.Type, deed.Of)) player.GuideMissionCount += deed.Count;
    }

    /// <summary>Without a target every deed of the kind counts, whatever the mission asks for.</summary>
    private static bool IsCurrent(UserInfo player, MissionType type, string? target) =>
        GetGuideMissionData(player.GuidMissionIdx) is { } mission
        && TypeOf(mission) == type
        && (target is null || string.IsNullOrWhiteSpace(mission.MissionConditionId) || mission.MissionConditionId == target);
}
