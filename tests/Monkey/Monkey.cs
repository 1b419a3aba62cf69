namespace LadleLane.Tests;

/// <summary>A player without patience or plan. The same seed does the same things.</summary>
internal sealed partial class Monkey(Sitting game, int seed)
{
    private const int RoundsOfAttention = 15;

    private static readonly double[] pauses = [0, 0, 0.03, 0.03, 0.1, 0.1, 0.2, 0.3, 0.3, 0.6, 1, 3];

    private static readonly string[] stakes = ["heart", "heart_2", "bait", "lucky_coin"];

    private static readonly Dictionary<string, string> starts = new()
    {
        [RiceBallPopup.popupName] = "startBtn",
        [RamenMiniGamePopup.popupName] = "playBtn",
        [FishingInfoPopup.popupName] = "goGameStartBtn",
        [FountainInfoPopup.popupName] = "startBtn",
    };

    private readonly Random random = new(seed);

    public static string[] SmallGames => [.. starts.Keys];

    /// <summary>What it did, for whoever has to find out what broke.</summary>
    public List<string> Deeds { get; } = [];

    public void Play(int deeds)
    {
        for (; deeds > 0 && !game.WantsToQuit; deeds--)
        {
            DoSomething();
            game.Run(OneOf(pauses));
            Screens.Paint(270, 480);
        }
    }

    /// <summary>Opens a screen that chance would seldom lead to; a small game is begun, too.</summary>
    public void Visit(string screen)
    {
        Do($"show {screen}");
        if (starts.GetValueOrDefault(screen) is not { } start) return;
        foreach (var stake in stakes) game.Do($"give {stake} 1");
        Note($"press {start}");
        game.Do($"until {start} 5", $"press {start}", "wait 2.5");
        if (screen == FountainInfoPopup.popupName && random.Next(2) == 0) Do("win fountain");
        if (screen == RamenMiniGamePopup.popupName && random.Next(2) == 0) CookAWhile();
    }

    /// <summary>Now and then it stops listening to the teacher for a few deeds, or the game is killed.</summary>
    public void Fidget()
    {
        if (random.Next(RoundsOfAttention) > 0) return;
        Note($"in step {TutorialProcessor.CurrSequenceInfo?.Id}");
        OneOf<Action>(
        [
            Escape, CloseTheLid, StayUpLate, ChangeLanguage, WalkAway, TroubleTheOutside, Restart, PressAButton, DieUnderTheOffer,
            TrustAWrongClock,
        ])();
        Play(random.Next(12));
        MendTheOutside();
    }

    public void Restart()
    {
        Note("start again");
        game.StartAgain();
        isSetBack = false;
    }

    /// <summary>Finger, wheel and keys alone.</summary>
    public void Flail(int deeds)
    {
        for (; deeds > 0; deeds--) OneOf<Action>([PressAButton, TapABuilding, () => Press("anywhere", Anywhere()), Drag, Wheel, Escape])();
    }

    public void Note(string deed) =>
        Deeds.Add($"{Clocks.Unscaled,8:F2} {deed}   [{string.Join(", ", Popups.Up.Select(popup => popup.Name))}]");

    /// <summary>Chance never serves a bowl, so a cook works beside it.</summary>
    private void CookAWhile()
    {
        if (Screens.FindPressable("helpCard/Close") is not null) Do("press helpCard/Close");
        game.Run(1);
        RamenCook.Work(Popups.Get(RamenMiniGamePopup.popupName)!.Get<RamenMiniGamePopup>()!.Controller).Forget();
        Do($"wait {random.Next((int)RamemMiniGameUtil.GetPlayTime() + 10)}");
    }

