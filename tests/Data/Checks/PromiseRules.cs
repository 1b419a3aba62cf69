namespace LadleLane.Tests;

/// <summary>A bonus that a rule reads and a screen speaks of can be had somewhere, and no row promises 0 %.</summary>
internal static class PromiseRules
{
    public static void Run(Faults faults)
    {
        string?[] granted =
        [
            .. Grants(TableDataManager.dicTrainingInfo, "value", row => row.AbilityId, row => row.Value),
            .. Grants(TableDataManager.dicBenefitInfo, "value", row => row.AbilityId, row => row.Value),
            .. Grants(TableDataManager.dicBlessInfo, "value", row => row.AbilityId, row => row.Value),
            .. TableDataManager.dicVipInfo.Values.Select(row => row.AbilityId),
            .. Grants(TableDataManager.dicDecoInfo, "value", row => row.AbilityId, row => row.Value),
            .. Grants(TableDataManager.dicFishingResearchInfo, "value", row => row.AbilityId, row => row.Value),
            .. Grants(TableDataManager.dicRecipeResearchInfo, "upgrade_percent", row => row.AbilityId, row => row.UpgradePercent),
            .. Grants(TableDataManager.dicBelongingsInfo, "value", row => row.AbilityId, row => row.Value),
            .. Grants(TableDataManager.dicFriendsInfo, "value", row => row.AbilityId, row => row.Value),
            .. Grants(TableDataManager.dicShapeInfo, "ability_value", row => row.AbilityId, row => row.AbilityValue),
        ];
        foreach (var id in Meanings.Abilities.Except(granted))
            faults.Add("TrainingInfo", $"neither it nor another table grants \"{id}\", which a rule reads");

        IEnumerable<string?> Grants<T>(Table<T> table, string column, Func<T, string?> ability, Func<T, float> percent) where T : class
        {
            faults.Of(table).Each(column, row => string.IsNullOrEmpty(ability(row)) || percent(row) > 0, "promises a bonus of nothing");
            return table.Values.Select(ability);
        }
    }
}
