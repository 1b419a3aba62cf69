namespace LadleLane.Game;

public sealed partial class BlessSlot
{
    private static readonly PanelLook running = new(Tone.Of("lemon"), 52) { Rim = 6, RimColour = Tone.Of("gold") };

    private readonly Label content = new("content")
    {
        LetterSize = 30,
        Align = TextAlign.Left,
        Colour = Tone.Of("soil"),
        LineHeight = 1.12f,
    };

    private readonly Gauge progress = new("progress") { Size = new Vector2(170, 24), Colour = Tone.Of("gold") };
    private readonly Label exp = new("exp") { LetterSize = 30, Wraps = false };
    private readonly TextButton actionButton = new("actionButton", "Watch_Ad", ButtonColour.Orange);
    private readonly AdsTicket adsTicket = new("adsTicket") { Size = new Vector2(72), Offset = new Vector2(44, 34) };
    private readonly Panel timeObject = new("timeObject", running);
    private readonly Label timeText = new("timeText") { Size = new Vector2(140, 70), LetterSize = 46, Wraps = false };
    private readonly Twinkle goBlessedFx = new("goBlessedFx", 76);

    public BlessSlot(int blessIdx, BlessInfoPopup blessInfoPopup) : base($"bless {blessIdx}")
    {
        this.blessIdx = blessIdx;
        this.blessInfoPopup = blessInfoPopup;
        _blessInfo = BlessUtil.GetBlessData(blessIdx)!;
        level.Name = "currentLevel";
        icon.Add(goBlessedFx);
        words.Add(content);
        facts.Gap = 14;
        facts.Add(progress);
        facts.Add(exp);
        AddButton(actionButton).Add(adsTicket);
        if (blessIdx == 1) actionButton.Mark("touch_bless_waiter");
        actionButton.LetterSize = 34;
        actionButton.Clicked += OnClick;
        var clock = AddButton(timeObject).Add(new Row("line") { Anchor = Anchor.Fill, Gap = 8 });
        clock.Add(new Picture("clock", "clock") { Size = new Vector2(58) });
        clock.Add(timeText);
    }
}
