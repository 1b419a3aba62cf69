namespace LadleLane.Tests;

public class RestaurantPartsTests
{
    private readonly SavedGame game = new();

    [Fact]
    public void Every_tenth_level_of_a_station_is_a_cat_point()
    {
        Street.Set("add_star_level", "10");
        UserData.Cooking.Create(1);
        var points = UserData.Info.CatPoint;
        for (var level = 0; level < 30; level++) UserData.Cooking.Upgrade(1);
        Assert.Equal(points + 3, UserData.Info.CatPoint);
        Assert.Null(UserData.Cooking.Unlock(1, 1));
    }

    [Fact]
    public void Tables_tell_what_became_of_them_and_one_that_is_not_built_stays_silent()
    {
        var (tables, told) = (UserData.Table, new List<string>());
        tables.OnNewTableDelegate += id => told.Add($"new {id}");
        tables.OnChangedDelegate += () => told.Add("changed");
        tables.OnChangedSpecificTableLevelDelegate += id => told.Add($"level {id}");
        tables.OnNewSkinDelegate += () => told.Add("look");
        Assert.Null(tables.Upgrade(1));
        Assert.Null(tables.PurchaseNewSkin(1, -7));
        Assert.False(UserData.Skin.HasSkin(-7));
        tables.Create(1, 33);
        tables.Upgrade(1);
        tables.PurchaseNewSkin(1, -7);
        Assert.Equal(["new 1", "changed", "changed", "level 1", "look"], told);
        Assert.Equal("""[{"id":1,"level":1,"showedEffect":false,"skinType":33}]""", tables.ToString());
        Assert.True(tables.HasSkinUnlock(1, -7));
    }

    [Fact]
    public void Hired_cats_stay_when_a_restaurant_gets_more_first_guests()
    {
        var guests = UserData.Cat.GetCatWithType(CatCategory.Customer).Count;
        UserData.Cat.Insert(new UCatData { catType = "chef", food_type = 1 });
        UserData.Cat.Insert(new UCatData { catType = "Gardener" });
        Assert.True(SavedGame.Save());
        Street.Set("default_customer_count", $"{guests + 5}");
        game.Load();
        Assert.Equal(1, UserData.Cat.GetCatCountWithFoodType(CatCategory.Chef, FoodType.FRIED));
        Assert.Contains("Gardener", UserData.Cat.ToString());
        Assert.True(UserData.Cat.GetCatWithType(CatCategory.Customer).Count >= guests);
    }

    [Fact]
    public void A_restaurant_without_a_cat_gets_its_owner_and_first_guests_again()
    {
        var cats = UserData.Cat.ToString();
        UserData.Cat.FromString("[]");
        Assert.True(SavedGame.Save());
        game.Load();
        Assert.Equal(cats, UserData.Cat.ToString());
    }

    [Fact]
    public void Looks_are_owned_once_and_free_ones_from_the_start()
    {
        var free = UserData.Skin.GetAllSkinId().ToList();
        Assert.Equal(
            TableDataManager.dicShapeInfo.Values.Where(shape => shape.ShapeBuyType == 1).Select(shape => shape.ShapeId).Order(), free);
        UserData.Skin.AddSkin(-5);
        UserData.Skin.AddSkin(-5);
        Assert.Equal([-5, .. free], UserData.Skin.GetAllSkinId());
    }

    [Fact]
    public void A_cleared_tutorial_unlocks_what_it_has_by_now()
    {
        TableDataManager.dicTutorialSequence = new()
        {
            ["1"] = new() { Id = 1, TutorialInfoId = 10, UnlockSystemId = ["0", " ", "Shop_Button"] },
            ["2"] = new() { Id = 2, TutorialInfoId = 10, UnlockSystemId = [] },
            ["3"] = new() { Id = 3, TutorialInfoId = 20, UnlockSystemId = [] },
        };
        var unlocked = new List<string>();
        UserData.Tutorial.OnUnlockedSystemDelegate += unlocked.Add;
        UserData.Tutorial.TutorialClear(10, 1);
        UserData.Tutorial.TutorialClear(10, 1);
        UserData.Tutorial.TutorialClear(10, 2);
        UserData.Tutorial.TutorialClear(20, 3);
        UserData.Tutorial.TutorialClear(99, 99);
        Assert.Equal(["Shop_Button"], unlocked);
        Assert.True(SavedGame.Save());

        TableDataManager.dicTutorialSequence["2"].UnlockSystemId = ["Mail_Button"];
        TableDataManager.dicTutorialSequence.Remove("3");
        game.Load();
        Assert.Equal(["Shop_Button", "Mail_Button"], UserData.Info.UnlockedSystemIds);
        Assert.Equal([10], UserData.Tutorial.GetAll().Select(tutorial => tutorial.Id));
    }
}
