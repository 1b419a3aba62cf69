namespace LadleLane.Game;

/// <summary>A table: the recipe points that its guests leave.</summary>
public sealed class TableInfoPopup : BuildingInfoPopup
{
    public const string popupName = "Table Info Popup";

    protected override CraftBuildType Type => CraftBuildType.TABLE;

    public static async Task Show(int id)
    {
        var (table, popup) = await UIPopupCommonExtensions.Show<TableInfoPopup>(popupName);
        table.Init(id, TabType.Level);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void AddFacts(Column page) => levels.Caption = "goods_guide_recipe_title";

    protected override string WorthAt(int level) => TextUtil.GetFormatTextForSb("get_table_recipe",
        TextSpriteUtil.ToSpriteText(TextSpriteId.icon_recipe, TableUtil.FindRecipePointCollect(Building.Id, level), true)).ToString();

    protected override void OnShow()
    {
        base.OnShow();
        UserData.Table.OnChangedSpecificTableSkinDelegate += RefreshDecoTab;
    }

    protected override void OnHide()
    {
        base.OnHide();
        UserData.Table.OnChangedSpecificTableSkinDelegate -= RefreshDecoTab;
    }
}
