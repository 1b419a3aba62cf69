namespace LadleLane.Game;

/// <summary>Three, two, one, go: a second each.</summary>
public sealed class StartCountdown : Widget
{
    private const float ShrinkTime = 0.8f;

    private readonly Label number = Letters.Edged("number", 260, "brick");
    private readonly Banner go = new("go", "minigame_start");

    public StartCountdown() : base("countdown")
    {
        Add(number);
        Add(go);
        ActiveOffStartTimer();
    }

    public async Task Run(CancellationToken token)
    {
        SetActive(true);
        try
        {
            for (var left = 3; left > 0; left--) await Count(left, token);
            SoundController.PlaySfx(eSFX.SFX_RiceBallGame_Start, true);
            go.Show(true);
            await Wait.Unscaled(1, token);
        }
        finally
        {
            ActiveOffStartTimer();
        }
    }

    public void ActiveOffStartTimer()
    {
        go.Show(false);
        SetActive(false);
    }

    private ValueTask Count(int left, CancellationToken token)
    {
        Tween.Kill(number);
        number.Text = left.ToLookUpString();
        number.LocalScale = new Vector3(2);
        number.TweenScale(Vector3.Zero, ShrinkTime).Ease(Ease.InCubic).Unscaled();
        SoundController.PlaySfx(eSFX.SFX_RiceBallGame_Counting, true);
        return Wait.Unscaled(1, token);
    }
}
