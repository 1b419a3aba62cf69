namespace LadleLane.Game;

/// <summary>How soft it is. It gives way where it lands, and of two that become one the lower swallows the other.</summary>
public sealed partial class RiceBallMinigame_Onigiri
{
    private const float GenDuration = 0.3f, WobbleTime = 0.6f, Wobbles = 2.5f;
    private const float LandsOnIt = 0.1f, Lands = 0.2f, Bursts = 0.24f;

    /// <summary>A mouthful: it swells, and then holds its breath.</summary>
    private const float Gulp = 0.15f, GulpTurn = 4.3f, Swallowed = 0.3f;

    /// <summary>How far the one that is swallowed lies behind the other, or their faces would run into each other.</summary>
    private const float Behind = 0.17f;

    /// <summary>Is pressed flat and wobbles, always upright, however the ball has rolled.</summary>
    public SceneObject soft = null!;

    /// <summary>Grows, while the body keeps its size.</summary>
    public SceneObject look = null!;

    private float squash;

    public void GenDirecting()
    {
        Tween.Kill(look);
        look.LocalScale = new Vector3(0.01f);
        look.TweenScale(Vector3.One, GenDuration).Ease(Ease.OutElastic).Unscaled();
    }

    public void ResetSize()
    {
        Tween.Kill(look);
        Tween.Kill(soft);
        look.LocalScale = Vector3.One;
        look.LocalPosition = Vector3.Zero;
        squash = 0;
    }

    private void Swallow() => Melt(Behind, share => 1 + Gulp * MathF.Sin(GulpTurn * share));

    private void BeSwallowed() => Melt(-Behind, share => float.Lerp(1, Swallowed, share));

    private void Melt(float depth, Func<float, float> sizeAt)
    {
        Tween.Kill(look);
        look.LocalPosition = new Vector3(0, 0, depth);
        Tween.Run(look, MergeDuration, share => look.LocalScale = new Vector3(sizeAt(share))).Ease(Ease.Linear).Unscaled();
    }

    private void Wobble(float depth)
    {
        Tween.Kill(soft);
        Tween.Run(soft, WobbleTime, share => squash = depth * MathF.Sin(share * Wobbles * MathF.Tau) * MathF.Pow(1 - share, 2))
            .Ease(Ease.Linear).Unscaled();
    }

    /// <summary>Its foot stays where it is.</summary>
    private void ShowSquash()
    {
        var upright = Quaternion.Inverse(Object.LocalRotation);
        soft.LocalRotation = upright;
        soft.LocalScale = new Vector3(1 + squash, 1 - squash, 1);
        soft.LocalPosition = Vector3.Transform(new Vector3(0, -squash * ModelRadius, 0), upright);
    }
}
