namespace LadleLane.Game;

/// <summary>The recipe book: the dishes of the street first, then those that are still to come.</summary>
[Popup(RecipeInfoPopup.popupName)]
public sealed class RecipeInfoPopup : UpgradePopup, IScrollCells
{
    public const string popupName = "Recipe Popup";

    private readonly ScrollList list = new("list") { Gap = RowGap, CellWidth = UpgradeCell.Width };
    private List<RecipeResearch> recipes = [];

    int IScrollCells.Count => recipes.Count;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (book, popup) = await UIPopupCommonExtensions.Show<RecipeInfoPopup>(popupName);
        book.Refresh();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public override void Init() => Refresh();

    public void Refresh()
    {
        recipes = [.. RecipeUtil.GetAll().OrderByDescending(row => UserData.Cooking.HasUnlocked(row.CookingId)).ThenBy(row => row.Index)];
        list.Cells = this;
    }

    public void OnClick() => Refresh();

    float IScrollCells.SizeOf(int index) => UpgradeCell.Height;

    Widget IScrollCells.Show(ScrollList from, int index)
    {
        var cell = from.Take(() => new RecipeCell());
        cell.Init(recipes[index].CookingId);
        return cell;
    }

    protected override void Build() =>
        AddWordAndPurse(AddPage("hud_recipes", "Host_Recipes", list, wideHeight: 1630), "recipe_word", GoodsType.RecipePoint);
}

[OnHud(HudPlace.Recipes)]
public sealed class RecipeInfoPopupButton : DotPopupButton
{
    protected override bool HasSomething => RecipeUtil.HasAnyUpgradeAble();

    protected override Task Open() => RecipeInfoPopup.Show();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UserData.Info.OnChangedRecipePoint += RefreshRedDot;
        UserData.Tutorial.OnSequenceClearedDelegate += RefreshRedDot;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        UserData.Info.OnChangedRecipePoint -= RefreshRedDot;
        UserData.Tutorial.OnSequenceClearedDelegate -= RefreshRedDot;
    }
}
