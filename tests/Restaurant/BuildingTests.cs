namespace LadleLane.Tests;

/// <summary>What the player builds, changes and taps.</summary>
public sealed class BuildingTests
{
    private readonly GameController street;

    public BuildingTests()
    {
        Street.Load();
        UserData.Info.Gold = 1e9;
        UserData.Cooking.Create(1);
        UserData.Table.Create(1, 0);
        street = Street.Open();
        Street.Run(15);
    }

    [Fact]
    public void A_built_table_stands_in_the_way_and_plays_its_effect_once()
    {
        var table = street.tableGroupArea.Single(group => group.id == 1);
        Assert.False(PathGrid.IsWalkable(table.Object.Position));
        Assert.True(table.UserTableData!.showedEffect);
        Assert.Equal((false, true), (table.craftFxParentTrans!.IsActive, Marker(2).IsActive));
        Assert.False(Marker(3).IsActive);
    }

    [Fact]
    public void The_newest_look_is_the_one_that_stands()
    {
        var station = street.cookGroupArea.Single(group => group.id == 1)._cookAreas[0];
        UserData.Skin.AddSkin(2001);
        foreach (var look in new[] { 2001, 1001, 2001 }) UserData.Cooking.ChangeSkin(1, look);
        Street.Run(1);
        Assert.Equal("Station_Udon_Blossom", Assert.Single(station.craftObjectParentTrans.Children).Name);
    }

    [Fact]
    public void Only_what_can_be_built_or_is_built_answers_a_tap()
    {
        Assert.Equal([true, true, false], new[] { 1, 2, 3 }.Select(id => GlidesTo(street.tableGroupArea.Single(group => group.id == id))));
        Assert.Equal([true, true, false], new[] { 1, 2, 3 }.Select(id => GlidesTo(street.cookGroupArea.Single(group => group.id == id)._cookAreas[0])));
    }

    [Fact]
    public void The_owner_cat_changes_its_body_at_work_and_loses_nothing()
    {
        var owner = street.OwnerCat!;
        Assert.True(Street.RunUntil(() => street.cookGroupArea.Any(station => station._cookAreas.Any(area => area.isRealCooking)), 120), Street.Describe(street));
        owner.ChangeEquip(301).Forget();
        Street.Run(1);
        owner.ChangeEquip(1).Forget();
        Assert.Contains(owner.rHandsTransform!.Children.Concat(owner.lHandsTransform!.Children).Concat(owner.eHandsTransform!.Children), thing => thing.Get<CatFood>() is not null);
        Assert.True(Street.RunUntil(() => owner.handsFood is not null && !owner.handsFood.Object.IsDestroyed && owner.catState == CatState.WALK_WITH_FOOD, 60));
        owner.ChangeEquip(302).Forget();
        Assert.Equal(owner.rHandsTransform, owner.handsFood!.Object.Parent);
        var sold = 0;
        FoodUtil.OnFoodSellEvent += () => sold++;
        Assert.True(Street.RunUntil(() => sold >= 3, 200), Street.Describe(street));
    }

    [Fact]
    public void The_board_beside_the_gate_tells_how_the_restaurant_is_doing()
    {
        var board = Scenes.All<BoardArea>().Single();
        board.OnPointerDown();
        board.OnPointerUp();
        Street.Run(1);
        Assert.True(Popups.IsUp(StatusBoardPopup.popupName));
    }

    [Fact]
    public void Every_gain_of_gold_shows_under_the_counter_for_a_second()
    {
        UserData.Info.Gold += 25;
        Street.Run(0.1);
        Assert.Equal("+25", Assert.Single(Scenes.All<GoldChangeEffectText>(), gain => gain.Object.IsActive).text!.Text);
        Street.Run(1);
        Assert.DoesNotContain(Scenes.All<GoldChangeEffectText>(), gain => gain.text!.Text == "+25");
    }

    private SceneObject Marker(int table) => street.tableGroupArea.Single(group => group.id == table).craftFxParentTrans!;

    private static bool GlidesTo(MapButton building)
    {
        var camera = MainCameraController.Instance!;
        camera.Object.LocalPosition = camera.Object.LocalPosition with { X = 0, Y = 0 };
        var before = camera.Object.Position;
        building.OnPointerDown();
        building.OnPointerUp();
        Street.Run(0.5);
        return Vector3.Distance(before, camera.Object.Position) > 0.5f;
    }
}
