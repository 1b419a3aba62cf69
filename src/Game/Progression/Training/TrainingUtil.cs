namespace LadleLane.Game;

/// <summary>Gold buys the staff lessons: each level adds the same to one ability, and costs more than the one before.</summary>
public static class TrainingUtil
{
    private const int FirstTutorial = 14000;

    private static readonly List<string> listAbilityIds = [];

    public static bool PlayingFirstTutorial => TutorialProcessor.CurrTutorialInfo?.Id == FirstTutorial;

    public static TrainingInfo? GetTrainingInfoByAbilityId(string abilityId) =>
        TableDataManager.dicTrainingInfo.Values.FirstOrDefault(row => row.AbilityId == abilityId);

    public static int GetTrainingAbilityFromUserData(string abilityId) => UserData.Info.GetTrainingAbility(abilityId);

    public static (TrainingInfo row, int level) GetTrainingData(string abilityId) =>
        (GetTrainingInfoByAbilityId(abilityId)!, GetTrainingAbilityFromUserData(abilityId));

    public static float GetTrainingAbilityPercent(string abilityId) => GetTrainingAbilityPercentTargetLevel(abilityId);

    public static float GetTrainingAbilityPercentTargetLevel(string abilityId, int? targetLevel = null)
    {
        var (row, level) = GetTrainingData(abilityId);
        return row.DefalutNumber + row.Value * (targetLevel ?? level);
    }

    /// <summary>What the level after the given one costs.</summary>
    public static double GetTrainingAbilityPriceTargetLevel(string abilityId, int level)
    {
        if (level == 0 && PlayingFirstTutorial && abilityId is "chef_cook_speed" or "waiter_tip_rate") return 0;
        var row = GetTrainingInfoByAbilityId(abilityId)!;
        return row.DefaultCost * Math.Pow(row.UpgradeNumber, level) + row.DefaultCost;
    }

    public static StatusCode CanUpgrade(string abilityId)
    {
        var (row, level) = GetTrainingData(abilityId);
        if (level >= row.MaxLevel) return StatusCode.IS_MAX;
        return UserData.Info.Gold < GetTrainingAbilityPriceTargetLevel(abilityId, level) ? StatusCode.GOLD_LACK : StatusCode.OK;
    }

    public static void Upgrade(string abilityId)
    {
        if (CanUpgrade(abilityId) != StatusCode.OK) return;
        var level = GetTrainingAbilityFromUserData(abilityId);
        RewardTransactor.Transact(
            new RewardData(LogData.ItemId.gold, -GetTrainingAbilityPriceTargetLevel(abilityId, level), 0),
            new LogData(LogData.Category.TRAINING, LogData.SubCategory.TRAINING_UPGRADE, abilityId));
        UserData.Info.SetTrainingAbility(abilityId, level + 1);
        Deeds.Report(MissionType.Training, 1, abilityId);
    }

    public static List<string> GetAbilityIds() =>
        listAbilityIds.FilledOnce(TableDataManager.dicTrainingInfo.Values.Select(row => row.AbilityId));

    [GrantsAbilities]
    public static AbilitySource Abilities() => new("training", GetAbilityIds, GetAbilityValueForBuff);

    public static void GetAbilityValueForBuff(Dictionary<string, float> abilities)
    {
        foreach (var id in GetAbilityIds()) AbilitySums.Add(abilities, id, GetTrainingAbilityPercent(id));
    }

    [FreshStart]
    public static void Reset() => listAbilityIds.Clear();
}
