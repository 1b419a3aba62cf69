namespace LadleLane.Game;

/// <summary>Shows a look before it is bought.</summary>
[Popup(KitchenIslandSkinPurchaseConfirmYesOrNo.popupName)]
public sealed partial class KitchenIslandSkinPurchaseConfirmYesOrNo : QuestionPopup
{
    public const string popupName = "KitchenIsland Skin Purchase Confirm";

    public static void Show(CraftBuildType craftBuildType, int objectId, int shapeId, Func<Task>? yesCallback, Func<Task>? noCallback) =>
        Open(Building.Of(craftBuildType, objectId), shapeId, yesCallback, noCallback).Forget();

    private static async Task Open(Building building, int shapeId, Func<Task>? yes, Func<Task>? no)
    {
        if (ShapeUtil.GetShapeData(shapeId) is not { } look) return;
        var (confirm, _) = await UIPopupCommonExtensions.Show<KitchenIslandSkinPurchaseConfirmYesOrNo>(popupName);
        confirm.Refresh(building, look);
        confirm.Ask(yes, no);
    }

    [Shown(popupName)]
    private static void ShowSample() => Show(CraftBuildType.COOK, 1, 1001, null, null);
}
