namespace LadleLane.Game;

/// <summary>One ball of the lucky drum: out of the spout, onto its cushion, and open.</summary>
internal sealed class GachaBall(SceneObject cushion, SceneObject spout)
{
    /// <summary>How long it wobbles before it bursts.</summary>
    public const float OpeningTime = 0.55f;

    private const float FlightTime = 0.6f, FlightHeight = 1.1f;

    private readonly SceneObject ball = cushion.Find("Ball")!;

    private Animator Motion => ball.Get<Animator>()!;

    public void Paint(string material) => ball.Get<ModelView>()!.Material = Assets.Load<Material>(material);

    public void Hide()
    {
        Tween.Kill(ball);
        ball.SetActive(false);
    }

    public void Leave(float seconds, float delay)
    {
        Tween.Kill(ball);
        ball.TweenScale(Vector3.Zero, seconds).Ease(Ease.InBack).Unscaled().Delay(delay);
    }

    /// <param name="landing">Seconds from now.</param>
    public async Task Drop(float landing, CancellationToken token)
    {
        await Wait.Unscaled(landing - FlightTime, token);
        Fly(0);
        ball.SetActive(true);
        Motion.Play("Gacha_Ball_Fly", 0);
        await Tween.Run(ball, FlightTime, Fly).Ease(Ease.Linear).Unscaled().Finished(token);
        // The others land while the first prize still has its fanfare.
        SoundController.PlaySfx(eSFX.SFX_Gacha_Drop, true);
        Motion.Play("Gacha_Ball_Land", 0);
    }

    public async Task Open(CancellationToken token)
    {
        Motion.Play("Gacha_Ball_Open", 0.05f);
        await Wait.Unscaled(OpeningTime, token);
        SoundController.PlaySfx(eSFX.SFX_Gacha_ItemOpen, false);
        cushion.Find("Stars")!.Get<Particles>()!.Play();
    }

    private void Fly(float share)
    {
        var arc = Vector3.UnitY * (4 * share * (1 - share) * FlightHeight);
        ball.LocalPosition = (spout.LocalPosition - cushion.LocalPosition) * (1 - share) + arc;
        ball.LocalScale = new Vector3(Math.Min(1, 0.4f + share * 2));
    }
}
