namespace LadleLane.Game;

/// <summary>What lies over the game during a tutorial: the veil with its hole, the hand and the guide.</summary>
public sealed partial class TutorialOverlay : Canvas
{
    /// <summary>Over every screen and question, under the toasts.</summary>
    private const int Rank = (int)PopupLayer.Toast - 10;

    private readonly Widget container = new("container") { Anchor = Anchor.Fill };
    private readonly TutorialUnmask unmask = new();
    private readonly TutorialBlackScreen blackScreen = new();
    private readonly TutorialPointer pointer = new();
    private readonly TutorialDialog dialog = new();

    public TutorialOverlay() : base("Tutorial", Rank)
    {
        Add(container);
        container.AddAll(unmask, blackScreen, touchScreenBtn, dialog, pointer);
        Add(new Detour(this));
        Add(goTouchBlockPanel);
        unmask.Missed += OnMissed;
        touchScreenBtn.Clicked += OnTouched;
        AddBehaviour(new Watch(this));
    }

    public Button touchScreenBtn { get; } = new("touchScreenBtn") { Anchor = Anchor.Fill, Sinks = false };

    /// <summary>Swallows every press between two steps.</summary>
    public Widget goTouchBlockPanel { get; } = new("goTouchBlockPanel") { Anchor = Anchor.Fill, BlocksPresses = true };

    public TutorialDialog? Dialog => dialog is { ActiveSelf: true, IsLeaving: false } ? dialog : null;

    public TutorialPointerPos? PointerSide { get; set; }

    /// <summary>The player's own presses count, anywhere.</summary>
    public bool IsAside => !unmask.ActiveSelf;

    /// <summary>Shows nothing and lets nothing through.</summary>
    public void Clear()
    {
        dialog.Leave();
        Highlight(null, false);
        unmask.SetActive(true);
        unmask.IsVeiled = false;
        touchScreenBtn.SetActive(false);
        goTouchBlockPanel.SetActive(true);
    }

    public void Highlight(TutorialTarget? target, bool pressable)
    {
        unmask.Init(target, pressable);
        Follow();
    }

    public void Say(TutorialSequence step, bool veiled = true)
    {
        unmask.IsVeiled = veiled;
        if (string.IsNullOrEmpty(step.DialogueTextId) || !Enum.GetNames<TutorialDialogPos>().Contains(step.DialogueLocation)) return;
        dialog.Place = Enum.Parse<TutorialDialogPos>(step.DialogueLocation!);
        dialog.WaitsForTouch = step.ActionType == "touch_screen";
        dialog.SetActive(true);
        dialog.Init(step.DialogueNumber is { } number
            ? TextUtil.Format(step.DialogueTextId, DefaultUtil.GetDefaultIntValue(number))
            : TextUtil.GetLocalizingText(step.DialogueTextId));
        Follow();
    }

    /// <summary>What looks ready takes a press at once.</summary>
    /// <param name="step">What the guide says meanwhile.</param>
    public void StepAside(TutorialSequence? step)
    {
        unmask.SetActive(false);
        goTouchBlockPanel.SetActive(false);
        if (step is not null) Say(step, veiled: false);
    }

    private void OnMissed()
    {
        TutorialRunner.OnTouchScreen();
        if (unmask.IsVeiled) blackScreen.OnClick();
    }

    private void OnTouched()
    {
        if (Dialog is { IsCompleted: false }) TutorialRunner.OnTouchScreen();
        else TutorialRunner.OnSequenceCompete();
    }
}
