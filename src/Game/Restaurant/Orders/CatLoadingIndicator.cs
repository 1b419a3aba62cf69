namespace LadleLane.Game;

/// <summary>The disc over a cat's head that fills while it orders, cooks or eats.</summary>
public sealed class CatLoadingIndicator : Behaviour
{
    /// <summary>A little more than a full turn, so that the disc is full when the wait ends.</summary>
    private const float FullTurn = -6.5f;

    public ProgressDisc? disc;

    public async Task WaitCookSecond(float sec, CancellationToken token)
    {
        Object.SetActive(true);
        Tween.Kill(Object);
        if (disc is not null)
        {
            disc.StartAngle = disc.EndAngle = 0;
            Tween.Value(Object, 0, FullTurn, sec, angle => disc.StartAngle = angle).Ease(Ease.Linear);
        }
        try
        {
            await Wait.Unscaled(Math.Max(0, sec), token);
            await Wait.Frames(1, token);
        }
        finally
        {
            Object.SetActive(false);
        }
    }
}
