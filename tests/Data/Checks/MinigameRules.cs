namespace LadleLane.Tests;

internal static class MinigameRules
{
    private static readonly string[] ramen =
    [
        "ramen_heart_max", "ramen_heart_start", "ramen_heart_refill_time", "ramen_heart_ads_count", "ramen_patience", "ramen_patience_like",
        "ramen_patience_refill", "ramen_combo_time", "ramen_food_timer", "ramen_burnt_timer", "ramen_ramen_cost", "ramen_charsiu_cost",
        "ramen_egg_cost", "ramen_shrimp_cost", "ramen_greentea_cost", "ramen_Juice_cost",
    ];

    public static void Run(Faults faults)
    {
        Fishing(faults);
        faults.Of(TableDataManager.dicFountain)
            .Draws("weighted", row => row.Weighted)
            .Has("gold")
            .Each("max_count", row => row.MinCount < row.MaxCount, "must be above \"min_count\": the most itself is never drawn");
        faults.Of(TableDataManager.dicOnigiriProb)
            .Rises("range", row => row.Range, "a later row goes further")
            .Each("probability_sum", row => row.ProbabilitySum == row.Probability?.Sum(), "is not the sum of \"probability\"")
            .Each("probability", row => row.Probability?.Length <= 8, "only the eight smallest balls fit between the shelf and the box")
            .Whole(() => TableDataManager.dicOnigiriProb.Values.Last().Range >= 1_000_000, "the last row must cover every game");
        faults.Of(TableDataManager.dicOnigiriGacha)
            .Draws("probability", row => row.Probability)
            .Each("rarity", row => RiceBallGame_GachaMachineController.GetSkinName(row.Rarity) != "", "no capsule has this colour");
        Ramen(faults);
    }

    private static void Fishing(Faults faults)
    {
        var nodes = TableDataManager.dicFishingResearchInfo;
        faults.Of(TableDataManager.dicFishInfo)
            .Draws("weight_number", fish => fish.WeightNumber)
            .Each("resource_name", fish => Assets.Has<ObjectTemplate>(fish.ResourceName), "there is no such object")
            .Each("grade", fish => fish.Grade <= nodes.Values.Where(IsSkill).Sum(node => node.MaxLevel), "no research reaches it")
            .Whole(() => FishingUtil.GetFishListWithGrade(0).Any(fish => fish.WeightNumber > 0), "a beginner needs a fish to catch");
        faults.Of(nodes)
            .Each("default_time", node => node.DefaultTime >= 10, "research takes at least 10 minutes, or it costs nothing")
            .Each("next_index", node => !Follows(node, node, nodes.Count), "leads back to this node, so neither can ever open")
            .Whole(() => nodes.Values.Any(IsSkill), "better fish need a node that raises fishing_skill")
            .Whole(() => Most("fishing_research_speed") < 100, "research would take no time in the end")
            .Whole(() => Most("fishing_bait_charging_speed") < Tuning("default_bait_cool_time"), "bait would take no time in the end")
            .Whole(() => Tuning("default_needle_count") + Most("fishing_needle") <= PlacesOnTheLine(), "the line has too few places");

        static bool IsSkill(FishingResearchInfo node) => node.AbilityId == "fishing_skill";

        static int Tuning(string key) => DefaultUtil.GetDefaultIntValue(key);

        static int PlacesOnTheLine() => Props.Template("Fishing_Set").Create().Get<FishingController>()!.fishPoint.Count;

        int Most(string ability) => nodes.Values.Where(node => node.AbilityId == ability).Sum(node => node.MaxLevel * node.Value);

        bool Follows(FishingResearchInfo from, FishingResearchInfo wanted, int steps) => steps > 0 && from.NextIndex.Any(next =>
            next == wanted.Index || (nodes.TryGetValue(next.ToString(), out var node) && Follows(node, wanted, steps - 1)));
    }

    private static void Ramen(Faults faults)
    {
        faults.Of(TableDataManager.dicRamenDefault)
            .Has(ramen)
            .Each("data", row => row.Id != "ramen_heart_refill_time" || int.Parse(row.Data[0]) < 60, "the hearts' clock shows no hours");
        faults.Of(TableDataManager.dicRamenCombo).Has([.. Enumerable.Range(0, ComboMeter.MaxComboCount + 1).Select(n => $"{n}")]);
        FromTheStart(TableDataManager.dicRamenEnterTerm, row => row.StageCount);
        FromTheStart(TableDataManager.dicRamenOrderCount, row => row.StageCount)
            .Each("order_value", row => row.OrderValue is >= 1 and <= 3, "a bubble holds one to three dishes");
        FromTheStart(TableDataManager.dicRamenPlayTime, row => row.StageCount);
        FromTheStart(TableDataManager.dicRamenOrderType, row => row.StageCount)
            .Each("order_type", row => RamenMiniGameController.MenuOf(int.MaxValue).Contains(row.OrderType), "there is no such dish")
            .Each("stage_count", row => TableDataManager.dicRamenOrderType.Values.Any(other => CanBeCooked(other, row.StageCount)),
                "this stage offers nothing that can be cooked in its first play");

        bool CanBeCooked(RamenOrderType row, int stage) =>
            row.StageCount == stage && RamenMiniGameController.MenuOf(Math.Max(1, stage)).Contains(row.OrderType);

        CheckedTable<T> FromTheStart<T>(Table<T> table, Func<T, int> stage) where T : class =>
            faults.Of(table).Whole(() => table.Values.Any(row => stage(row) == 0), "needs rows with \"stage_count\" 0 for the first game");
    }
}
