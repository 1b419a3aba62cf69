namespace LadleLane.Game;

public sealed partial class GuideMissionBtn : Widget
{
    private const float PulseSeconds = 1, PulsePause = 2, PulseHeight = 0.05f;

    private static readonly PanelLook working = new(Tone.Of("paper"), 40) { Rim = 6, RimColour = Tone.Of("biscuit"), Shadow = 10 };
    private static readonly PanelLook finished = new(Tone.Of("lemon"), 40) { Rim = 6, RimColour = Tone.Of("orange"), Shadow = 10 };

    private readonly Button childCanvasGroup = new("guideBtn") { Anchor = Anchor.Fill };
    private readonly Panel ground = new("ground", working) { Anchor = Anchor.Fill, BlocksPresses = false };
    private readonly GoodsTile reward = new("reward", 108) { Anchor = Anchor.Right, Offset = new Vector2(-16, 0) };
    private readonly Label QuestTitleText = new("QuestTitleText")
    {
        Anchor = Anchor.TopLeft,
        Size = new Vector2(364, 76),
        Offset = new Vector2(24, 10),
        LetterSize = 31,
        LineHeight = 1.1f,
    };
    private readonly CountBar QuestObject = new("QuestFill", "QuestProgressText")
    {
        Anchor = Anchor.BottomLeft,
        Size = new Vector2(364, 36),
        Offset = new Vector2(24, -16),
    };
    private readonly Panel RewardObject = new("RewardObject", new PanelLook(Tone.Of("fern"), 20))
    {
        Anchor = Anchor.BottomLeft,
        Size = new Vector2(364, 40),
        Offset = new Vector2(24, -14),
        BlocksPresses = false,
    };
    private Tween? pulse;

    public GuideMissionBtn() : base("GuideMissionBtn")
    {
        Size = new Vector2(520, 140);
        Add(childCanvasGroup).Clicked += OnTap;
        childCanvasGroup.Add(ground);
        ground.AddAll(QuestTitleText, QuestObject, RewardObject, reward);
        RewardObject.Add(new Label("RewardText") { LetterSize = 30, Colour = Tone.White, Edge = Tone.Of("seaweed") })
            .Localise("guide_claim");
        AddBehaviour(new Watch(this));
    }

    private void ShowProgress(int count, int goal)
    {
        var share = CountBar.Share(count, goal);
        QuestObject.Write(count, goal);
        Tween.Kill(QuestObject);
        if (share > QuestObject.Amount) QuestObject.Roll(share);
        else QuestObject.Amount = share;
    }

    private void ShowFinished(bool isFinished)
    {
        ground.Look = isFinished ? finished : working;
        QuestObject.SetActive(!isFinished);
        RewardObject.SetActive(isFinished);
        if (isFinished)
        {
            pulse ??= Tween.Run(ground, PulsePause + PulseSeconds, Pulse).Ease(Ease.Linear).Loop();
            return;
        }
        pulse?.Kill();
        pulse = null;
        Pulse(0);
    }

    private void Pulse(float share)
    {
        var beat = Math.Max(0, share * (PulsePause + PulseSeconds) - PulsePause) / PulseSeconds;
        ground.LocalScale = new Vector3(1 + PulseHeight * MathF.Sin(beat * MathF.PI));
    }
}
