namespace LadleLane.Game;

public static class ButtonAnimationUtil
{
    /// <summary>
    /// Lets something sink and spring back. Buttons do so by themselves under a finger; this is for all other ways to press them.
    /// </summary>
    public static void ButtonAnimation(SceneObject thing)
    {
        if (thing.IsDestroyed) return;
        Tween.Kill(thing);
        thing.TweenScale(new Vector3(0.9f), 0.05f).Ease(Ease.Linear).Unscaled()
            .Done(() => thing.TweenScale(Vector3.One, 0.3f).Ease(Ease.OutElastic).Unscaled());
    }
}
