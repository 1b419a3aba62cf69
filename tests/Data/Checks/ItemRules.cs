namespace LadleLane.Tests;

internal static class ItemRules
{
    /// <summary>Items that code asks for by name. A reward goes where its kind says, so the kind must be right too.</summary>
    private static readonly (ItemType Kind, string Ids)[] named =
    [
        (ItemType.GOODS, string.Join(' ', Currencies.All.Select(currency => currency.Id))),
        (ItemType.CONSUME_ITEM,
            "candy gold_ticket_1 gold_ticket_3 gold_ticket_6 recipe_point_ticket_1 recipe_point_ticket_3 recipe_point_ticket_6"),
        (ItemType.ITEM_AUTO, "auto_tip auto_manekineko auto_fishing auto_fountain"),
        (ItemType.SKIP_ADS, "ads_ticket"),
    ];

    public static void Run(Faults faults)
    {
        var items = faults.Of(TableDataManager.dicAllItemInfo)
            .Each("item_type", item => Enum.IsDefined((ItemType)item.ItemType), "there is no such kind of item")
            .Each("item_id", item => (ItemType)item.ItemType != ItemType.GOODS || Currencies.Find(item.ItemId) is not null,
                "there is no such currency")
            .Each("item_id", item => !IsLook(item) || TableDataManager.dicShapeInfo.ContainsKey(item.ItemId),
                "a look's item is called by its id in ShapeInfo");
        foreach (var (kind, ids) in named)
            items.Has(ids.Split(' '))
                .Each("item_type", item => !ids.Split(' ').Contains(item.ItemId) || Is(item.ItemId, kind), $"must be {(int)kind}");
        faults.Of(TableDataManager.dicBelongingsInfo).Each("item_id", row => Is(row.ItemId, ItemType.ITEM), "its item must be of type 1");
        faults.Of(TableDataManager.dicDecoInfo).Each("item_id", row => Is(row.ItemId, ItemType.DECO_ITEM), "its item must be of type 3");
        faults.Of(TableDataManager.dicFriendsInfo)
            .Each("item_id", row => Is(row.ItemId, ItemType.ANIMAL_FRIEND), "its item must be of type 5");
        faults.Of(TableDataManager.dicCookingInfo)
            .Each("shape_list", row => AreItems(row.ShapeList, ItemType.COOKING_SKIN), "each look needs an item of type 7");
        faults.Of(TableDataManager.dicTableInfo)
            .Each("shape_list", row => AreItems(row.ShapeList, ItemType.TABLE_SKIN), "each look needs an item of type 8");
    }

    private static bool IsLook(AllItemInfo item) => (ItemType)item.ItemType is ItemType.COOKING_SKIN or ItemType.TABLE_SKIN;

    private static bool AreItems(int[] looks, ItemType kind) => looks.All(look => Is(look.ToString(), kind));

    private static bool Is(string id, ItemType kind) => TableDataManager.dicAllItemInfo.GetValueOrDefault(id)?.ItemType == (int)kind;
}
