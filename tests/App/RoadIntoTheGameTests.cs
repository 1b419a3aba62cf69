using System.Text.Json.Nodes;

namespace LadleLane.Tests;

/// <summary>The start as a player lives through it, from the splash to the street.</summary>
public sealed class RoadIntoTheGameTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose() => folder.Delete(true);

    [Fact]
    public void A_new_player_agrees_reads_the_notice_and_is_in_the_street()
    {
        Start();
        Input.Key("escape");
        TestGame.Run(3.4, 0.1);
        Assert.DoesNotContain(Scenes.Roots, scene => scene.Name == "Title");
        Assert.Empty(Popups.Up);
        Assert.True(Street.RunUntil(() => Popups.IsUp(AgreementPopup.popupName), 2));

        Finger.Press("Agreement Popup/startBtn");
        Finger.Press("Agreement Popup/touCheckBtn");
        Input.Key("escape");
        Finger.Press("GameExit Popup/noBtn");
        Street.Run(1);
        Assert.True(Popups.IsUp(AgreementPopup.popupName));
        Assert.Equal(ButtonColour.Grey, ((TextButton)Screens.FindByName("startBtn")!).Colour);
        Finger.Press("Agreement Popup/privacyCheckBtn");
        Assert.Equal(ButtonColour.Green, ((TextButton)Screens.FindByName("startBtn")!).Colour);
        Finger.Press("Agreement Popup/startBtn");
        Assert.True(Street.RunUntil(() => Popups.IsUp("Ok"), 2));
        Finger.Press("Ok/okBtn");

        Assert.True(Street.RunUntil(() => GameController.Initialize, 30), string.Join('\n', Log.Recent()));
        Assert.DoesNotContain(Scenes.Roots, scene => scene.Name == "Title");
        string[] steps =
            ["CloudServicesInit", "CheckUpdate", "CheckAgreement", "EndLoginFlow", "InitAds", "UserDataLoad", "LoadingMainScene"];
        Assert.Equal(steps, Log.Recent().Where(steps.Contains));
        Assert.Equal(0, Log.Errors);
    }

    [Fact]
    public void What_was_set_and_saved_is_there_after_a_kill()
    {
        Agree();
        Assert.True(EnterStreet());
        Finger.Press("HUD/OptionButton");
        Street.Run(1);
        Finger.Press("Options Popup/BgmSound");
        Finger.Press("DropDownFps");
        Input.Key("escape");
        Assert.Equal((false, true), (((DropDown)Screens.FindByName("DropDownFps")!).IsOpen, Popups.IsUp(OptionPopup.popupName)));
        Choose("DropDownCountryCode", "Français");
        Choose("DropDownFps", "30");
        UserData.Info.Gold = 4321;
        Street.Run(11);

        Start();
        Assert.True(EnterStreet());
        Assert.Equal((4321, "fr", 30, 0), (UserData.Info.Gold, AccountUtil.Language, Clocks.FrameRate, Crypto.GetInt("ON_BGM_SOUND", 1)));
        Assert.Equal("Demo_v5", SoundController.latestPlayBgm);
    }

    [Theory]
    [InlineData("""{ "force_update": "1.10.0" }""", "Ok", "CheckUpdate", false)]
    [InlineData("""{ "force_update": "1.0.0", "optional_update": "1.0.0" }""", null, "CheckAgreement", true)]
    [InlineData("""{ "optional_update": "2.0.0" }""", "YesorNo", "CheckAgreement", true)]
    [InlineData("""{ "is_maintenance": true }""", "Ok", "CheckUpdate", false)]
    [InlineData("""{ "weblog": "a", "weblog": "b" }""", null, "CheckAgreement", true)]
    [InlineData("""{ "notice": "{ \"en\": \"\", \"en\": \" \" }" }""", null, "CheckAgreement", true)]
    [InlineData("no configuration at all", null, "CheckAgreement", true)]
    public void The_configuration_can_hold_the_player_at_the_door(string configuration, string? question, string step, bool goesOn)
    {
        Agree();
        File.WriteAllText(Path.Combine(folder.FullName, ConfigurationFile.Name), configuration);
        Start();
        if (question is not null)
        {
            Assert.True(Street.RunUntil(() => Popups.IsUp(question), 10));
            if (question == "YesorNo") Finger.Press("YesorNo/noBtn");
        }
        Street.Run(10);
        Assert.Equal(goesOn, Log.Recent().Contains(step));
    }

    [Fact]
    public void A_configuration_that_does_not_come_is_asked_for_again_after_a_pause()
    {
        Agree();
        var source = new Unreliable();
        CloudServicesController.Source = source;
        Assert.True(Street.RunUntil(() => Log.Recent().Contains("CloudServicesInit"), 30));
        Assert.Equal(3, source.Asked.Count);
        Assert.All(source.Asked.Zip(source.Asked.Skip(1)), tries => Assert.InRange(tries.Second - tries.First, 1, 10));
        Assert.Equal(1, CloudServicesController.inAppReviewArea);
    }

    [Fact]
    public void A_finished_achievement_that_has_got_a_further_step_is_open_again_and_films_outlive_the_title()
    {
        Agree();
        Assert.True(EnterStreet());
        var next = MissionUtil.GetAllAchieveInfo().First(step => step.StartAchievementId != 0);
        UserData.Achieve.FromString($$"""[{ "id": {{next.StartAchievementId}}, "count": 7, "claimed": true }]""");
        Assert.True(UserData.SaveAll().WaitFor());

        Start();
        Assert.True(Street.RunUntil(() => Popups.IsUp("Ok"), 10));
        var films = AdsMediator.Instance;
        Assert.True(EnterStreet());
        Assert.Equal((7, false), UserData.Achieve.GetState(next.AchievementId));
        Assert.Same(films, AdsMediator.Instance);
    }

    [Fact]
    public void A_broken_table_is_named_and_the_start_can_be_tried_again()
    {
        Agree();
        var tables = folder.CreateSubdirectory("tables");
        var broken = Path.Combine(tables.FullName, "DefaultInfo.json");
        File.WriteAllText(broken, "{ not a table");
        Start();
        TableFiles.LayOver(tables.FullName);
        Assert.True(Street.RunUntil(() => Popups.IsUp("YesorNo"), 10));
        Assert.Contains("DefaultInfo.json", Screens.FindByName("question")?.Says);
        File.Delete(broken);
        Finger.Press("YesorNo/yesBtn");
        Assert.True(EnterStreet());
    }

    [Theory]
    [InlineData("stalls")]
    [InlineData("fails behind the title")]
    [InlineData("fails when the title has gone")]
    public void A_street_that_does_not_open_is_said_and_can_be_tried_again(string how)
    {
        Agree();
        Start();
        Assert.True(Street.RunUntil(() => Popups.IsUp("Ok"), 10));
        var main = Assets.Load<SceneTemplate>("Main")!;
        Assets.Provide("Main", new SceneTemplate(new ObjectTemplate("Main", () => Break(main.Root.Create(), how))));
        Finger.Press("Ok/okBtn");
        Assert.True(Street.RunUntil(() => Popups.IsUp("YesorNo"), how == "stalls" ? 20 : 6));
        Assets.Release(Assets.Load<SceneTemplate>("Main")!);
        UserData.Cat.GetCatInfo(0)!.owner = true;
        Finger.Press("YesorNo/yesBtn");
        if (how == "fails when the title has gone") Assert.True(EnterStreet());
        Assert.True(Street.RunUntil(() => GameController.Initialize, 30));
    }

    [Fact]
    public void A_title_that_does_not_open_is_said_and_can_be_tried_again()
    {
        Agree();
        Start();
        Assets.Provide("Title", new SceneTemplate(new ObjectTemplate("Title", () => throw new IOException("torn"))));
        Assert.True(Street.RunUntil(() => Popups.IsUp("YesorNo"), 10));
        Assets.Release(Assets.Load<SceneTemplate>("Title")!);
        Finger.Press("YesorNo/yesBtn");
        Assert.True(EnterStreet());
    }

    [Fact]
    public void The_way_can_be_gone_again_without_leaving_the_game()
    {
        Agree();
        Assert.True(EnterStreet());
        SceneUtil.SwitchScene(Scene.title).Forget();
        Assert.False(GameController.Initialize);
        Assert.True(EnterStreet());
        Assert.DoesNotContain(Scenes.Roots, scene => scene.Name == "Title");
        Assert.Equal(0, Log.Errors);
    }

    private static SceneObject Break(SceneObject scene, string how)
    {
        var street = scene.GetBelow<GameController>()!;
        if (how == "fails when the title has gone") street.spawnCat = null;
        if (how == "fails behind the title") UserData.Cat.GetCatInfo(0)!.owner = false;
        if (how != "stalls") return scene;
        EventSystemPersistent.ControlInputModelActive(false);
        street.Enabled = false;
        return scene;
    }

    private void Start()
    {
        TestGame.Start(dataFolder: folder.FullName);
        TestGame.OpenAssets();
        G.Initialize();
        SplashScene.Open();
    }

    private void Agree()
    {
        Start();
        Crypto.SetInt("Agreement", 1);
        Crypto.Save();
    }

    private static bool EnterStreet()
    {
        if (!Street.RunUntil(() => Popups.IsUp("Ok"), 10)) return false;
        Finger.Press("Ok/okBtn");
        return Street.RunUntil(() => GameController.Initialize, 30);
    }

    private static void Choose(string list, string option)
    {
        Finger.Press(list);
        Input.PointerMove(new Vector2(Input.Pointer.X, Input.Pointer.Y + 200));
        Input.Wheel(-4);
        Street.Run(1);
        Finger.Press($"{list} List/{option}");
        Street.Run(0.2);
    }

    /// <summary>Fails, then has no answer, then answers.</summary>
    private sealed class Unreliable : IRemoteConfiguration
    {
        public List<double> Asked { get; } = [];

        public Task<JsonObject?> Fetch()
        {
            Asked.Add(Clocks.Real);
            return Asked.Count == 1 ? throw new IOException("nobody there") : Task.FromResult(Asked.Count == 2 ? null : new JsonObject());
        }
    }
}
