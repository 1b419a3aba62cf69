namespace LadleLane.Tools.Sounds;

/// <summary>When each quaver comes. A section ends with a short breath, and the last bars of a piece take their time.</summary>
internal sealed class Pulse
{
    private readonly List<double> times = [0.15];

    /// <param name="sections">How many bars each has.</param>
    /// <param name="steps">Quavers in a bar.</param>
    public Pulse(double beatsPerMinute, int[] sections, int steps, bool loops)
    {
        for (var section = 0; section < sections.Length; section++)
            for (var step = 0; step < sections[section] * steps; step++)
            {
                var left = sections[section] - step / (double)steps;
                var slower = loops || section < sections.Length - 1
                    ? 0.06 * Math.Max(0, 1 - left)
                    : 0.5 * Math.Pow(Math.Max(0, 1 - left / 2.5), 1.4);
                times.Add(times[^1] + 30 / beatsPerMinute * (1 + slower + 0.012 * Math.Sin(times.Count / 23.0)));
            }
        times.Add(times[^1] + 2);
    }

    /// <summary>In quavers.</summary>
    public int Length => times.Count - 2;

    public double At(double step)
    {
        var whole = Math.Min((int)step, Length);
        return times[whole] + (times[whole + 1] - times[whole]) * (step - whole);
    }
}
