namespace LadleLane.Engine;

/// <summary>Keyframes, interpolated smoothly and without overshoot.</summary>
public sealed class Track
{
    private readonly float[] times;
    private readonly Vector3[] values;
    private readonly Vector3[] slopes;

    /// <param name="period">The length of a clip that goes round, so that its end flows into its beginning; else 0.</param>
    public Track((float Time, Vector3 Value)[] keys, float period = 0)
    {
        times = [.. keys.Select(key => key.Time)];
        values = [.. keys.Select(key => key.Value)];
        slopes = new Vector3[keys.Length];
        var round = period > 0 && keys.Length > 2 && times[0] == 0 && times[^1] >= period;
        for (var i = 1; i < keys.Length - 1; i++) slopes[i] = Slope(i - 1, i, i, i + 1);
        if (round) slopes[0] = slopes[^1] = Slope(keys.Length - 2, keys.Length - 1, 0, 1);
    }

    public Vector3 At(float time)
    {
        if (time <= times[0]) return values[0];
        if (time >= times[^1]) return values[^1];
        var next = 1;
        while (times[next] < time) next++;
        return Between(next - 1, next, time);
    }

    /// <summary>The value of the last key that has been reached.</summary>
    public Vector3 Last(float time)
    {
        var last = times.Length - 1;
        while (last > 0 && times[last] > time) last--;
        return values[last];
    }

    private Vector3 Between(int from, int to, float time)
    {
        var span = times[to] - times[from];
        var t = (time - times[from]) / span;
        var (t2, t3) = (t * t, t * t * t);
        return (2 * t3 - 3 * t2 + 1) * values[from] + (t3 - 2 * t2 + t) * span * slopes[from]
            + (3 * t2 - 2 * t3) * values[to] + (t3 - t2) * span * slopes[to];
    }

    private Vector3 Slope(int before, int here, int again, int after)
    {
        var first = (values[here] - values[before]) / Math.Max(times[here] - times[before], 1e-5f);
        var second = (values[after] - values[again]) / Math.Max(times[after] - times[again], 1e-5f);
        return new Vector3(HarmonicMean(first.X, second.X), HarmonicMean(first.Y, second.Y), HarmonicMean(first.Z, second.Z));
    }

    /// <summary>Flat at a turning point, else the harmonic mean, which keeps the curve between its keys.</summary>
    private static float HarmonicMean(float first, float second) => first * second <= 0 ? 0 : 2 * first * second / (first + second);
}
