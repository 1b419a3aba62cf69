namespace LadleLane.Tests;

/// <summary>The street from its first square to its last, by the finger.</summary>
public sealed class GrowingStreetTests
{
    private static readonly Vector2 middle = new(540, 960);

    public GrowingStreetTests() => Street.Load();

    private static OrthoCamera Camera => MainCameraController.Instance!.camera!;

    [Fact]
    public void Each_part_is_opened_and_built_by_taps_and_guests_eat_in_all_of_them()
    {
        var street = Street.Enter();
        UserData.Info.Gold = 1e30;
        foreach (var level in street.areaController!.levelAreas)
        {
            if (level.area > 1) OpenPart(level);
            foreach (var place in level.Object.GetAll<CookingPlace>().Where(place => !place.IsUnlocked).DistinctBy(place => place.parentId).ToList())
                Build(place.craftFxParentTrans!, "Cooking Crafting Popup/buttonImage");
            foreach (var table in level.Object.GetAll<TableAreaGroup>().ToList())
                Build(table.craftFxParentTrans!, "Table Crafting Popup/purchaseButton");
        }
        Assert.Equal(CookingUtil.GetAll().Count(), UserData.Cooking.GetAllCooking().Count);
        Assert.Equal(TableUtil.GetAll().Count(), TableUtil.GetUserTableCount());

        while (CatUtil.HasAnyCanPurchaseCustomer()) CatUtil.CustomerPurchase();
        for (var food = FoodType.FRIED; food <= FoodType.SASHIMI; food++)
            foreach (var role in new[] { CatCategory.Chef, CatCategory.Server, CatCategory.Server })
                CatUtil.ServerAndChefPurchase(role, food);
        var unserved = street.areaController.levelAreas.ToHashSet();
        Street.RunUntil(() => StrikeOffWhereSomebodyEats(street, unserved), 600);
        Assert.Empty(unserved.Select(level => level.area));
    }

    [Fact]
    public void The_gate_keeps_up_with_a_large_street()
    {
        UserData.Info.AreaLevel = (byte)AreaUtil.GetMaxAreaLevel();
        UserData.Info.CatPoint = 1000;
        UserData.Cooking.Create(1);
        foreach (var table in TableUtil.GetAll()) UserData.Table.Create(table.TableId, 0).showedEffect = true;
        Street.InviteGuestsUpTo(30);
        var street = Street.Enter();
        Assert.True(Street.RunUntil(() => street.spawnCatCustomerIdx.Count == 30, 40), Street.Describe(street));
    }

    [Fact]
    public void Every_regular_comes_by_though_the_street_has_room_for_a_few()
    {
        UserData.Cooking.Create(1);
        UserData.Table.Create(1, 0).showedEffect = true;
        UserData.Info.CatPoint = 100;
        Street.InviteGuestsUpTo(16);
        var street = Street.Enter();
        var missing = UserData.Cat.GetCatWithType(CatCategory.Customer).Select(cat => cat.idx).ToHashSet();
        Street.RunUntil(
            () =>
            {
                missing.ExceptWith(street.spawnCatCustomerIdx);
                return missing.Count == 0;
            },
            300);
        Assert.Empty(missing);
    }

    [Fact]
    public void Who_has_enough_fame_is_shown_the_sign_at_the_start_and_again_after_a_look_at_the_board()
    {
        UserData.Info.CatPoint = AreaUtil.GetAreaExtendInfo(2)!.RequiredStarCount;
        Street.Enter();
        Street.Run(1);
        Assert.Equal("Sign", Picking.At(middle)?.Object.Name);

        MainCameraController.Instance!.GlideTo(GameController.Instance!.OwnerCat!.Object, 0).Forget();
        StatusBoardPopup.Show().Forget();
        Street.Run(0.5);
        Assert.NotEqual("Sign", Picking.At(middle)?.Object.Name);
        var board = Popups.Get(StatusBoardPopup.popupName)!;
        Assert.Contains(TextUtil.GetLocalizingText("status_board_area_ready"), board.Below().OfType<Label>().Select(label => label.Text));
        board.Hide();
        Street.Run(1);
        Assert.Equal("Sign", Picking.At(middle)?.Object.Name);
    }

    [Theory]
    [InlineData(0, "message_content_open_by_catpoint")]
    [InlineData(1000, "status_board_area_ready")]
    public void The_padlock_at_a_closed_square_says_what_opens_it(int fame, string answer)
    {
        const int area = 3;
        UserData.Info.CatPoint = fame;
        var street = Street.Enter();
        Street.Run(1);
        Tap(street.areaController!.levelAreas.Single(level => level.area == area).isOff!.FindBelow("Barrier")!, 0.4f);
        Street.Run(0.2);
        var words = string.Format(TextUtil.GetLocalizingText(answer), AreaUtil.GetAreaExtendInfo(area)!.RequiredStarCount);
        Assert.Contains(Screens.Describe(), seen => seen.Text == words);
    }

