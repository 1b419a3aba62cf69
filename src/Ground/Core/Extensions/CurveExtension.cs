namespace LadleLane.Game;

/// <summary>Turns the curve of an easing round.</summary>
public static class CurveExtension
{
    public static Func<float, float> FlipValue(this Func<float, float> curve) => time => 1 - curve(time);

    public static Func<float, float> FlipTime(this Func<float, float> curve) => time => curve(1 - time);
}
