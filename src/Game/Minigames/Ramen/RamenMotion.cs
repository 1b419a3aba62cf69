namespace LadleLane.Game;

/// <summary>How things at the counter answer to a paw.</summary>
public static class RamenMotion
{
    private const float TossTime = 0.24f, TossHeight = 0.9f, ShakeTime = 0.35f, ShakeAngle = 11;

    /// <summary>For things whose own scale is 1.</summary>
    public static void Squash(this SceneObject thing)
    {
        Tween.Kill(thing);
        thing.LocalScale = new Vector3(1.16f, 0.78f, 1.16f);
        thing.TweenScale(Vector3.One, 0.45f).Ease(Ease.OutElastic).Unscaled();
    }

    /// <summary>For things that stand straight.</summary>
    public static void ShakeHead(this Behaviour thing)
    {
        Tween.Kill(thing);
        Tween.Run(thing, ShakeTime, t => thing.Object.LocalRotation = Turning.By(ShakeAngle * (1 - t) * MathF.Sin(2 * MathF.Tau * t)))
            .Ease(Ease.Linear).Unscaled();
    }

    /// <summary>Shows it flying in an arc to the origin of its parent, where it lands with a squash.</summary>
    public static void TossFrom(this SceneObject thing, Vector3 from)
    {
        Tween.Kill(thing);
        thing.SetActive(true);
        thing.LocalScale = Vector3.One;
        thing.Position = from;
        var start = thing.LocalPosition;
        Tween.Run(thing, TossTime, t => thing.LocalPosition = start * (1 - t) + Vector3.UnitY * (TossHeight * 4 * t * (1 - t)))
            .Ease(Ease.Linear).Unscaled().Done(thing.Squash);
    }
}
