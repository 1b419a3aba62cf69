namespace LadleLane.Game;

/// <summary>The coats, hats, accessories and whole bodies that cats can wear.</summary>
public static class CatSkinUtil
{
    private const int FreeBuyType = 1;

    public static CatShapeInfo? GetShapeData(int idx) => TableDataManager.dicCatShapeInfo.GetValueOrDefault(idx.ToString());

    public static CatSkinPartsType GetSkinPartsType(int catShapeId) => (CatSkinPartsType)GetShapeData(catShapeId)!.PartsType;

    public static CatShapeInfo? GetShapeInfoWithAssetName(string assetName) =>
        TableDataManager.dicCatShapeInfo.Values.FirstOrDefault(row => row.AssetName == assetName);

    public static List<CatShapeInfo> GetAllHeadShape() => AllOf(CatSkinPartsType.Head);

    public static List<CatShapeInfo> GetAllSkinShape() => AllOf(CatSkinPartsType.Skin);

    public static List<CatShapeInfo> GetAllFreeHeadShape() => GetAllHeadShape().FindAll(IsFree);

    public static List<CatShapeInfo> GetAllFreeSkinShape() => GetAllSkinShape().FindAll(IsFree);

    public static CatShapeInfo GetRandomHeadShape() => Chance.Pick(GetAllHeadShape());

    public static CatShapeInfo GetRandomSkinShape() => Chance.Pick(GetAllSkinShape());

    public static CatShapeInfo GetRandomFreeHeadShape() => Chance.Pick(GetAllFreeHeadShape());

    public static CatShapeInfo GetRandomFreeSkinShape() => Chance.Pick(GetAllFreeSkinShape());

    private static List<CatShapeInfo> AllOf(CatSkinPartsType part) =>
        [.. TableDataManager.dicCatShapeInfo.Values.Where(row => row.PartsType == (int)part)];

    private static bool IsFree(CatShapeInfo shape) => shape.ShapeBuyType == FreeBuyType || shape.ShapeBuyCost == 0;
}
