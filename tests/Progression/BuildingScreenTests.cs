namespace LadleLane.Tests;

public sealed class BuildingScreenTests
{
    private UCookingData Station => UserData.Cooking.GetCookingObjectData(1)!;

    public BuildingScreenTests()
    {
        Street.Load();
        UserData.Info.Gold = 1e9;
        CookingUtil.Purchase(1);
    }

    [Fact]
    public void Places_on_the_street_are_built_from_their_card()
    {
        var street = Street.Open();
        Street.RunUntil(() => GameController.Initialize, 30);
        var place = street.tableGroupArea.Single(group => group.id == 2);
        UserData.Info.Gold = 0;
        TableCraftingPopup.Show(place.Object, 2).Forget();
        Finger.Press("Table Crafting Popup/buttonImage");
        Assert.Equal((false, TextUtil.GetLocalizingText("Insufficient_Gold")), (TableUtil.HasUnlocked(2), Toast()));

        UserData.Info.Gold = TableUtil.GetTableData(2)!.BuildCost;
        Finger.Press("Table Crafting Popup/buttonImage");
        Assert.Equal((true, 0.0, false), (TableUtil.HasUnlocked(2), UserData.Info.Gold, Popups.IsUp(TableCraftingPopup.popupName)));
    }

    [Fact]
    public void A_held_button_goes_on_upgrading_until_the_gold_is_gone()
    {
        UserData.Info.Gold = Enumerable.Range(0, 5).Sum(level => CookingUtil.GetTargetLevelRequiredGold(1, level)) + 0.01;
        CookingInfoPopup.Show(1, TabType.Level).Forget();
        var finger = Finger.Hold("Cooking Info Popup/upgradeBtnImage");
        Street.Run(3);
        Assert.Equal(5, Station.level);
        UserData.Info.Gold = 1e9;
        Street.Run(3);
        Input.PointerUp(finger);
        Assert.Equal(5, Station.level);
    }

    [Theory]
    [InlineData(0, "Star 1=star_off", 0f, false)]
    [InlineData(25, "Star 2=star,Star 3=star_off", 0.5f, false)]
    [InlineData(60, "plusCountText=(6)", 0f, true)]
    public void Every_tenth_level_is_a_star(int level, string shown, float way, bool asNumber)
    {
        Station.level = level;
        CookingInfoPopup.Show(1, TabType.Level).Forget();
        foreach (var fact in shown.Split(','))
            Assert.Equal(fact.Split('=')[1], Screens.FindByName(fact.Split('=')[0]) switch { Picture star => star.Address, Label text => text.Text, _ => "" });
        Assert.Equal((way, asNumber), (((Gauge)Screens.FindByName("catFill")!).Amount, Screens.FindByName("plusCountObject")!.IsActive));
    }

    [Fact]
    public void Arrows_lead_to_neighbours_that_the_player_owns()
    {
        CookingUtil.Purchase(2);
        CookingInfoPopup.Show(2, TabType.Deco).Forget();
        Assert.Null(Screens.FindPressable("Cooking Info Popup/nextBtn"));
        Finger.Press("Cooking Info Popup/prevBtn");
        Assert.Null(Screens.FindPressable("Cooking Info Popup/prevBtn"));
        Assert.NotNull(Screens.FindPressable("Cooking Info Popup/upgradeBtnImage"));
    }

    [Fact]
    public void The_quick_upgrade_takes_the_cheapest_and_waits_for_the_first_table()
    {
        Scenes.Current.Add(new SceneObject("Main Canvas")).AddBehaviour<MainCanvasController>();
        CookingUtil.Purchase(2);
        UserData.Cooking.GetCookingObjectData(2)!.level = 30;
        Finger.Press("HUD/_cookAutoUpgradeHelperButton");
        Assert.Equal(1, Station.level);

        Finger.Press("HUD/goChangeBtn");
        Finger.Press("HUD/goChangeBtn");
        Street.Run(1);
        Finger.Press("HUD/_tableAutoUpgradeHelperButton");
        Assert.Equal(TextUtil.GetLocalizingText("Insufficient_Gold"), Toast());

        TableUtil.Purchase(1);
        Finger.Press("HUD/_tableAutoUpgradeHelperButton");
        Assert.Equal(1, UserData.Table.GetTableObjectData(1)!.level);
    }

    private static string? Toast() => ((Widget?)Popups.Get("Message")?.FindBelow("Text"))?.Says;
}
