namespace LadleLane.Game;

/// <summary>The catalogue of decorations, and which of them the player owns. A copy works wherever it is, on the street or not.</summary>
public static partial class DecoUtil
{
    private const int Hidden = 2;

    private static readonly List<string> abilityIds = [];
    private static readonly List<(UInventoryData Item, DecoInfo Row)> owned = [];

    public static DecoInfo? GetDecoData(int id) => TableDataManager.dicDecoInfoByIndex.GetValueOrDefault(id);

    public static List<DecoInfo> GetAll() => [.. TableDataManager.dicDecoInfo.Values];

    public static List<DecoInfo> GetDecoDataWithCategoryId(string category) =>
        GetAll().FindAll(row => row.CategoryId == category && ShapeOf(row).Show != Hidden);

    public static DecoInfo? GetDecoDataWithAbilityId(string abilityId) => GetAll().Find(row => row.AbilityId == abilityId);

    public static ShapeInfo ShapeOf(DecoInfo row) => ShapeUtil.GetShapeData(row.DecoShapeId)!;

    public static int CopiesOf(DecoInfo row) => UserData.Inventory.GetItemCount(row.ItemId);

    [StartsWithStreet(StreetStep.Features, 9)]
    public static void Initialize()
    {
        UserData.Inventory.OnChangedInventory -= RefreshHaveList;
        UserData.Inventory.OnChangedInventory += RefreshHaveList;
        RefreshHaveList();
    }

    public static void RefreshHaveList()
    {
        owned.Clear();
        foreach (var item in UserData.Inventory.GetAllItem())
            if (TableDataManager.dicDecoInfoByItemId.TryGetValue(item.itemId, out var row)) owned.Add((item, row));
    }

    public static List<(UInventoryData Item, DecoInfo Row)> GetHaveDecos() => owned;

    public static List<(UInventoryData Item, DecoInfo Row)> GetHaveDecosByType(string category) =>
        owned.FindAll(have => have.Row.CategoryId == category);

    public static List<string> GetAbilityIds() => abilityIds.FilledOnce(TableDataManager.dicDecoInfoByAbilityId.Keys);

    public static float GetDecoAbilityPercentForUser(int id) => GetDecoData(id) is { } row ? row.Value * CopiesOf(row) : 0;

    [GrantsAbilities]
    public static AbilitySource Abilities() => new("decorations", GetAbilityIds, GetAbilityValueForBuff);

    public static Task GetAbilityValueForBuff(Dictionary<string, float> abilities, CancellationToken token) => AbilitySums.AddRows(
        abilities, GetAbilityIds(), TableDataManager.dicDecoInfoByAbilityId, row => GetDecoAbilityPercentForUser(row.Index), token);

    [FreshStart]
    public static void Reset()
    {
        abilityIds.Clear();
        owned.Clear();
    }

    private static void RefreshHaveList(string itemId, int count) => RefreshHaveList();

    /// <summary>Every copy there is, and one in each place, as many different ones as will fit.</summary>
    [FillsStreet]
    private static void OwnAndPlaceAll()
    {
        var rows = GetAll().FindAll(row => ShapeOf(row).Show != Hidden);
        foreach (var row in rows) UserData.Inventory.AddItem(row.ItemId, GetCanPurchaseCount(row.Index));
        foreach (var slot in Scenes.All<CustomDeco>().Where(slot => slot.IsRunning && slot.IsEmptyDeco).ToList())
        {
            var spare = rows.Where(row => slot.IsCollectAroundType(row.AreaType) && Placed(row) < CopiesOf(row));
            if (spare.MinBy(Placed) is { } rarest) UserData.CustomDeco.Equip(slot.uniqFieldId, rarest.Index);
        }

        static int Placed(DecoInfo row) => UserData.CustomDeco.GetEquipDecoCount(row.Index);
    }
}
