namespace LadleLane.Game;

/// <summary>One look of a station or table: owned, worn, for sale, or to be earned elsewhere.</summary>
public sealed partial class KitchenIslandSkinSlot : Button
{
    private Building building = null!;
    private Action<int>? _onClickAction;

    public ShapeInfo ShapeData { get; private set; } = null!;

    private int _shapeId => ShapeData.ShapeId;

    private bool _has => UserData.Skin.HasSkin(_shapeId);

    private bool _unlocked => _has && building.IsOwned;

    private bool _equipped => building.Shape == _shapeId;

    public void Init(CraftBuildType craftBuildType, int objectId, int shapeId, Action<int> onClickAction)
    {
        building = Building.Of(craftBuildType, objectId);
        ShapeData = ShapeUtil.GetShapeData(shapeId)!;
        _onClickAction = onClickAction;
        Name = $"skin {shapeId}";
        RefreshUI();
        CheckAndAddTutorialPath();
    }

    public void RefreshSelectedUI(int selectedShapeId) => selectedImage.SetActive(selectedShapeId == _shapeId);

    public void OnClickSelectCell() => _onClickAction?.Invoke(_shapeId);

    public void OnClickChangeSkin()
    {
        if (!_has || _equipped) return;
        KitchenIslandSkinUtil.ChangeSkin(building.Type, building.Id, _shapeId);
        RefreshUI();
    }

    public void OnClickPurchase() =>
        KitchenIslandSkinPurchaseConfirmYesOrNo.Show(building.Type, building.Id, _shapeId, Purchase, null);

    public void OnClickEvent() => EventLooks.GoToEvent(ShapeData);

    /// <summary>Buying doesn't put it on.</summary>
    private Task Purchase()
    {
        if (KitchenIslandSkinUtil.IsGiftOfTutorial(_shapeId)) building.TakeShape(_shapeId);
        else building.BuyShape(_shapeId);
        RefreshUI();
        if (!_has) return Task.CompletedTask;
        _onClickAction?.Invoke(_shapeId);
        Cheer.Over(icon, eSFX.SFX_Shop_Purchase);
        return Task.CompletedTask;
    }

    private void CheckAndAddTutorialPath()
    {
        if (!KitchenIslandSkinUtil.IsGiftOfTutorial(_shapeId)) return;
        if (BuyBtn.Get<TutorialObjectPath>() is null)
            BuyBtn.AddBehaviour(new TutorialObjectPath { path = "tuto_table_deco_purchase_target" });
        if (SelectBtn.Get<TutorialObjectPath>() is null)
            SelectBtn.AddBehaviour(new TutorialObjectPath { path = "tuto_table_deco_select_target" });
    }
}
