namespace LadleLane.Game;

[Popup(CookingCraftingPopup.popupName)]
public sealed class CookingCraftingPopup : CraftingPopup
{
    public const string popupName = "Cooking Crafting Popup";

    protected override bool FollowsBalance => false;

    public static async Task Show(SceneObject target, int id)
    {
        var (crafting, popup) = await UIPopupCommonExtensions.Show<CookingCraftingPopup>(popupName);
        crafting.Init(target, id);
        popup.Show();
    }

    public override void Refresh()
    {
        if (CookingUtil.GetCookingData(id) is not { } row) return;
        var isFree = CookingUtil.PlayingFirstCookingTutorial && id == CookingUtil.FirstStation;
        Offer(row.FoodNameText, row.FoodIconImage, isFree ? 0 : row.BuildGold);
    }

    protected override StatusCode CanPurchase() => CookingUtil.CanPurchase(id);

    protected override void Purchase(int id)
    {
        if (new StationBuilding(id).OnStreet is not null) CookingUtil.Purchase(id);
    }

    [Shown(popupName)]
    private static void ShowSample() => Show(Scenes.Current, 1).Forget();
}
