namespace LadleLane.Tests;

/// <summary>The two ends between which players lie who pay no money.</summary>
public enum Habit
{
    /// <summary>Watches every film that is offered, and plays the small games.</summary>
    Keen,

    /// <summary>Takes what is given, but watches no film, and plays a small game only when the guide asks for it.</summary>
    Modest,
}

/// <summary>
/// Plays the whole game from its first lesson on, and does all that it does with the finger. It asks the rules only what a player
/// would read off the screen.
/// </summary>
internal sealed partial class Newcomer(Sitting game, Habit habit)
{
    private const double Glance = 3, UntilAnotherTry = 420, OnceASitting = 3600;

    private readonly Hand hand = new(game);
    private readonly Dictionary<string, double> nextLook = [];

    public Diary Diary { get; } = new(game);

    /// <summary>Off: takes no tip before the lesson on them.</summary>
    public bool FindsTips { get; init; } = true;

    private static double Gold => UserData.Info.Gold;

    private bool IsKeen => habit == Habit.Keen;

    /// <summary>Starts the game, reads what the street earned meanwhile, and takes it.</summary>
    public void Enter()
    {
        game.Start();
        game.Do("enter");
        Diary.Listen();
        nextLook.Clear();
        game.Run(Glance);
        if (IsKeen && Popups.IsUp(OfflinePopup.popupName) && hand.PressWhenThere("goAdRewardBtn")) hand.SitThroughFilm();
    }

    public void Play(double minutes, Func<bool>? until = null)
    {
        for (var end = Diary.Minute + minutes; Diary.Minute < end && until?.Invoke() != true; game.Run(Glance))
        {
            hand.BackToTheStreet();
            Diary.Glance(AutoUpgradeUtil.GetLowestCooking().gold <= Gold || Offer.ForGold().Any(offer => offer.Cost <= Gold));
            FollowTheGuide();
            TakePresents();
            MeetVisitors();
            if (IsKeen) WatchFilms();
            Grow();
            RunTheRestaurant();
            if (IsKeen) PlaySmallGames();
        }
    }

    /// <summary>Saves as the closing window does, and lets the rest of the day go by.</summary>
    public void Leave(TimeSpan away)
    {
        hand.BackToTheStreet();
        Assert.True(GameHost.SaveNow());
        game.MoveClock(away);
    }

    /// <summary>Something that the player looks after every so many seconds, does if it is due, and comes back from.</summary>
    private void Chore(string name, double every, Func<bool> isDue, Func<bool> deed)
    {
        if (game.Played < nextLook.GetValueOrDefault(name) || !isDue()) return;
        var isDone = deed();
        Diary.Count(name, isDone);
        hand.BackToTheStreet();
        if (every >= OnceASitting) Diary.WasBusy();
        nextLook[name] = game.Played + (isDone ? every : Math.Min(every, UntilAnotherTry));
    }

    /// <summary>A chore behind a button of the main screen.</summary>
    private void Chore(HudPlace place, double every, Func<bool> isDue, Func<bool> deed) =>
        Chore(place.ToString(), every, () => isDue() && Hand.Offers(place), () => hand.Open(place) && deed());

    private void ChoreAtDot(HudPlace place, double every, Func<bool> deed) => Chore(place, every, () => Hand.ShowsDot(place), deed);

    /// <summary>Takes a reward the larger way or the plain way, as is this player's habit.</summary>
    private bool Claim(string withFilm, string plain) =>
        IsKeen ? hand.PressInTurn(withFilm) && hand.SitThroughFilm() : hand.PressInTurn(plain);
}
