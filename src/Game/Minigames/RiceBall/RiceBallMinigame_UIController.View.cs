namespace LadleLane.Game;

public sealed partial class RiceBallMinigame_UIController
{
    private readonly Widget main = Sheet("main"), play = Sheet("play"), board = Sheet("board");
    private readonly HeartsBar heartsBar = new() { Anchor = Anchor.TopLeft, Offset = new Vector2(50, 50) };
    private readonly CoinCounter ownedCoins = new("coins") { Anchor = Anchor.TopLeft, Offset = new Vector2(380, 50) };
    private readonly TextButton gachaButton = new("gachaBtn", "riceball_capsule", ButtonColour.Blue) { Size = new Vector2(620, 140) };
    private readonly BallBadge best = new("best", "riceball_best", 400);
    private readonly BallBadge highest = new("highest", "", 300) { Anchor = Anchor.TopLeft, Offset = new Vector2(146, 30) };
    private readonly BallBadge next = new("next", "riceball_next", 280) { Anchor = Anchor.TopRight, Offset = new Vector2(-20, 30) };
    private readonly PlayTimer timer = new() { Anchor = Anchor.Top, Offset = new Vector2(78, 42) };
    private readonly StartCountdown countdown = new();
    private readonly Banner full = new("full", "riceball_full"), timeOut = new("timeOut", "minigame_time_out");
    private readonly Banner yummy = new("yummy", "riceball_yummy") { Size = new Vector2(360, 130), Offset = new Vector2(330, -790) };
    private readonly ResultCard result = new(410) { Anchor = Anchor.Bottom, Offset = new Vector2(0, -16) };
    private readonly BallList info = new();

    public PlayButton StartButton { get; } = new("startBtn") { Size = new Vector2(620, 180) };

    /// <summary>What makes room while a capsule is drawn.</summary>
    public Widget Buttons { get; } = Sheet("buttons");

    public void Build(RiceBallPopup popup)
    {
        BuildMain(popup);
        BuildPlay(popup);
        BuildResult(popup);
        Add(info).Closed += () => popup.OnClickInfoView(false);
    }

    private static Widget Sheet(string name) => new(name) { Anchor = Anchor.Fill };

    private void BuildMain(RiceBallPopup popup)
    {
        Add(main).Add(heartsBar);
        main.Add(ownedCoins);
        var close = new CloseButton("closeBtn") { Anchor = Anchor.TopRight, Offset = new Vector2(-40, 38) };
        main.Add(close).Mark("touch_riceball_close").Clicked += popup.OnClickClose;
        main.Add(Buttons);
        Place(best, -60, -440);
        Place(new InfoButton("infoBtn"), 220, -448).Clicked += () => popup.OnClickInfoView(true);
        Place(gachaButton, 0, -270).Mark("touch_riceball_gacha").Clicked += popup.OnClickGacha;
        Place(StartButton, 0, -70).Mark("touch_riceball_start").Clicked += popup.OnClickMinigameStart;
    }

    private T Place<T>(T widget, float x, float y) where T : Widget
    {
        widget.Anchor = Anchor.Bottom;
        widget.Offset = new Vector2(x, y);
        return Buttons.Add(widget);
    }

    private void BuildPlay(RiceBallPopup popup)
    {
        Add(play).Add(new RiceBallMinigame_PointerHandler(popup.Controller));
        var back = new RoundButton("backBtn", "arrow_left", Tone.Cream) { Anchor = Anchor.TopLeft, Offset = new Vector2(24, 38) };
        play.Add(back).Clicked += popup.OnClickBackButton;
        play.Add(board).Touchable = false;
        board.AddAll(highest, next, timer, countdown, full, timeOut);
    }

    private void BuildResult(RiceBallPopup popup)
    {
        Add(yummy).Words.LetterSize = 64;
        yummy.LocalRotation = Turning.By(8);
        var buttons = Add(result).Body.Add(new Row("answers") { Anchor = Anchor.FillBottom, Size = new Vector2(-60, 150), Gap = 24 });
        buttons.Add(new TextButton("shareBtn", "hud_capture", ButtonColour.Sand) { Size = new Vector2(340, 126) })
            .Clicked += () => popup.OnClickShare().Forget();
        buttons.Add(new TextButton("exitBtn", "OK") { Size = new Vector2(400, 126) }).Clicked += popup.OnClickExit;
    }
}
