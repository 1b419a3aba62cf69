namespace LadleLane.Tests;

public sealed class HudTests
{
    public HudTests()
    {
        Street.Load();
        Scenes.Current.Add(new SceneObject("Main Canvas")).AddBehaviour<MainCanvasController>();
    }

    [Fact]
    public void Counters_roll_to_the_latest_amount()
    {
        UserData.Info.Gem = 1234;
        TestGame.Run(1, 0.05);
        Assert.Equal("1,234", Said("Dia"));
        UserData.Info.Gem = 9999;
        TestGame.Run(0.1, 0.05);
        UserData.Info.Gem = 1500;
        TestGame.Run(0.5, 0.05);
        Assert.Equal("1,500", Said("Dia"));
    }

    [Fact]
    public void Every_view_shows_its_own_part_of_the_screen()
    {
        foreach (var view in Enum.GetValues<MainCanvasController.eUIFilterType>()) MainCanvasController.ControlActive(view);
        MainCanvasController.ControlActive(MainCanvasController.eUIFilterType.None);
        Assert.Null(Screens.FindPressable("HUD/Gold"));
        MainCanvasController.ControlActive(MainCanvasController.eUIFilterType.All);
        Assert.NotNull(Screens.FindPressable("HUD/Gold"));
    }

    [Fact]
    public void Goods_fly_to_their_counter_and_leave_nothing_behind()
    {
        var burst = Pool.Spawn(GoodsParticleEffect.Template).Get<GoodsParticleEffect>()!;
        burst.Play(EffectPerSecEnum.MEDIUM, Screens.FindByName("Dia")!, EffectCameraType.OVERLAY_TO_CANVAS, Screens.FindByName("Gold")!);
        TestGame.Run(0.1, 0.05);
        Assert.Contains(burst.Object, Overlay.Canvas.Children);
        TestGame.Run(3, 0.05);
        Assert.DoesNotContain(burst.Object, Overlay.Canvas.Children);
    }

    [Fact]
    public void Rewards_that_float_over_the_street_are_used_again()
    {
        var first = Float();
        Assert.NotSame(first, Float());
        TestGame.Run(2.5, 0.1);
        Assert.Same(first, Float());

        static WorldSpaceRewardCell Float()
        {
            var cell = WorldSpaceRewardCellController.Get();
            cell.InitRewardInfo("gold", 1200);
            cell.SetPositionAndPlay(Vector3.Zero);
            return cell;
        }
    }

    private static string? Said(string counter) => ((Widget)Screens.FindByName(counter)!.Find("Amount")!).Says;
}
