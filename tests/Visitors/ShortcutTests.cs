namespace LadleLane.Tests;

public sealed class ShortcutTests : IDisposable
{
    private readonly Lane lane = new();

    public void Dispose() => lane.Dispose();

    [Fact]
    public void Nobody_calls_a_strip_that_is_gone()
    {
        Lane.Open();
        Street.Run(2);
        Assert.Equal(1, CallsOfTheStrip());
        Screens.FindByName("ShortCutBtn")!.Destroy();
        Assert.Equal(0, CallsOfTheStrip());
    }

    [Fact]
    public void With_everybody_there_the_strip_still_ends_above_the_quick_upgrades_of_a_narrow_window()
    {
        Lane.Open();
        Assert.True(Street.RunUntil(() => DealerCat.IsActive, 700));
        AnimalFriendUtil.SpawnThiefMole();
        Street.Run(1);
        Lane.Press("goMapBtn");
        Street.Run(0.5);
        Assert.Equal(Enum.GetValues<ShortCutBtn.eBtnType>().Length, Screens.FindByName("rtLayoutGroup")!.Children.Count(button => button.IsActive));
        Assert.InRange(Area("rtBGMask").Bottom, Area("goMapBtn").Bottom + 300, Area("_tableAutoUpgradeHelperButton").Top);
    }

    [Fact]
    public void The_folded_strip_shows_for_a_moment_that_the_mole_has_come()
    {
        Lane.Open();
        Street.Run(12);
        AnimalFriendUtil.SpawnThiefMole();
        Street.Run(2);
        Assert.Equal("hud_thief_mole", Sign());
        Street.Run(10);
        Assert.Equal("hud_map", Sign());

        static string? Sign() => ((Picture)Screens.FindByName("goMapBtn")!.Find("Sign")!).Address;
    }

    private static SkiaSharp.SKRect Area(string name) => Screens.FindByName(name)!.RectInCanvas;

    private static int CallsOfTheStrip() => TimeUtil.OnOneSecondAction!.GetInvocationList().Count(call => call.Target is ShortCutBtn);
}