    private void DoSomething()
    {
        Action deed = random.Next(215) switch
        {
            < 70 => PressAButton,
            < 135 => Popups.Up.Any() ? PressAButton : TapABuilding,
            < 148 => () => Press("anywhere", Anywhere()),
            < 162 => Drag,
            < 168 => Wheel,
            < 182 => Escape,
            < 191 => GetRich,
            < 194 => CloseTheLid,
            < 196 => StayUpLate,
            < 198 => ChangeLanguage,
            < 200 => WalkAway,
            < 204 => TroubleTheOutside,
            < 206 => DieUnderTheOffer,
            < 207 => TrustAWrongClock,
            < 211 => RunAnErrand,
            < 213 => ComeBack,
            _ => Minimise,
        };
        deed();
    }

    private void PressAButton()
    {
        var buttons = Screens.Canvases.SelectMany(canvas => canvas.Below()).OfType<Button>().Where(IsWorthPressing).ToArray();
        if (buttons.Length == 0) TapABuilding();
        else if (OneOf(buttons) is var button) Press(button.Path, Middle(button));
    }

    private bool IsWorthPressing(Button button) =>
        button.IsActive && button.IsUsable
        && Screens.TopAt(Middle(button)) is { } top && (top == button || button.Below().Contains(top))
        && (!LeadsOut(button) || random.Next(4) == 0);

    /// <summary>These are tried less often, or it would never get anywhere.</summary>
    private static bool LeadsOut(Button button) =>
        button.Name is "Close" or "Overlay" or "closeBtn" || button.Name == "yesBtn" && button.Path.Contains(GameExitPopup.popupName);

    /// <summary>One that is out of sight is dragged nearer.</summary>
    private void TapABuilding()
    {
        var things = Scenes.All<BoxCollider>().Where(thing => thing.IsRunning && thing.Object.GetAbove<MapButton>() is not null).ToArray();
        if (things.Length == 0 || OrthoCamera.Main is not { } camera) return;
        var inSight = things.Where(thing => camera.Sees(thing.Object.Position)).ToArray();
        var thing = OneOf(inSight.Length > 0 && random.Next(5) > 0 ? inSight : things);
        var spot = camera.WorldToScreen(thing.Object.ToWorld(thing.Center));
        if (Screens.Window.Contains(spot.X, spot.Y)) Press(thing.Object.Path, spot);
        else Drag(Vector2.Clamp(spot, new Vector2(200, 400), new Vector2(880, 1500)), new Vector2(540, 960));
    }

    /// <summary>Once, twice, in a hail, or held while other things happen.</summary>
    private void Press(string what, Vector2 spot)
    {
        var times = OneOf([1, 1, 1, 1, 2, 2, 5]);
        var held = OneOf([0, 0, 0.03, 0.03, 0.1, 0.1, 0.1, 2]);
        Note($"press {what} x{times} for {held}");
        for (; times > 0; times--)
        {
            Input.PointerMove(spot);
            Input.PointerDown(spot);
            game.Run(held);
            if (random.Next(20) == 0) OneOf<Action>([Escape, Escape, Wheel, CloseTheLid])();
            Input.PointerUp(spot);
            if (times > 1) game.Run(OneOf([0, 0.03, 0.1]));
        }
    }

    private void Drag() => Drag(Anywhere(), Anywhere());

    private void Drag(Vector2 from, Vector2 to)
    {
        Note($"drag {from} {to}");
        var frames = random.Next(1, 10);
        Input.PointerMove(from);
        Input.PointerDown(from);
        for (var frame = 1f; frame <= frames; frame++)
        {
            Input.PointerMove(Vector2.Lerp(from, to, frame / frames));
            game.Frame();
        }
        Input.PointerUp(to);
    }

    private void Wheel()
    {
        Note("wheel");
        Input.Wheel(random.Next(-8, 6));
    }

    private void Escape()
    {
        Note("escape");
        Input.Key("escape");
    }

    private static Vector2 Middle(Widget widget) => new(widget.RectInCanvas.MidX, widget.RectInCanvas.MidY);

    private Vector2 Anywhere() => new(random.Next(1080), random.Next(1920));

    public T OneOf<T>(T[] choices) => choices[random.Next(choices.Length)];
}
