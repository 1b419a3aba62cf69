namespace LadleLane.Game;

/// <summary>How far a daily mission or the current step of an achievement has come.</summary>
public readonly record struct MissionProgress(int id, int count, bool completed, bool claimed)
{
    public bool CanClaim => completed && !claimed;
}

/// <summary>The missions and achievements as the player sees them.</summary>
public static partial class MissionUtil
{
    public static void AddValue(MissionType missionType, int value = 1) => Deeds.CountForMissions(missionType, value);

    public static DailyMissionInfo? GetDailyMissionInfo(int id) =>
        TableDataManager.dicDailyMissionInfo.Values.FirstOrDefault(mission => mission.DailyMissionId == id);

    public static List<DailyMissionInfo> GetAllMissionInfo() => [.. TableDataManager.dicDailyMissionInfo.Values];

    public static MissionProgress GetMyDailyMissionProgress(int id)
    {
        var (count, claimed) = UserData.DailyMission.GetState(id);
        return new MissionProgress(id, count, count >= GetDailyMissionInfo(id)?.DailyMissionCount, claimed);
    }

    /// <summary>Every mission that the player's fame has opened; from then on each has a record.</summary>
    public static List<MissionProgress> GetAllMyDailyMissionProgress() =>
    [
        .. GetAllMissionInfo().Where(mission => mission.RequiredCatPoint <= UserData.Info.CatPoint)
            .Select(mission => GetMyDailyMissionProgress(mission.DailyMissionId)),
    ];

    public static bool HasAnyClaimableDailyMission() => GetAllMyDailyMissionProgress().Exists(mission => mission.CanClaim);

    public static AchievementInfo? GetAchievementInfo(int id) =>
        TableDataManager.dicAchievementInfo.GetValueOrDefault(id.ToLookUpString());

    public static List<AchievementInfo> GetAllAchieveInfo() => [.. TableDataManager.dicAchievementInfo.Values];

    /// <summary>The step that follows the given one in its chain.</summary>
    public static AchievementInfo? FindNextAchieveMissionData(int id) =>
        TableDataManager.dicAchievementInfo.Values.FirstOrDefault(step => step.StartAchievementId == id);

    public static AchievementInfo? GetAchieveWithStartAchievementId(int id) => FindNextAchieveMissionData(id);

    public static MissionProgress GetMyAchieveMissionProgress(int id)
    {
        var (count, claimed) = UserData.Achieve.GetState(id);
        return new MissionProgress(id, count, count >= GetAchievementInfo(id)?.AchievementCount, claimed);
    }

    /// <summary>The chains that the player has begun, as far as the table still knows them.</summary>
    public static List<MissionProgress> GetAllMyAchieveMissionProgress() =>
    [
        .. UserData.Achieve.GetAllState().Where(chain => GetAchievementInfo(chain.id) is not null)
            .Select(chain => GetMyAchieveMissionProgress(chain.id)),
    ];

    public static bool HasAnyClaimableAchieveMission() => GetAllMyAchieveMissionProgress().Exists(step => step.CanClaim);
}
