namespace LadleLane.Game;

/// <summary>A table: the recipe points that its guests leave.</summary>
[Popup(TableInfoPopup.popupName)]
public sealed class TableInfoPopup : BuildingInfoPopup
{
    public const string popupName = "Table Info Popup";

    protected override CraftBuildType Type => CraftBuildType.TABLE;

    protected override string PriceName => "price";

    public static async Task Show(int id)
    {
        var (table, popup) = await UIPopupCommonExtensions.Show<TableInfoPopup>(popupName);
        table.Init(id);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void AddFacts(Column page)
    {
        page.Add(new Label("caption") { LetterSize = 48 }).Localise("goods_guide_recipe_title");
        page.Add(new Label("purpose") { Size = new Vector2(780, 110), LetterSize = 38, Colour = Tone.Of("cocoa") })
            .Localise("goods_guide_recipe_content");
    }

    protected override string WorthAt(int level) => TextUtil.Format("get_table_recipe",
        TextSpriteUtil.ToSpriteText(TextSpriteId.icon_recipe, TableUtil.FindRecipePointCollect(Building.Id, level), true));

    protected override void RefreshUpgradeTab()
    {
        base.RefreshUpgradeTab();
        upgradeBtnImage.Price = TextSpriteUtil.ToSpriteText(TextSpriteId.icon_gold, TextSpriteUtil.PriceInGold(Building.NextLevelPrice), true);
    }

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

    [Shown(popupName)]
    private static void ShowSample() => Show(1).Forget();
}
