using System.Runtime.CompilerServices;

namespace LadleLane.Tests;

/// <summary>A calm player's hand on the whole game: it presses only what can be seen, and drags the street to what can't.</summary>
internal sealed class Hand(Sitting game)
{
    private const double BetweenPresses = 0.35, Moment = 0.4;
    private const int Drags = 14, WheelTurns = 20;

    private static readonly Vector2 middle = new(540, 960), longestDrag = new(300, 420);

    /// <summary>The ways out of the screens that the back key doesn't simply close.</summary>
    private static readonly string[] exits = ["okBtn", "noBtn", "Offline Popup/goNormalRewardBtn", "goOption2", "goOption1", "Gacha Popup/tap"];

    /// <summary>The main screen's widgets by name, since it is looked at all the time.</summary>
    private static readonly ConditionalWeakTable<Canvas, ILookup<string, SceneObject>> slots = [];

    /// <summary>False when it can't be pressed now.</summary>
    public bool Press(string path)
    {
        if (Screens.FindPressable(path, out var spot, out _) is null) return false;
        return Tap(spot);
    }

    public bool PressWhenThere(string path, double seconds = 2) =>
        game.RunUntil(() => Screens.FindPressable(path) is not null || TutorialProcessor.IsPlaying, seconds) && Press(path);

    /// <summary>One after the other, each as soon as it is there; a list is scrolled to it. False from the first that never comes.</summary>
    public bool PressInTurn(params string[] paths) =>
        paths.All(path => PressWhenThere(path, Moment) || ScrollTo(path) || Browse(path) || PressWhenThere(path));

    /// <summary>All the buttons of that name that the screen offers, also those that come by pressing. False when there was none.</summary>
    public bool PressEach(string path, int atMost = 30)
    {
        var presses = 0;
        while (presses < atMost && (PressWhenThere(path, Moment) || ScrollTo(path))) presses++;
        return presses > 0;
    }

    /// <summary>For a button that only its place in a list tells from the others.</summary>
    public bool Press(Button? button)
    {
        for (var turns = 0; button is { IsActive: true, IsUsable: true } && turns < WheelTurns && !TutorialProcessor.IsPlaying; turns++)
        {
            var spot = Middle(button);
            if (Screens.Window.Contains(spot.X, spot.Y) && new TutorialTarget(button).IsHit(spot, Screens.TopAt(spot))) return Tap(spot);
            if (Above(button).OfType<ScrollArea>().FirstOrDefault() is not { } list) break;
            Wheel(list, Math.Clamp((list.Sideways ? Middle(list).X - spot.X : Middle(list).Y - spot.Y) / 200, -3, 3));
        }
        return false;
    }

    /// <summary>The button of that name in a list's row, counted from 0.</summary>
    public static Button? Row(string path, int row) => Buttons(path).ElementAtOrDefault(row);

    /// <summary>Says yes if it is asked.</summary>
    public bool Agree() => !game.RunUntil(() => Popups.IsUp("YesorNo"), Moment) || PressWhenThere("YesorNo/yesBtn");

    public bool SitThroughFilm()
    {
        game.RunUntil(() => !AdsMediator.Instance.IsPlaying, 30);
        game.Run(Moment);
        return !AdsMediator.Instance.IsPlaying;
    }

    /// <summary>Closes what has come up over that screen.</summary>
    public bool BackTo(string popup)
    {
        for (var tries = 0; tries < 20 && Popups.IsUp(popup) && Popups.Up.Last().Name != popup; tries++, game.Run(BetweenPresses)) CloseAScreen();
        return Popups.IsUp(popup);
    }

    /// <summary>The buttons of that path on the uppermost screen, in sight or not.</summary>
    private static List<Button> Buttons(string path)
    {
        var steps = path.Split('/');
        return [.. Popups.Up.TakeLast(1).SelectMany(popup => popup.Below()).OfType<Button>().Where(button =>
            button.IsActive && button.Name == steps[^1]
            && steps[..^1].All(step => Above(button).Any(above => above.Name == step)))];
    }

    /// <summary>Opens the drawer first if the button lies in it, and waits for what the button opens.</summary>
    public bool Open(HudPlace place)
    {
        if (Slot(place) is not { } slot) return false;
        if (Above(slot).OfType<HudDrawer>().Any() && !Press("HUD/moreBtn")) return false;
        if (!Press($"HUD/{place}/{slot.Children[0].Name}")) return false;
        game.Run(BetweenPresses);
        return true;
    }

