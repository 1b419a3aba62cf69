namespace LadleLane.Game;

public static partial class FishingUtil
{
    public static FishingResearchInfo? GetFishingResearchData(int id) =>
        TableDataManager.dicFishingResearchInfo.GetValueOrDefault(id.ToString());

    /// <summary>How many minutes the node's next level takes.</summary>
    public static int CalcUpGradeTime(int id)
    {
        var row = GetFishingResearchData(id)!;
        var level = UserData.Research.GetResearchingData(id)?.level ?? 0;
        var faster = BuffController.GetTotalAbilityValue("fishing_research_speed");
        return (int)MathF.Ceiling((1 - faster / 100) * (row.DefaultTime + row.AddTime * level));
    }
}
