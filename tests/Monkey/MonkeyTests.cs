namespace LadleLane.Tests;

/// <summary>
/// Whatever a player presses, and whenever, the game must come out of it whole. To hunt for faults with many seeds:
/// <c>MONKEY_SEEDS=100-200 ./test -class LadleLane.Tests.MonkeyTests</c>
/// </summary>
public sealed class MonkeyTests
{
    private const int Bouts = 6, DeedsInABout = 120;

    /// <summary>The ways out of the screens that the back key doesn't simply close.</summary>
    private static readonly string[] exits = ["Ok/okBtn", "GameExit Popup/noBtn", "YesorNo/noBtn", "Offline Popup/goNormalRewardBtn"];

    public static TheoryData<int> Seeds
    {
        get
        {
            var ends = (Environment.GetEnvironmentVariable("MONKEY_SEEDS") ?? "1-2").Split('-').Select(int.Parse).ToArray();
            return [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)];
        }
    }

    [Theory]
    [MemberData(nameof(Seeds))]
    public void The_game_comes_out_of_any_mishandling_whole(int seed)
    {
        using var game = new Sitting(seed);
        var monkey = new Monkey(game, seed);
        try
        {
            game.Start();
            if (seed % 2 == 0) game.Do("enter", "fill");
            for (var bout = 1; bout <= Bouts; bout++) Bout(game, monkey, ending: (seed + bout) % 4);
        }
        catch (Exception failed)
        {
            Assert.Fail($"{failed}\n{string.Join('\n', game.Complaints.Take(3))}\nafter\n{string.Join('\n', monkey.Deeds.TakeLast(130))}");
        }
    }

    private static void Bout(Sitting game, Monkey monkey, int ending)
    {
        monkey.Play(DeedsInABout);
        if (game.WantsToQuit) GameHost.SaveNow();
        if (game.WantsToQuit || ending == 0)
        {
            monkey.Note("start again");
            game.Start();
            monkey.Play(DeedsInABout / 3);
        }
        monkey.Note("calm down");
        GetBackToTheStreet(game);
        AssertTheStreetAnswers(game);
        AssertTheRestaurantWorks(game);
        if (ending == 2) AssertARestartKeepsEverything(game);
        Assert.Empty(game.Complaints);
    }

    private static void GetBackToTheStreet(Sitting game)
    {
        for (var (tries, calm) = (0, 0); calm < 10; tries++)
        {
            Assert.True(tries < 150, $"No way out of {string.Join(", ", Popups.Up.Select(popup => popup.Name))}");
            calm = GameController.Initialize && !Popups.Up.Any() ? calm + 1 : 0;
            if (calm == 0) TakeAWayOut(game);
            game.Run(0.5);
        }
    }

    private static void TakeAWayOut(Sitting game)
    {
        var inSmallGame = Popups.Up.Any(popup => popup.Get<HeartGamePopup>() is not null);
        if (inSmallGame && Screens.FindPressable("YesorNo/yesBtn") is not null) game.Do("press YesorNo/yesBtn");
        else if (exits.FirstOrDefault(exit => Screens.FindPressable(exit) is not null) is { } open) game.Do($"press {open}");
        else if (Screens.FindPressable("Sleep Popup/offModule") is not null) game.Do("drag 230 1720 950 1720 0.3");
        else if (Screens.FindPressable("Agreement Popup/touCheckBtn") is not null) Agree(game);
        else if (Popups.Up.Any() && !Popups.IsUp(CatCinema.popupName)) game.Do("key escape");
    }

    /// <summary>The marks may be set in any way by now; one of the four is right.</summary>
    private static void Agree(Sitting game)
    {
        foreach (var button in (string[])["startBtn", "touCheckBtn", "startBtn", "privacyCheckBtn", "startBtn", "touCheckBtn", "startBtn"])
            if (Screens.FindPressable($"Agreement Popup/{button}") is not null) game.Do($"press Agreement Popup/{button}");
    }

    private static void AssertTheStreetAnswers(Sitting game)
    {
        var view = MainCameraController.Instance!;
        var before = DragAndLook(game, by: 300);
        Assert.NotEqual(before, DragAndLook(game, by: -300));
        Assert.Same(view.camera, OrthoCamera.Main);
        Assert.Equal((1, 1), (Clocks.Scale, Sounds.MasterVolume));
        Assert.Equal(Preferences.File.GetInt("FPS", 60), Clocks.FrameRate);
        Assert.False(GameEtcController.isOpeningArea || GameEtcController.blockSave || GameEtcController.blockAutoUpgradeSwap);
        Assert.DoesNotContain(Screens.Canvases, canvas => canvas is { Order: >= 0, Alpha: < 1 });
        Assert.NotNull(Screens.FindPressable("HUD/OptionButton"));
        Assert.InRange(view.camera!.Size, 1, 9);
    }

    /// <summary>From the grass: at the edge, where the camera stands still, a drag over a building would be a tap on it.</summary>
    private static Vector3 DragAndLook(Sitting game, int by)
    {
        var from = Enumerable.Range(0, 200).Select(i => new Vector2(50 + i % 10 * 105, 320 + i / 10 * 70))
            .First(spot => Screens.TopAt(spot) is null && Picking.At(spot)?.Object.GetAbove<MapButton>() is null or FloorChangeController);
        game.Do($"drag {from.X} {from.Y} {from.X + by} {from.Y + by} 0.2", "wait 1");
        return MainCameraController.Instance!.Object.Position;
    }

    private static void AssertTheRestaurantWorks(Sitting game)
    {
        var (street, info) = (GameController.Instance!, UserData.Info);
        Assert.True(info is { Gold: >= 0 and < double.PositiveInfinity, Gem: >= 0, CatPoint: >= 0, RecipePoint: >= 0 });
        foreach (var role in (CatCategory[])[CatCategory.Chef, CatCategory.Server])
            Assert.Equal(UserData.Cat.GetCatWithType(role).Count, street.AllSpawnCats.Count(cat => cat.catType == role && cat.IsRunning));
        Assert.Distinct(street.AllSpawnCats);
        if (UserData.Cooking.cookingData.Count == 0 || TableUtil.GetUserTableCount() == 0) return;
        var sold = 0;
        FoodUtil.OnFoodSellEvent += () => sold++;
        Assert.True(game.RunUntil(() => sold > 1, 280), $"No meal is paid\n{Street.Describe(street)}");
        DragAndLook(game, by: 300);
    }

    private static void AssertARestartKeepsEverything(Sitting game)
    {
        Assert.True(GameHost.SaveNow());
        var saved = Belongings();
        game.Start();
        game.Do("until Ok/okBtn 30", "press Ok/okBtn");
        Assert.True(game.RunUntil(() => UserData._isLoaded, 30));
        Assert.Equal(saved, Belongings());
    }

    private static string Belongings() =>
        $"{UserData.Info.Gold} {UserData.Info.Gem} {UserData.Info.CatPoint} {UserData.Info.AreaLevel} {AccountUtil.Language} "
        + $"{UserData.Cooking} {UserData.Table} {UserData.Cat} {UserData.Skin}";
}
