namespace LadleLane.Game;

public static partial class SeasonEventUtil
{
    public const string First = "40858789-92bf-4020-85a8-5d47559baeb6";
    public const string Second = "3af27758-8e01-4b19-adb5-2055ab71c29e";
    public const string Third = "9ffb65cd-1d2c-4a13-99d9-385a41e6e946";
    public const string Fourth = "d17e84c9-df1e-45bc-8ba9-f633776667ae";
    public const string Fifth = "e1dad263-8b28-439e-9a02-43886384e0bd";

    public static int GetEventMaxLevel(string eventUid) =>
        LevelsOf(eventUid).Select(row => int.Parse(row.Id)).DefaultIfEmpty().Max();

    public static int GetLevelUpReqExp(string eventUid, int level) => RowOf(eventUid, level)?.RequireExp ?? 0;

    /// <summary>What one point of experience costs at this level.</summary>
    public static RewardData GetExpUpCost(string eventUid, int level) =>
        RowOf(eventUid, level) is { } row
            ? new RewardData(Festival.Candy, row.ExpUpCost)
            : throw new ArgumentException(
                $"SeasonEventUtil.GetExpUpCost : 아이템 아이디가 지정안됐습니다. {eventUid} / {level}");

    private static SeasonEventLevel? RowOf(string eventUid, int level)
    {
        var id = level.ToString();
        return LevelsOf(eventUid).FirstOrDefault(row => row.Id == id);
    }

    private static IEnumerable<SeasonEventLevel> LevelsOf(string eventUid) => Festival.Find(eventUid)?.Levels ?? [];
}
