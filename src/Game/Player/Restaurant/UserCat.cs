namespace LadleLane.Game;

/// <summary>Every cat of the restaurant, in the order in which they came.</summary>
public sealed partial class UserCat : UserList<UCatData>
{
    private readonly Dictionary<CatCategory, List<UCatData>> catsOfCategory = [];

    public event VoidDelegate? OnChangedOwnerCat;
    public event VoidDelegate? OnChangedCat;

    public override string keyName => "UCatData";

    public UCatData? GetOwnerCat() => Records.FindLast(static cat => cat.owner);

    public UCatData? GetCatInfo(int idx)
    {
        foreach (var cat in Records)
            if (cat.idx == idx) return cat;
        return null;
    }

    public List<UCatData> GetCatWithType(CatCategory category) => catsOfCategory.GetValueOrDefault(category) ?? [];

    public int GetCatCountWithFoodType(CatCategory category, FoodType foodType) =>
        GetCatWithType(category).Count(cat => cat.food_type == (int)foodType);

    public UCatData Insert(UCatData cat)
    {
        cat.idx = Records.Count == 0 ? 1 : Records.Max(static known => known.idx) + 1;
        Records.Add(cat);
        AddToCategory(cat);
        OnChangedCat.Raise();
        return cat;
    }

    public UCatData? UpdateCatCostume(int catIdx, CatSkinPartsType partsType, int shapeId)
    {
        if (GetCatInfo(catIdx) is not { } cat) return null;
        Dress(cat, partsType, shapeId);
        if (cat == GetOwnerCat()) OnChangedOwnerCat.Raise();
        OnChangedCat.Raise();
        return cat;
    }

    public UCatData? UpdateCatCostume(int catIdx, int shapeId) =>
        UpdateCatCostume(catIdx, (CatSkinPartsType)TableDataManager.dicCatShapeInfo[shapeId.ToLookUpString()].PartsType, shapeId);

    protected override void OnReplaced()
    {
        catsOfCategory.Clear();
        foreach (var cat in Records) AddToCategory(cat);
    }

    private static void Dress(UCatData cat, CatSkinPartsType partsType, int shapeId)
    {
        switch (partsType)
        {
            case CatSkinPartsType.Head: cat.hat = shapeId; break;
            case CatSkinPartsType.Accessory: cat.accessory = shapeId; break;
            case CatSkinPartsType.Skin or CatSkinPartsType.Template: cat.shape_id = shapeId; break;
            default: throw new ArgumentOutOfRangeException(nameof(partsType), partsType, null);
        }
    }

    /// <summary>A cat whose kind nobody knows stays in the save, but nobody meets it.</summary>
    private void AddToCategory(UCatData cat)
    {
        if (!Enum.TryParse<CatCategory>(cat.catType, ignoreCase: true, out var category)) return;
        if (!catsOfCategory.TryGetValue(category, out var cats)) catsOfCategory[category] = cats = [];
        if (!cats.Contains(cat)) cats.Add(cat);
    }
}
