using LadleLane.Tools.Building;

namespace LadleLane.Tests;

/// <summary>The tools as far as a player's build holds them; .ci/developer plays them in their own.</summary>
public sealed class DeveloperToolTests : ShopVisit
{
    [Fact]
    public void The_console_sets_gold_and_brings_guests()
    {
        var street = Street.Enter();
        UserData.Info.Gold = 150;
        var guests = street.AllSpawnCats.Count();
        Scenes.Persistent.Add(new Canvas("desk")).Add(new CommandConsole());
        foreach (var command in (string[])["set-gold 0", "add-customer 3"])
        {
            Input.Text(command);
            Input.Key("return");
        }
        Assert.Equal(0, UserData.Info.Gold);
        var known = UserData.Cat.GetCatWithType(CatCategory.Customer);
        Assert.True(Street.RunUntil(() => known.TakeLast(3).All(guest => street.AllSpawnCats.Any(cat => cat.catIdx == guest.idx)), 20));
        Assert.InRange(street.AllSpawnCats.Count(), guests + 3, known.Count + 1);
    }

    [Theory]
    [InlineData("set-silver 5", "Unknown command")]
    [InlineData("set-gold", "Usage")]
    [InlineData("set-gold NaN", "Bad number")]
    [InlineData("set-gem 1.5", "Bad number")]
    [InlineData("set-arealevel 256", "Bad number")]
    [InlineData("set-arealevel 99", "The last area")]
    [InlineData("add-gold 1.7e308", "That is more gold")]
    [InlineData("add-item nothing 1", "Unknown item")]
    public void What_the_console_does_not_understand_changes_nothing(string line, string answer)
    {
        UserData.Info.Gold = 1e308;
        var before = Everything();
        Assert.StartsWith(answer, DevConsoleController.Run(line));
        Assert.Equal(before, Everything());
    }

    [Fact]
    public void A_players_build_has_no_way_to_the_tools_and_they_do_nothing_when_called()
    {
        Street.Enter();
        Assert.Null(DevFunctionController.Instance);
        Assert.Empty(Scenes.All<DeveloperPopupButton>());
        Input.Key("f1");
        DevFunctionController.ShowConsole();
        Scenes.All<FloorChangeController>().Single().OnPointerDown();
        Scenes.All<FloorChangeController>().Single().OnPointerUp();
        Street.Run(1);
        Assert.Empty(Popups.Up);

        var (before, now) = (Everything(), TimeUtil.Now);
        DevBtn.OnClick(1);
        GachaButton.OnClaim(1);
        OptionDevView.OnClickSeasonEventDevBtn_Attendance();
        OptionDevView.AddTime(60);
        Assert.Equal((before, now), (Everything(), TimeUtil.Now));
    }

    [Fact]
    public void Listing_the_saves_leaves_them_where_they_are()
    {
        UserData.Info.Gem = 77;
        UserData.SaveAll().WaitFor();
        DevFunctionController.ShowSaveFile();
        Assert.Contains(Log.Recent(), line => line.EndsWith(" bytes"));
        Load();
        Assert.Equal(77, UserData.Info.Gem);
    }

    [Fact]
    public void The_validator_puts_what_it_accepts_at_the_caret()
    {
        var field = new TextInput { Validator = GlimmerTextInputValidator.Validate, Text = "ab" };
        Input.Focus = Scenes.Persistent.Add(new Canvas("form")).Add(field);
        Input.Key("left");
        Input.Text("가! Zé7|");
        Assert.Equal("a가Z7|b", field.Text);
    }

    [Fact]
    public void A_skeleton_loads_with_the_collider_of_its_footprint()
    {
        var file = Path.Combine(GameStart.DataFolder, "Skeleton.json");
        File.WriteAllText(file, new BuildingWindow(42, BlockEnum.blockBy2x3).CreateBuilding());
        var group = ObjectFile.Read(file).Create();
        var place = group.Find("LockObject")!.Get<BuildingLockObjectArea>()!;
        Assert.Equal((42, "Fill"), (group.Get<CookAreaGroup>()!.id, place.inBg!.Object.Name));
        Assert.Equal(new Vector3(2, 1, 3), place.LineAnimator!.Object.Get<BoxCollider>()!.Size);
    }

    private static string Everything() => string.Join('\n', UserData.AllUserBase.Select(named => named.Part.ToString()));
}
