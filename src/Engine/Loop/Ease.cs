namespace LadleLane.Engine;

/// <summary>All the ways a movement can gather and lose speed: a share of the time in, a share of the way out.</summary>
public static class Ease
{
    public static readonly Func<float, float> Linear = t => t;
    public static readonly Func<float, float> InQuad = t => t * t;
    public static readonly Func<float, float> OutQuad = t => 1 - (1 - t) * (1 - t);
    public static readonly Func<float, float> InOutQuad = t => t < 0.5f ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t);
    public static readonly Func<float, float> InCubic = t => t * t * t;
    public static readonly Func<float, float> OutCubic = t => 1 - MathF.Pow(1 - t, 3);
    public static readonly Func<float, float> InOutCubic = t => t < 0.5f ? 4 * t * t * t : 1 - 4 * MathF.Pow(1 - t, 3);
    public static readonly Func<float, float> InExpo = t => t == 0 ? 0 : MathF.Pow(2, 10 * t - 10);
    public static readonly Func<float, float> InOutSine = t => 0.5f - 0.5f * MathF.Cos(MathF.PI * t);
    public static readonly Func<float, float> OutBack = t => 1 + 2.70158f * MathF.Pow(t - 1, 3) + 1.70158f * MathF.Pow(t - 1, 2);
    public static readonly Func<float, float> InBack = t => 2.70158f * t * t * t - 1.70158f * t * t;
    public static readonly Func<float, float> InOutBack = t => t < 0.5f ? InBack(2 * t) / 2 : 0.5f + OutBack(2 * t - 1) / 2;

    public static readonly Func<float, float> OutElastic = t =>
        t is 0 or 1 ? t : MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3) + 1;

    public static readonly Func<float, float> InElastic = t => 1 - OutElastic(1 - t);

    public static readonly Func<float, float> InOutElastic = t =>
        t < 0.5f ? (1 - OutElastic(1 - 2 * t)) / 2 : (1 + OutElastic(2 * t - 1)) / 2;

    public static readonly Func<float, float> OutBounce = t => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };

    /// <summary>There and back with a few swings: for punches, where the end is the beginning.</summary>
    public static readonly Func<float, float> Punch = t => MathF.Sin(t * 5 * MathF.PI) * MathF.Pow(1 - t, 2);
}
