namespace LadleLane.Game;

public sealed record StationBuilding(int Id) : Building(Id)
{
    public override CraftBuildType Type => CraftBuildType.COOK;

    public override bool IsOwned => CookingUtil.HasCookingData(Id) && UserData.Cooking.HasUnlocked(Id);

    public override int Level => Record?.level ?? 0;

    public override double NextLevelPrice => CookingUtil.GetNextLevelRequiredGold(Id);

    public override int Shape => Record?.skinType ?? 0;

    public override int[] Shapes => CookingUtil.GetCookingData(Id)?.ShapeList ?? [];

    /// <summary>Street food has stalls instead of a kitchen. The oldest square, and with it the first stall, comes last.</summary>
    public override SceneObject? OnStreet =>
        GameController.Instance?.cookGroupArea.Find(group => group.id == Id)?.Object
        ?? GameController.Instance?.streetRestaurants.FindLast(group => group.id == Id)?.Object;

    public override StatusCode CanUpgrade => UserData.Info.Gold < NextLevelPrice ? StatusCode.GOLD_LACK : StatusCode.OK;

    private UCookingData? Record => UserData.Cooking.GetCookingObjectData(Id);

    public override void Upgrade() => CookingUtil.Upgrade(Id);

    public override void BuyShape(int shapeId) => CookingUtil.SkinPurchase(Id, shapeId);

    public override void TakeShape(int shapeId)
    {
        CloudServicesController.LogEvent("PURCHASE_COOKING_SKIN", [("ID", Id), ("SHAPE_ID", shapeId)]);
        UserData.Cooking.PurchaseNewSkin(Id, shapeId);
    }

    public override void Wear(int shapeId) => UserData.Cooking.ChangeSkin(Id, shapeId);
}
