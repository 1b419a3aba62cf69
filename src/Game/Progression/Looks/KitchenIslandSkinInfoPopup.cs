namespace LadleLane.Game;

/// <summary>One look that the player owns, to be put on.</summary>
[Popup(KitchenIslandSkinInfoPopup.popupName)]
public sealed partial class KitchenIslandSkinInfoPopup : UIPopupCommon, IOnClickBack
{
    public const string popupName = "KitchenIsland Skin Info Popup";

    private Building building = null!;
    private int _shapeId;
    private Action? _onHideAction;

    private bool _isEquipped => building.Shape == _shapeId;

    public static void Show(CraftBuildType craftBuildType, int objectId, int shapeId, Action? hideAction) =>
        Open(Building.Of(craftBuildType, objectId), shapeId, hideAction).Forget();

    public void OnClickEquip()
    {
        if (_isEquipped) return;
        KitchenIslandSkinUtil.ChangeSkin(building.Type, building.Id, _shapeId);
        OnClickBack();
    }

    public void OnClickBack()
    {
        _onHideAction?.Invoke();
        Popup.Hide();
    }

    private static async Task Open(Building building, int shapeId, Action? hideAction)
    {
        if (!UserData.Skin.HasSkin(shapeId) || ShapeUtil.GetShapeData(shapeId) is not { } look) return;
        var (info, popup) = await UIPopupCommonExtensions.Show<KitchenIslandSkinInfoPopup>(popupName);
        info.building = building;
        info._shapeId = shapeId;
        info._onHideAction = hideAction;
        info.Refresh(look);
        popup.Show();
    }

    [Shown(popupName)]
    private static void ShowSample() => Show(CraftBuildType.COOK, 1, 1001, null);
}