    /// <summary>In the middle of the window the card's button comes up where the sign was.</summary>
    [Fact]
    public void Whoever_taps_a_sign_and_on_in_a_quick_rhythm_has_built_with_the_third_tap()
    {
        var place = Street.Enter().tableGroupArea.Single(group => group.id == 1);
        UserData.Info.Gold = 1e9;
        MainCameraController.Instance!.GlideTo(place.Object, 0).Forget();
        Street.Run(1);
        var sign = Camera.WorldToScreen(place.craftFxParentTrans!.FindBelow("Balloon")!.Position);
        for (var tap = 1; tap <= 3; tap++)
        {
            Assert.False(TableUtil.HasUnlocked(1));
            Input.Press(sign);
            Street.Run(0.45);
        }
        Assert.True(TableUtil.HasUnlocked(1));
    }

    [Fact]
    public void A_station_whose_look_is_gone_cooks_in_its_first()
    {
        UserData.Cooking.Create(1).skinType = 987654;
        UserData.Table.Create(1, 0);
        var (street, gold) = (Street.Enter(), UserData.Info.Gold);
        Assert.True(Street.RunUntil(() => UserData.Info.Gold > gold, 120), Street.Describe(street));
    }

    [Fact]
    public void A_cart_sells_nothing_while_its_square_is_closed()
    {
        UserData.Cooking.Create(4).playedLv1Effect = true;
        var street = Street.Enter();
        Street.Run(3);
        while (street.streetRestaurants.Any(carts => carts.GetNotBusyLine() is not null)) { }
        var selling = Scenes.All<StreetRestaurantLine>().Where(place => place.isBusy);
        Assert.Equal([1], selling.Select(place => place.Object.GetAbove<LevelArea>()!.area));
    }

    [Fact]
    public void The_sign_on_a_roof_answers_as_the_counter_does()
    {
        UserData.Cooking.Create(1).lv2Unlocked = true;
        UserData.Cooking.Create(4);
        Street.Enter();
        Street.Run(3);
        var built = Scenes.All<CookingPlace>().Where(place => place.IsUnlocked && place.Object.IsActive).ToList();
        Assert.Equal(3, built.Count);
        foreach (var place in built)
        {
            Tap(place.CookObject!.Find("Sign")!, 0.3f);
            Assert.True(Street.RunUntil(() => Popups.IsUp(CookingInfoPopup.popupName), 1), place.Object.Path);
            Popups.Hide(CookingInfoPopup.popupName).Forget();
            Street.Run(1);
        }
    }

    /// <summary>The camera brings the sign to the finger by itself.</summary>
    private static void OpenPart(LevelArea level)
    {
        UserData.Info.AddCatPoint(AreaUtil.GetAreaExtendInfo(level.area)!.RequiredStarCount - UserData.Info.CatPoint);
        Street.Run(1);
        Assert.Equal("Sign", Picking.At(middle)?.Object.Name);
        Input.Press(middle);
        PressWhenThere("New Area Popup/okBtn");
        Assert.Equal(level.area, UserData.Info.AreaLevel);
    }

    private static void Build(SceneObject marker, string button)
    {
        Assert.True(marker.IsActive, marker.Path);
        Tap(marker.FindBelow("Balloon")!);
        PressWhenThere(button);
        Street.Run(4);
    }

    private static void Tap(SceneObject thing, float above = 0)
    {
        MainCameraController.Instance!.GlideTo(thing, 0).Forget();
        Street.Run(0.1);
        Input.Press(Camera.WorldToScreen(thing.Position + Vector3.UnitY * above));
    }

    private static void PressWhenThere(string button)
    {
        Street.RunUntil(() => Screens.FindPressable(button, out _, out _) is not null, 10);
        Street.Run(0.5);
        Finger.Press(button);
        Street.Run(1);
    }

    private static bool StrikeOffWhereSomebodyEats(GameController street, HashSet<LevelArea> unserved)
    {
        foreach (var cat in street.AllSpawnCats)
            if (cat.myTable is { } seat && cat.myTableFoodObject?.Object.Parent == seat.foodPoint)
                unserved.Remove(seat.Object.GetAbove<LevelArea>()!);
        return unserved.Count == 0;
    }
}
