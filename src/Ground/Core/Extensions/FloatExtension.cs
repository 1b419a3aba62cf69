namespace LadleLane.Game;

public static class FloatExtension
{
    /// <summary>0 within the dead zone, itself outside.</summary>
    public static float CutRange(this float value, float deadzoneSize) => MathF.Abs(value) <= deadzoneSize ? 0 : value;

    /// <summary>Down to so many decimals. Reckoned in the number's own precision, or 0.29 would lose its last one.</summary>
    public static float CutDecimalPosition(this float value, int position) =>
        MathF.Floor(MathF.Pow(10, position) * value) / MathF.Pow(10, position);

    public static double CutDecimalPosition(this double value, int position) =>
        Math.Floor(Math.Pow(10, position) * value) / Math.Pow(10, position);

    public static float Remap(this float value, float currentMin, float currentMax, float newMin, float newMax) =>
        (value - currentMin) / (currentMax - currentMin) * (newMax - newMin) + newMin;

    /// <summary>How many rising thresholds the value has passed. A single one is passed by reaching it.</summary>
    public static int GetGradeFrom(this float value, params ReadOnlySpan<float> thresholds)
    {
        if (thresholds.Length == 1) return value >= thresholds[0] ? 1 : 0;
        if (value > thresholds[^1]) return thresholds.Length;
        var grade = 0;
        for (var i = 0; i < thresholds.Length - 1; i++)
            if (value > thresholds[i] && value <= thresholds[i + 1]) grade = i + 1;
        return grade;
    }

    public static int GetGradeFrom(this float value, bool sort, params float[] thresholds) =>
        value.GetGradeFrom(sort ? [.. thresholds.Order()] : thresholds);

    public static float CutWithMinMax(this float value, float min, float max) => Math.Clamp(value, min, max);

    public static float CutWithMinMax(this float value, Vector2 range) => Math.Clamp(value, range.X, range.Y);

    /// <summary>Up to so many decimals, when the very next digit is not 0.</summary>
    public static double CeilPosition(this double value, int position)
    {
        var whole = Math.Truncate(value);
        var scale = Math.Pow(10, Math.Max(0, position));
        return whole + Math.Ceiling(Math.Truncate((value - whole) * scale * 10) / 10) / scale;
    }

    public static double CeilPositionRef(this ref double value, int position) => value = value.CeilPosition(position);

    public static float InverseLerp(this double value, double left, double right) => (float)((value - left) / (right - left));

    public static float Lerp(this float share, float left, float right) => (1 - share) * left + share * right;

    public static double Lerp(this float share, double left, double right) => ((double)share).Lerp(left, right);

    public static double Lerp(this double share, double left, double right) => (1 - share) * left + share * right;
}
