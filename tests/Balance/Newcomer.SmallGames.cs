namespace LadleLane.Tests;

internal sealed partial class Newcomer
{
    /// <summary>Plays of each small game in one sitting.</summary>
    private const int Plays = 3;

    private const int FountainArea = 3;

    private void PlaySmallGames()
    {
        Chore("fountain", OnceASitting, () => UserData.Info.AreaLevel >= FountainArea && FountainUtil.HasCoin, () =>
            hand.TapOnStreet(Scenes.All<MainFountain>().First().Object) && Repeat(10, TossACoin) > 0);
        SmallGame("ramen", "Ramen_Minigame_Open", () => RamemMiniGamePopupButton.Instance!, () =>
            Repeat(Plays, () => Tally("riceball_coin", "ramen", () => UserData.Info.riceballGameGachaCoin, CookRamen)) > 0);
        SmallGame("rice balls", "RiceBall_Minigame_Open", () => RiceBallPopupButton.Instance!, PlayRiceBalls);
        SmallGame("fishing", "Fishing_Open", () => Scenes.All<MainFishingPond>().First().Object, GoFishing);
    }

    private void SmallGame(string name, string contents, Func<SceneObject> stand, Func<bool> play) =>
        Chore(name, OnceASitting, () => TutorialUtil.IsUnlockedContents(contents) && IsGoldSpent(), () =>
            hand.TapOnStreet(stand()) && play());

    /// <summary>The games take minutes, and gold that lies in the purse meanwhile earns nothing.</summary>
    private bool IsGoldSpent() =>
        !CanSpare(LevelCost(BestDish)) && !IsWorthADishLevel() && !Offer.ForGold().Any(offer => offer.Cost <= Gold);

    private bool TossACoin()
    {
        if (!FountainUtil.HasCoin || !hand.PressWhenThere($"{FountainInfoPopup.popupName}/startBtn", 4)) return false;
        var aim = Popups.Get(FountainInfoPopup.popupName)!.Get<FountainInfoPopup>()!.Across;
        game.RunUntil(() => FountainCoin.IsHit(aim.Value), 5);
        return hand.Press("throwBtn") && game.RunUntil(() => Screens.FindPressable("throwBtn") is null, 8);
    }

    /// <summary>The cook's finger is quicker than a person's, so these are the most coins that the shop pays.</summary>
    private bool CookRamen()
    {
        if (UserData.Info.ramenMiniGameGameCoin < 1 || !hand.PressWhenThere("playBtn", 4)) return false;
        var play = Popups.Get(RamenMiniGamePopup.popupName)!.Get<RamenMiniGamePopup>()!.Controller;
        if (!CloseHelpUntil(() => play.PlayingFlag)) return false;
        RamenCook.Work(play).Forget();
        return CloseHelpUntil(() => Screens.FindPressable("confirmBtn") is not null) && hand.Press("confirmBtn");
    }

    /// <summary>The shop's help opens by itself whenever there is a new rule to learn.</summary>
    private bool CloseHelpUntil(Func<bool> done)
    {
        for (var looks = 0; looks < 100 && !game.RunUntil(done, 1); looks++) hand.Press($"{RamenMiniGamePopup.popupName}/Close");
        return done();
    }

    private bool PlayRiceBalls()
    {
        var plays = Repeat(Plays, () => Tally("riceball_coin", "rice balls", () => UserData.Info.riceballGameGachaCoin, DropRiceBalls));
        Repeat(10, () => UserData.Info.riceballGameGachaCoin >= RiceBallMinigameUtil.GachaPrice
            && Tally("riceball_coin", "capsules", () => UserData.Info.riceballGameGachaCoin, OpenACapsule));
        return plays > 0;
    }

    private bool DropRiceBalls()
    {
        if (UserData.Info.riceballGameGameCoin < 1 || !hand.PressWhenThere("startBtn", 4)) return false;
        for (var drops = 0; drops < 200 && Screens.FindPressable("exitBtn") is null; drops++)
            hand.Tap(new Vector2(250 + drops * 370 % 580, 900));
        return hand.Press("exitBtn");
    }

    private bool OpenACapsule() => hand.PressWhenThere("gachaBtn", 4)
        && Repeat(60, () => Screens.FindPressable("gachaBtn") is null && hand.Tap(new Vector2(540, 900))) > 0;

    private bool GoFishing()
    {
        var plays = Repeat(Plays, () => Tally("fish", "fishing", () => UserData.Info.FishingPoint, Fish));
        if (hand.PressWhenThere("researchBtn", 4)) Tally("fish", "research", () => UserData.Info.FishingPoint, StudyFishing);
        return plays > 0;
    }

    /// <summary>Sweeps the hook from side to side.</summary>
    private bool Fish()
    {
        if (!hand.PressWhenThere("goGameStartBtn", 4)) return false;
        for (var sweeps = 0; sweeps < 50 && !Popups.IsUp(FishResultPopup.popupName); sweeps++)
            game.Do(sweeps % 2 == 0 ? "drag 200 1000 880 1000 0.8" : "drag 880 1000 200 1000 0.8");
        return hand.PressWhenThere("clickButton", 4);
    }

    private bool StudyFishing()
    {
        hand.PressWhenThere("completeBtn", 1);
        var open = FishingUtil.Nodes.Select(node => node.Index).Where(FishingUtil.CanUpGrade).ToList();
        return open.Count > 0 && hand.PressInTurn($"node {open.MinBy(FishingUtil.CalcUpGradeTime)}", "status/upgradeBtn");
    }

    /// <summary>The small games keep their own purses, so the books learn of them from here.</summary>
    private bool Tally(string currency, string source, Func<double> purse, Func<bool> deed)
    {
        var before = purse();
        var isDone = deed();
        Diary.Book(currency, source, purse() - before);
        return isDone;
    }
}
