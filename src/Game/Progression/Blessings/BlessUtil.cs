namespace LadleLane.Game;

/// <summary>Blessings make cats quicker for some minutes of play. The more often one is used, the longer it lasts.</summary>
public static partial class BlessUtil
{
    /// <summary>Percent points of any blessing while it runs.</summary>
    public const float Strength = 20;

    private const int FirstTutorial = 35000;

    private static readonly List<string> listAbilityIds = [];

    public static bool PlayingFirstTutorial => TutorialProcessor.CurrTutorialInfo?.Id == FirstTutorial;

    public static BlessInfo? GetBlessData(int blessIdx) => TableDataManager.dicBlessInfo.GetValueOrDefault(blessIdx.ToLookUpString());

    /// <summary>The level, the uses towards the next one, and how many that one takes.</summary>
    public static (int level, int rest, int need) GetUserBlessLevel(int blessIdx)
    {
        if (GetBlessData(blessIdx) is not { } row) return default;
        var rest = UserData.Info.GetBlessAbility(row.AbilityId);
        for (var level = 0; level < row.MaxLevel; level++)
        {
            var need = row.StartCount + level;
            if (rest < need) return (level, rest, need);
            rest -= need;
        }
        return (Math.Max(0, row.MaxLevel), 0, 0);
    }

    public static (BlessInfo? row, int level, int rest, int need) GetUserBlessLevelInfo(int blessIdx)
    {
        var (level, rest, need) = GetUserBlessLevel(blessIdx);
        return (GetBlessData(blessIdx), level, rest, need);
    }

    public static int GetBlessBuffMinutesTime(int blessIdx) => GetBlessData(blessIdx)!.StartTime + GetUserBlessLevel(blessIdx).level;

    public static int GetBlessBuffSecTime(int blessIdx) => GetBlessBuffMinutesTime(blessIdx) * 60;

    public static bool IsRunning(string abilityId) => UserData.Info.GetTimeAbility(abilityId) > 0;

    public static List<string> GetAbilityIds() =>
        listAbilityIds.FilledOnce(TableDataManager.dicBlessInfo.Values.Select(row => row.AbilityId));

    [GrantsAbilities]
    public static AbilitySource Abilities() => new("blessings", GetAbilityIds, GetAbilityValueForBuff);

    public static void GetAbilityValueForBuff(Dictionary<string, float> abilities)
    {
        foreach (var id in GetAbilityIds().Where(IsRunning)) AbilitySums.Add(abilities, id, Strength);
    }

    [FreshStart]
    public static void Reset()
    {
        listAbilityIds.Clear();
        dicCTS.Clear();
        dicOnTimerAction.Clear();
    }
}
