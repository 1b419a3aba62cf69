namespace LadleLane.Game;

public sealed record TableBuilding(int Id) : Building(Id)
{
    public override CraftBuildType Type => CraftBuildType.TABLE;

    public override bool IsOwned => TableUtil.HasTableData(Id) && UserData.Table.HasUnlocked(Id);

    public override int Level => Record?.level ?? 0;

    public override double NextLevelPrice => TableUtil.GetNextLevelRequiredGold(Id);

    public override int Shape => Record?.skinType ?? 0;

    public override int[] Shapes => TableUtil.GetTableData(Id)?.ShapeList ?? [];

    public override SceneObject? OnStreet => Group?.Object;

    public override StatusCode CanUpgrade => TableUtil.CanUpGrade(Id);

    private UTableData? Record => UserData.Table.GetTableObjectData(Id);

    private TableAreaGroup? Group => GameController.Instance?.tableGroupArea.Find(group => group.id == Id);

    public override void Upgrade() => TableUtil.Upgrade(Id);

    public override void BuyShape(int shapeId) => TableUtil.SkinPurchase(Id, shapeId);

    public override void TakeShape(int shapeId)
    {
        CloudServicesController.LogEvent("PURCHASE_TABLE_SKIN", [("ID", Id), ("SHAPE_ID", shapeId)]);
        UserData.Table.PurchaseNewSkin(Id, shapeId);
    }

    public override void Wear(int shapeId)
    {
        UserData.Table.ChangeSkin(Id, shapeId);
        Group?.SkinRefresh().Forget();
    }
}
