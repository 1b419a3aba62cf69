namespace LadleLane.Game;

/// <summary>The mark on a button behind which something waits: it swells and wobbles without end.</summary>
public sealed class RedDotCommon : Behaviour
{
    private const float Rest = 0.95f, Swollen = 1.05f, SwellTime = 0.5f, TiltTime = 0.15f;

    private CancellationTokenSource? wobbling;

    public SceneObject? redDotImage;

    /// <summary>Begins anew with the first swell.</summary>
    public void Refresh()
    {
        Wobble(redDotImage ?? Object, Newest.Renew(ref wobbling)).Forget();
    }

    protected override void OnEnabled()
    {
        Object.LocalScale = new Vector3(Rest);
        Refresh();
    }

    protected override void OnDisabled() => wobbling?.Cancel();

    private static async Task Wobble(SceneObject dot, CancellationToken token)
    {
        while (true)
        {
            await dot.TweenScale(new Vector3(Swollen), SwellTime).Finished(token);
            foreach (var angle in (int[])[15, -15, 0])
                await dot.TweenLocalRotation(Angles.ToRotation(new Vector3(0, 0, angle)), TiltTime).Ease(Ease.Linear).Finished(token);
            await dot.TweenScale(new Vector3(Rest), SwellTime).Finished(token);
        }
    }
}
