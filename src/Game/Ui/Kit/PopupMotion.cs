namespace LadleLane.Game;

/// <summary>How cards come and go. Presses count from the first moment on.</summary>
public static class PopupMotion
{
    public static Tween Arrive(Widget card)
    {
        Tween.Kill(card);
        card.IsFrozen = true;
        return Move(card, 0.8f, 0, 1, 1, 0.25f, Ease.OutBack).Done(() => card.IsFrozen = false);
    }

    public static Tween Leave(Widget card)
    {
        Tween.Kill(card);
        card.IsFrozen = true;
        return Move(card, card.LocalScale.X, card.Alpha, 0.85f, 0, 0.15f, Ease.InQuad).Done(() => card.IsFrozen = false);
    }

    private static Tween Move(Widget card, float scale, float alpha, float toScale, float toAlpha, float seconds, Func<float, float> ease)
    {
        (card.LocalScale, card.Alpha) = (new Vector3(scale), alpha);
        return Tween.Run(card, seconds, t =>
        {
            card.LocalScale = new Vector3(scale + (toScale - scale) * t);
            card.Alpha = alpha + (toAlpha - alpha) * Math.Min(1, t * 1.5f);
        }).Ease(ease).Unscaled();
    }
}
