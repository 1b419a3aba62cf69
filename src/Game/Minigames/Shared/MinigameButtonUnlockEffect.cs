namespace LadleLane.Game;

/// <summary>Smoke and stars over a small game at the moment it opens.</summary>
public sealed class MinigameButtonUnlockEffect : Behaviour
{
    private CancellationTokenSource? showing;

    public float duration = 1;

    public void StartAnimation() => Show(Newest.Renew(ref showing)).Forget();

    private async Task Show(CancellationToken token)
    {
        Object.SetActive(false);
        Object.SetActive(true);
        await Wait.Unscaled(duration, token);
        Object.SetActive(false);
    }
}
