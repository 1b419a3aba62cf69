namespace LadleLane.Game;

/// <summary>Shows a look before it is bought. Each question is answered once, however often the buttons are pressed.</summary>
public sealed partial class KitchenIslandSkinPurchaseConfirmYesOrNo : UIPopupCommon, IOnClickBack
{
    public const string popupName = "KitchenIsland Skin Purchase Confirm";

    private Question? asked;

    public static void Show(CraftBuildType craftBuildType, int objectId, int shapeId, Func<Task>? yesCallback, Func<Task>? noCallback) =>
        Open(Building.Of(craftBuildType, objectId), shapeId, new Question(yesCallback, noCallback)).Forget();

    public void OnClickYes() => Answer(asked?.Yes);

    public void OnClickNo() => Answer(asked?.No);

    public void OnClickBack() => OnClickNo();

    private static async Task Open(Building building, int shapeId, Question question)
    {
        if (ShapeUtil.GetShapeData(shapeId) is not { } look) return;
        var (confirm, popup) = await UIPopupCommonExtensions.Show<KitchenIslandSkinPurchaseConfirmYesOrNo>(popupName);
        confirm.asked = question;
        confirm.Refresh(building, look);
        popup.Show();
    }

    /// <summary>It stays open when the answer's action asks something new at once.</summary>
    private void Answer(Func<Task>? action)
    {
        if (asked is null) return;
        asked = null;
        action?.Invoke().Forget();
        if (asked is null) Popup.Hide();
    }

    private sealed record Question(Func<Task>? Yes, Func<Task>? No);

    [Shown(popupName)]
    private static void ShowSample() => Show(CraftBuildType.COOK, 1, 1001, null, null);
}
