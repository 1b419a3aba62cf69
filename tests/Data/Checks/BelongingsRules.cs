namespace LadleLane.Tests;

internal static class BelongingsRules
{
    private static readonly string[] slots = Enum.GetNames<CustomDecoAreaType>()[1..];

    /// <summary>Belongings are sorted head, coat, accessory; cat looks count the coat first.</summary>
    private static readonly int[] partOfTab = [(int)CatSkinPartsType.Head, (int)CatSkinPartsType.Skin, (int)CatSkinPartsType.Accessory];

    private static readonly string[] kinds = ["hat", "skin", "acc"];

    public static void Run(Faults faults)
    {
        var belongings = TableDataManager.dicBelongingsInfo;
        faults.Of(belongings).Has("skin004", "acc001")
            .Each("item_id", row => row.ItemId == row.BelongingsId, "is the same as \"belongings_id\"")
            .Each("item_id", row => kinds.Where(row.ItemId.Contains).SequenceEqual([kinds[row.EquipmentType]]), "must hold its kind alone")
            .Each("upgrade_count", row => row.ItemId != "acc001" || row.UpgradeCount <= 10, "is more than the tutorial hands out")
            .Each("item_id", row => !row.Obtainable || IsInTheRaffle(row),
                "is no prize of the raffle, which needs a row in BelongingsGachaInfo")
            .Each("obtainable", row => row.Obtainable || IsGivenByAFestival(row), "so no raffle gives it, nor does a festival")
            .Each("item_id", HasItsLine, "needs a text named as its item's name with \"_line\" behind it")
            .Each("max_level", row => row.MaxLevel > 0, "must be above 0")
            .Each("upgrade_count", row => row.UpgradeCount > 0, "must be above 0")
            .Each("equipment_type", row => CatSkinUtil.GetShapeData(row.CatShapeId)?.PartsType == partOfTab[row.EquipmentType],
                "differs from the slot of its look");
        faults.Of(TableDataManager.dicBelongingsGachaInfo)
            .Draws("weighted", row => row.Weighted)
            .Whole(() => TableDataManager.dicBelongingsGachaInfo.Values.First().Weighted > 0,
                "the first row is drawn at 0, so it must weigh something")
            .Each("max_count", row => row.MinCount <= row.MaxCount, "is below \"min_count\"");
        var seen = new HashSet<string>();
        faults.Of(TableDataManager.dicDecoInfo)
            .Each("category_id", row => row.CategoryId is "1x1" or "2x2" or "3x3" or "SP" or "EVENT", "there is no such tab")
            .Each("category_id", row => row.Index != DecoUtil.FirstDecoration || row.CategoryId == "1x1", "the lesson looks for it there")
            .Each("purchase_limit_count", row => row.PurchaseLimitCount > 0, "must be above 0")
            .Each("deco_shape_id", row => ShapeUtil.GetShapeData(row.DecoShapeId) is not { ShapeBuyType: 6, Show: not 3 },
                "what an event pays can't be bought, so its shape needs \"show\" 3")
            .Each("deco_shape_id", row => ShapeUtil.GetShapeData(row.DecoShapeId)?.AtypeShapeResourceName != "Deco_Lucky_Cat",
                "this figure pays ten gems a second")
            .Each("item_id", row => seen.Add(row.ItemId), "another decoration has the same item")
            .Each("area_type", row => row.AreaType.Length > 0 && row.AreaType.All(slots.Contains), "names no place that a decoration fits");
    }

    private static bool IsInTheRaffle(BelongingsInfo row) =>
        TableDataManager.dicBelongingsGachaInfo.Values.Any(prize => prize.ItemId == row.ItemId);

    private static bool IsGivenByAFestival(BelongingsInfo row) =>
        TableDataManager.dicPassDataInfo.Values.Any(step => step.IsPaid == 0 && step.RewardItemIds.Contains(row.ItemId));

    private static bool HasItsLine(BelongingsInfo row) => TableDataManager.dicLocalizeInfo.ContainsKey($"{row.Item().ItemLocalName}_line");
}
