namespace LadleLane.Game;

/// <summary>Dishes that follow each other quickly are worth more. It sits on a pill of the game page.</summary>
public sealed class ComboMeter : RamenMinigameLockable
{
    public const int MaxComboCount = 10;

    private const int Lv1ComboCountMax = 3, Lv2ComboCountMax = 6;

    private static readonly string[] colours = ["gold", "orange", "red"];

    private readonly Picture ComboMarkImage = new("mark") { Anchor = Anchor.Left, Size = new Vector2(96), Offset = new Vector2(-12, -6) };
    private readonly Gauge ComboTimerFill = new("window") { Size = new Vector2(112, 14), Offset = new Vector2(30, 24) };
    private readonly Label ComboText = Letters.Edged("count", 48);
    private float ComboTimer, ComboTimerMax;

    public int ComboCount { get; private set; }

    public override void Connect(RamenMiniGameController play)
    {
        base.Connect(play);
        Object.Add(ComboMarkImage);
        Object.Add(ComboTimerFill).Ground = Tone.Of("iron");
        Object.Add(ComboText).Offset = new Vector2(30, -12);
    }

    public override void Init()
    {
        ComboTimerMax = RamemMiniGameUtil.Hundredths("ramen_combo_time");
        ComboTimer = ComboTimerFill.Amount = 0;
        ResetCombo();
    }

    public float GetComboRate() => RamemMiniGameUtil.GetComboRate(ComboCount);

    public void ActivateCombo()
    {
        if (LockFlag) return;
        AddCombo();
        ComboTimer = ComboTimerMax;
    }

    public void AddCombo()
    {
        var isTheLast = ComboCount == MaxComboCount - 1;
        Count(Math.Min(ComboCount + 1, MaxComboCount));
        SoundController.PlaySfx(ComboCount < Lv2ComboCountMax ? eSFX.ramen_combo1 : eSFX.ramen_combo2, true);
        if (isTheLast) SoundController.PlaySfx(eSFX.ramen_combo3, true);
        Object.Squash();
    }

    public void ResetCombo() => Count(0);

    protected override void Update()
    {
        if (ComboTimer <= 0) return;
        ComboTimer -= Play.DeltaTime;
        ComboTimerFill.Amount = ComboTimer / ComboTimerMax;
        if (ComboTimer <= 0) ResetCombo();
    }

    private void Count(int count)
    {
        var look = count <= Lv1ComboCountMax ? 0 : count <= Lv2ComboCountMax ? 1 : 2;
        ComboCount = count;
        ComboText.Text = count.ToLookUpString();
        ComboMarkImage.Address = $"combo_{look + 1}";
        ComboTimerFill.Colour = Tone.Of(colours[look]);
    }
}
