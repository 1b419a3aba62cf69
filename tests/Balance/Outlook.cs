namespace LadleLane.Tests;

/// <summary>What lies before the player when a sitting ends: what can be saved for, and what the missions of the day would take.</summary>
internal sealed record Outlook(int Day, int News, string Goals, double DearestMission)
{
    public bool HasGoal => Goals != "";

    public static Outlook At(int day, Diary diary)
    {
        var gold = diary.Pages[^1].Gained("gold");
        return new Outlook(day, diary.NewsCount, Describe(gold), DearestOf(gold));
    }

    public override string ToString() => $"day {Day}: missions take {DearestMission:0.00} days at most; next: {Goals}";

    private static string Describe(double goldADay) => string.Join(", ", new[]
    {
        Next(Offer.ForGold(), goldADay, "days of gold"),
        Next(Offer.ForGems(), 1, "gems"),
        Next(Offer.ForLeaves(), 1, "leaves"),
        FishingUtil.Nodes.FirstOrDefault(node => FishingUtil.CheckPrerequisites(node.Index) && !FishingUtil.IsMastered(node)) is { } study
            ? $"{study.AbilityId} for {FishingUtil.CalcUpgradeFishingPoint(study.Index)} fish" : "",
    }.Where(goal => goal != ""));

    private static string Next(List<Offer> offers, double unit, string currency) =>
        offers.Find(offer => offer.Name != "") is { } next ? $"{next.Name} for {next.Cost / unit:0.0} {currency}" : "";

    /// <summary>In days of income. Missions that gold can't buy are a matter of minutes.</summary>
    private static double DearestOf(double goldADay)
    {
        var daily = MissionUtil.GetAllMyDailyMissionProgress().Select(mission => MissionUtil.GetDailyMissionInfo(mission.id)!)
            .Select(row => ((MissionType?)row.DailyMissionId, row.DailyMissionCount));
        var guide = GuideMissionUtil.GetMyGuideMissionData().mission is { UiType: "C" or "D" } row
            ? [(GuideMissionUtil.TypeOf(row), row.MissionCount)] : Array.Empty<(MissionType?, int)>();
        return daily.Concat(guide).Max(mission => mission.Item2 * PriceOf(mission.Item1)) / goldADay;
    }

    private static double PriceOf(MissionType? deed) => deed switch
    {
        MissionType.UpgradeCookArea => AutoUpgradeUtil.GetLowestCooking().gold,
        MissionType.UpgradeTable => AutoUpgradeUtil.GetLowestTable().gold,
        _ => 0,
    };
}
