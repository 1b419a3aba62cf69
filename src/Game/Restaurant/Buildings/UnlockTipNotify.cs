namespace LadleLane.Game;

/// <summary>A small button, and the hint that it lets slide out under itself.</summary>
public sealed class UnlockTipNotify : Widget, IUnfolds
{
    /// <summary>The hint's heights count upwards from this far below the button.</summary>
    private const float Floor = 254;

    /// <summary>So far it reaches out to the left, or it would lie under the buttons at the window's edge.</summary>
    private const float Overhang = 40;

    private static readonly PanelLook paper = new(Tone.Cream, 32) { Rim = 5, RimColour = Tone.Of("wood") };

    private readonly InfoButton smartTocuhArea_On = new("smartTocuhArea_On", 70);
    private readonly RoundButton smartTocuhArea_Close = new("smartTocuhArea_Close", "close", Tone.Of("red"), 70);
    private readonly Panel tipNotifyArea = new("tipNotifyArea", paper)
    {
        Anchor = Anchor.TopLeft,
        Size = new Vector2(480, 190),
        Alpha = 0,
        BlocksPresses = false,
    };
    private readonly Label tipNotifyArea_Text = new("tipNotifyArea_Text")
    {
        Anchor = Anchor.Fill,
        Size = new Vector2(-48, -28),
        LetterSize = 32,
    };
    private bool _show;

    public float showValue = 170;
    public float closeValue = 230;
    public float duration = 1;

    public UnlockTipNotify(string textId) : base("UnlockTipNotify")
    {
        Size = new Vector2(70);
        Add(tipNotifyArea).Offset = new Vector2(-Overhang, Floor - closeValue);
        tipNotifyArea.Add(tipNotifyArea_Text).Localise(textId);
        Add(smartTocuhArea_On).Clicked += OnToggleShow;
        Add(smartTocuhArea_Close).Clicked += OnToggleShow;
        smartTocuhArea_Close.SetActive(false);
    }

    public bool IsOpen => _show && IsActive;

    public void Close()
    {
        if (_show) OnToggleShow();
    }

    public void OnToggleShow()
    {
        _show = !_show;
        Tween.Kill(tipNotifyArea);
        tipNotifyArea.TweenOffset(new Vector2(-Overhang, Floor - (_show ? showValue : closeValue)), duration);
        tipNotifyArea.Fade(_show ? 1 : 0, duration);
        smartTocuhArea_On.SetActive(!_show);
        smartTocuhArea_Close.SetActive(_show);
    }
}
