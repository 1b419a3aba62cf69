namespace LadleLane.Game;

/// <summary>Three, two, one, go: a second each. It stands still with the play that it begins.</summary>
public sealed class StartCountdown : Widget
{
    private const float Each = 1, ShrinkTime = 0.8f;

    private readonly Label number = Letters.Edged("number", 260, "brick");
    private readonly Banner go = new("go", "minigame_start");

    public StartCountdown() : base("countdown")
    {
        Add(number);
        Add(go);
        ActiveOffStartTimer();
    }

    public async Task Run(Behaviour play, CancellationToken token)
    {
        SetActive(true);
        try
        {
            for (var left = 3; left > 0; left--) await Count(left, play, token);
            SoundController.PlaySfx(eSFX.SFX_RiceBallGame_Start, true);
            go.Show(true);
            await StagePopup.PlayFor(play, Each, token);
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

    private async Task Count(int left, Behaviour play, CancellationToken token)
    {
        number.Text = left.ToLookUpString();
        SoundController.PlaySfx(eSFX.SFX_RiceBallGame_Counting, true);
        for (var time = 0f; time < Each; time += StagePopup.PlayDelta(play))
        {
            number.LocalScale = new Vector3(2 - 2 * Ease.InCubic(Math.Min(1, time / ShrinkTime)));
            await Wait.Frames(1, token);
        }
    }
}
