namespace LadleLane.Game;

public static partial class MissionUtil
{
    public enum eMissionType { Daily, Achieve }

    /// <summary>What has reached its goal, has been announced and is not claimed yet.</summary>
    private static Dictionary<eMissionType, List<int>> dicCompleteIds = NothingAnnounced();

    /// <summary>A goal has just been reached.</summary>
    public static Action? OnCompleteMomentAction;

    [StartsWithStreet(StreetStep.Features, 5)]
    public static void Initialize()
    {
        dicCompleteIds = NothingAnnounced();
        Follow(UserData.DailyMission, OnValueChangedAction_DailyMission, OnClaimedAction_DailyMission);
        Follow(UserData.Achieve, OnValueChangedAction_Achievement, OnClaimedAction_Achievement);
    }

    [FreshStart]
    public static void InitializeOnLoad()
    {
        dicCompleteIds = NothingAnnounced();
        OnCompleteMomentAction = null;
    }

    private static Dictionary<eMissionType, List<int>> NothingAnnounced() =>
        new() { [eMissionType.Daily] = [], [eMissionType.Achieve] = [] };

    private static void Follow<T>(MissionCounters<T> counters, IntDelegate changed, IntDelegate claimed)
        where T : class, IMissionCounter, new()
    {
        counters.OnChangedMissionData -= changed;
        counters.OnChangedMissionData += changed;
        counters.OnClaimedMissionData -= claimed;
        counters.OnClaimedMissionData += claimed;
    }

    private static void OnValueChangedAction_DailyMission(int idx) => Announce(eMissionType.Daily, GetMyDailyMissionProgress(idx));

    private static void OnValueChangedAction_Achievement(int idx) => Announce(eMissionType.Achieve, GetMyAchieveMissionProgress(idx));

    private static void OnClaimedAction_DailyMission(int idx) => dicCompleteIds[eMissionType.Daily].Remove(idx);

    private static void OnClaimedAction_Achievement(int idx) => dicCompleteIds[eMissionType.Achieve].Remove(idx);

    private static void Announce(eMissionType kind, MissionProgress mission)
    {
        var announced = dicCompleteIds[kind];
        if (!mission.CanClaim) announced.Remove(mission.id);
        else if (announced.TryAddEx(mission.id)) OnCompleteMomentAction.Raise();
    }
}
