namespace LadleLane.Game;

/// <summary>Which mission is on the screen, and which comes after it.</summary>
public static partial class GuideMissionUtil
{
    private static UserInfo Player => UserData.Info;

    private static IEnumerable<GuideMission> MissionsOfThisArea => TableDataManager.dicGuideMissionInfo.Values
        .Where(mission => mission.AreaStartLevel <= Player.AreaLevel && Player.AreaLevel <= mission.AreaEndLevel);

    public static (GuideMission? mission, int idx, int count) GetMyGuideMissionData()
    {
        var mission = GetGuideMissionData(Player.GuidMissionIdx);
        return (mission, Player.GuidMissionIdx, mission is null ? 0 : Player.GuideMissionCount);
    }

    public static bool CanReceive() => GetMyGuideMissionData() is ({ } mission, _, var count) && count >= mission.MissionCount;

    public static bool ReceiveReward()
    {
        if (!CanReceive() || GetMyGuideMissionData() is not ({ } mission, var idx, _)) return false;
        RewardTransactor.Transact(new RewardData(mission.RewardItemId, mission.RewardCount), new LogData("GUIDE_MISSION", idx.ToString()));
        CloudServicesController.LogEvent("CLEAR_GUIDEMISSION", "guide_mission_id", idx.ToString());
        Player.GuideMissionCount = 0;
        GetNextMission();
        return true;
    }

    /// <summary>The next new mission; when the area has none left, those that can be repeated take turns.</summary>
    public static void GetNextMission()
    {
        if (GetMyGuideMissionData().mission is { } current) Leave(current);
        var passed = Math.Max(Player.GuidMissionIdx, Player.LatestGuidMissionIdx);
        var next = MissionsOfThisArea.FirstOrDefault(mission => mission.MissionIdx > passed) ?? TakeRepeat();
        Player.GuidMissionIdx = next?.MissionIdx ?? Player.GuidMissionIdx + 1;
        ChangedMissionHasClearedCheck();
    }

    /// <summary>The name of the dish or the decoration that a mission is about.</summary>
    public static string GetMissionConditionLocalizingId(MissionType missionType, string? conditionId)
    {
        if (!Enum.IsDefined(missionType)) throw new ArgumentOutOfRangeException(nameof(missionType));
        var id = NumberOf(conditionId);
        return missionType switch
        {
            MissionType.CraftingCookArea => TextUtil.GetLocalizingText(CookingUtil.GetCookingData(id)?.FoodNameText),
            MissionType.PurchaseDeco => TextUtil.GetLocalizingText(LookOfDecoration(id)?.ShapeTitleText),
            _ => "처리 안됨!!!",
        };
    }

    private static void Leave(GuideMission mission)
    {
        if (mission.UiType == "D") Player.LatestGuidMissionRepeatIdx = mission.MissionIdx;
        Player.LatestGuidMissionIdx = Math.Max(Player.LatestGuidMissionIdx, mission.MissionIdx);
    }

    private static GuideMission? TakeRepeat()
    {
        var repeats = MissionsOfThisArea.Where(mission => mission.RepeatType).ToList();
        var next = repeats.Find(mission => mission.MissionIdx > Player.LatestGuidMissionRepeatIdx) ?? repeats.FirstOrDefault();
        Player.LatestGuidMissionRepeatIdx = next?.MissionIdx ?? 0;
        return next;
    }
}
