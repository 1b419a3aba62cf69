namespace LadleLane.Tests;

/// <summary>What befalls the game without a finger: riches, sleeps, midnights and another language.</summary>
internal sealed partial class Monkey
{
    private static readonly string[] gifts =
    [
        "gem 300", "gem 3000", "cat_leaf 200", "recipe_point 500", "fish 300", "riceball_coin 1500", "candy 300",
        "ads_ticket 2", "gold_ticket_1 1", "hat002 5", "acc001 5", "auto_tip 1", "auto_manekineko 1", "auto_fishing 1", "auto_fountain 1",
    ];

    private void GetRich()
    {
        if (!GameController.Initialize) return;
        var gift = OneOf([$"gold 1e{random.Next(1, 16)}", $"catpoint {random.Next(1, 15)}", OneOf(gifts), OneOf(gifts)]);
        Do($"give {gift}");
    }

    private void CloseTheLid()
    {
        var minutes = OneOf([-90, 0.5, 2, 5.1, 20, 45, 600, 3000]);
        Note($"clock {minutes}m");
        isSetBack |= minutes < 0;
        game.MoveClock(TimeSpan.FromMinutes(minutes));
        game.Frame();
    }

    /// <summary>The day ends a few deeds from now, on whatever screen that will be.</summary>
    private void StayUpLate()
    {
        var seconds = OneOf([1, 4, 10, 20]);
        Note($"{seconds} s to midnight");
        game.MoveClock(Clocks.UtcNow.Date.AddDays(1).AddSeconds(-seconds) - Clocks.UtcNow);
        game.Frame();
    }

    private void ChangeLanguage() => Do($"language {OneOf([.. Languages.All])}");

    /// <summary>Through a film, into the idle camera, or until the game sleeps.</summary>
    private void WalkAway()
    {
        var seconds = OneOf([12, 12, 12, 35, 70, DefaultSleep() + random.NextDouble() - 0.5]);
        Note($"wait {seconds}");
        game.Run(seconds);
    }

    /// <summary>The buttons have gone by then. A click on the bare street brings them back, and must press none of them.</summary>
    private void ComeBack()
    {
        Note("a quiet minute");
        game.Run(70);
        var spot = Anywhere();
        if (!GameController.Initialize || Screens.TopAt(spot) is not null || !Checkup.IsGrass(spot)) return;
        var before = (UserData.Info.Gold, Popups.Up.Count());
        Note($"click at {spot}");
        Input.Press(spot);
        Assert.Equal(before, (UserData.Info.Gold, Popups.Up.Count()));
    }

    /// <summary>Nothing is drawn, no finger is heard, and the restaurant goes on.</summary>
    private void Minimise()
    {
        var seconds = OneOf([1, 10, 40, 200]);
        Note($"minimised for {seconds} s");
        (Device.IsMinimised, Device.IsInFront) = (true, false);
        Input.PointerLost();
        game.Run(seconds);
        (Device.IsMinimised, Device.IsInFront) = (false, true);
    }

    private static int DefaultSleep() => GameController.Initialize ? DefaultUtil.GetDefaultIntValue("sleep_mode_cool_time") * 60 : 5;
}
