namespace LadleLane.Tests;

/// <summary>Kills at a bad moment, and clocks that are wrong for a while.</summary>
internal sealed partial class Monkey
{
    /// <summary>The clock, since the last start. Such an hour counts as played, or time away could be had for nothing.</summary>
    private bool isSetBack;

    /// <summary>The offer comes by itself after a nap. What the street has earned by then is there again, and the offer with it.</summary>
    private void DieUnderTheOffer()
    {
        Note("nap");
        game.MoveClock(TimeSpan.FromMinutes(OneOf([5.1, 6, 30])));
        if (!game.RunUntil(() => Popups.Get(OfflinePopup.popupName) is { IsVisible: true }, 3)) return;
        game.Run(OneOf([0.1, 3, 11, 70]));
        var (isWhole, gold, unpaid, isSure) = (GameHost.SaveNow(), UserData.Info.Gold, TimeAway.Unpaid, !isSetBack);
        Restart();
        game.RunUntil(() => UserData._isLoaded || PressOn(), 30);
        if (!isWhole || !UserData._isLoaded) return;
        Assert.Equal(gold, UserData.Info.Gold);
        // By the clock of the test's server no time ever passes.
        if (isSure && game.Server is null) Assert.InRange(TimeAway.Unpaid, unpaid, unpaid + 60);
    }

    /// <summary>One start with it, and one after it was set right again.</summary>
    private void TrustAWrongClock()
    {
        var wrong = TimeSpan.FromHours(OneOf([-2, 9, 10 * 365 * 24]));
        Note($"the clock is {wrong} ahead");
        foreach (var jump in (TimeSpan[])[wrong, -wrong])
        {
            game.MoveClock(jump);
            Restart();
            MendTheOutside();
            new Checkup(game).GetBackToTheStreet(calmSeconds: 1);
            game.Run(OneOf([0.1, 12]));
        }
    }

    /// <summary>The title waits for somebody who reads its notice.</summary>
    private bool PressOn()
    {
        if (Screens.FindPressable("Ok/okBtn") is not null) game.Do("press Ok/okBtn");
        return false;
    }
}