    /// <summary>Whether the main screen has that button by now.</summary>
    public static bool Offers(HudPlace place) => Slot(place) is { } slot
        && slot.Children[0].Get<TutorialLockMainContents>() is var gate && (gate is null || IsOpen(gate.contentsId));

    public static bool ShowsDot(HudPlace place) => Slot(place)?.Below().OfType<RedDot>().Any(dot => dot.IsActive) == true;

    /// <summary>False when no drag brings it under the finger.</summary>
    public bool TapOnStreet(SceneObject thing)
    {
        var target = new TutorialTarget(thing);
        for (var drags = 0; drags < Drags && thing.IsActive && !TutorialProcessor.IsPlaying; drags++)
        {
            var spot = new Vector2(target.Area.MidX, target.Area.MidY);
            if (Screens.Window.Contains(spot.X, spot.Y) && target.IsHit(spot, Screens.TopAt(spot))) return Tap(spot);
            var half = Vector2.Clamp((middle - spot) / 2, -longestDrag, longestDrag);
            game.Do(FormattableString.Invariant($"drag {middle.X - half.X} {middle.Y - half.Y} {middle.X + half.X} {middle.Y + half.Y} 0.3"));
            game.Run(BetweenPresses);
        }
        return false;
    }

    /// <summary>Plays the lessons that have begun and closes all screens.</summary>
    public void BackToTheStreet()
    {
        for (var tries = 0; TutorialProcessor.IsPlaying || !TutorialProcessor.IsScreenFree; tries++)
        {
            Assert.True(tries < 600, $"No way out of step {TutorialProcessor.CurrSequenceInfo?.Id} or {Popups.Up.LastOrDefault()?.Name}");
            if (TutorialProcessor.IsPlaying) FollowLesson();
            else CloseAScreen();
            game.Run(BetweenPresses);
        }
    }

    public void CloseAScreen()
    {
        if (!exits.Any(Press) && Popups.Up.Any(popup => popup.IsVisible) && !AdsMediator.Instance.IsPlaying) Input.Key("escape");
    }

    /// <summary>One press, if the lesson offers one.</summary>
    public void FollowLesson()
    {
        if (ScriptedPlayer.LessonSpot() is { } spot) Tap(spot);
    }

    public bool Tap(Vector2 spot)
    {
        Input.PointerMove(spot);
        Input.PointerDown(spot);
        game.Frame();
        Input.PointerUp(spot);
        game.Run(BetweenPresses);
        return true;
    }

    private bool ScrollTo(string path) => Press(Buttons(path).Find(button => button.IsUsable));

    /// <summary>A long list makes its rows only as they come into sight: down it goes, and then up.</summary>
    private bool Browse(string path)
    {
        if (Popups.Up.LastOrDefault()?.Below().OfType<ScrollList>().FirstOrDefault(list => list.IsActive) is not { } list) return false;
        foreach (var way in (int[])[-3, 3])
            for (var turns = 0; turns < WheelTurns && Buttons(path).Count == 0 && (way < 0 ? list.Place < list.End - 1 : list.Place > 1); turns++)
                Wheel(list, way);
        return ScrollTo(path);
    }

    private void Wheel(ScrollArea list, float clicks)
    {
        Input.PointerMove(Middle(list));
        Input.Wheel(clicks);
        game.Run(BetweenPresses);
    }

    private static bool IsOpen(string contents) => contents == "" || TutorialUtil.IsUnlockedContents(contents);

    private static Vector2 Middle(Widget widget) => new(widget.RectInCanvas.MidX, widget.RectInCanvas.MidY);

    private static IEnumerable<SceneObject> Above(SceneObject thing) => thing.Parent is { } parent ? Above(parent).Prepend(parent) : [];

    private static SceneObject? Slot(HudPlace place) => slots
        .GetValue(Screens.Canvases.First(canvas => canvas.Name == "HUD"), hud => hud.Below().ToLookup(widget => widget.Name))[place.ToString()]
        .FirstOrDefault(slot => slot.Children is [{ IsActive: true }, ..]);
}
