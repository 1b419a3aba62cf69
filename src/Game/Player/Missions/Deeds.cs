namespace LadleLane.Game;

/// <param name="Of">The station, the dish or whatever else it was done to, where a mission may ask for a certain one.</param>
public readonly record struct Deed(MissionType Type, int Count, string? Of);

/// <summary>What the player does is reported here, once: the missions' counters take note of it, and so does whoever listens.</summary>
public static class Deeds
{
    /// <summary>Neither daily missions nor achievements ask for these, so they keep no count of them.</summary>
    private static readonly HashSet<MissionType> uncounted =
    [
        MissionType.JoinChef, MissionType.PurchaseDeco, MissionType.PurchaseTableSkin, MissionType.PurchaseCookingSkin,
        MissionType.ClearDailyMission, MissionType.ClearAchieve, MissionType.AreaLevel,
    ];

    public static event Action<Deed>? Done;

    public static void Report(MissionType type, int count, int of) => Report(type, count, of.ToString());

    public static void Report(MissionType type, int count = 1, string? of = null)
    {
        if (!uncounted.Contains(type)) CountForMissions(type, count);
        Done.Raise(new Deed(type, count, of));
    }

    public static void CountForMissions(MissionType type, int count)
    {
        UserData.DailyMission.AddValue((int)type, count);
        UserData.Achieve.AddValueAllTargetMission(type, count);
        if (!HappensByItself(type)) return;
        UserData.DailyMission.Keep(saved => saved.AddValue((int)type, count));
        UserData.Achieve.Keep(saved => saved.AddValueAllTargetMission(type, count));
    }

    /// <summary>It also goes on in the street while nobody plays.</summary>
    public static bool HappensByItself(MissionType type) => type is MissionType.CellFood or MissionType.ClaimTip or MissionType.PiggyBank;

    [FreshStart]
    public static void Reset() => Done = null;
}
