namespace LadleLane.Game;

[Popup(TableCraftingPopup.popupName)]
public sealed class TableCraftingPopup : CraftingPopup
{
    public const string popupName = "Table Crafting Popup";

    protected override bool FollowsBalance => true;

    public static async Task Show(SceneObject target, int id)
    {
        var (crafting, popup) = await UIPopupCommonExtensions.Show<TableCraftingPopup>(popupName);
        crafting.Init(target, id);
        popup.Show();
    }

    public override void Refresh()
    {
        if (TableUtil.GetTableData(id) is not { } row || ShapeUtil.GetShapeData(row.ShapeList[0]) is not { } look) return;
        var isFree = TableUtil.PlayingFirstTableTutorial && id == TableUtil.FirstTable;
        Offer(look.ShapeTitleText, look.ShapeIconName, isFree ? 0 : row.BuildCost, isLow: true);
    }

    protected override StatusCode CanPurchase() => TableUtil.CanPurchase(id);

    protected override void Purchase(int id)
    {
        if (GameController.Instance?.tableGroupArea.Find(group => group.id == id) is not { } group) return;
        TableUtil.Purchase(id);
        group._tableAreas.FirstOrDefault()?.ActiveBuildAnimator(true);
        SoundController.PlaySfx(eSFX.SFX_Build_Table, true);
    }

    [Shown(popupName)]
    private static void ShowSample() => Show(Scenes.Current, 1).Forget();
}
