namespace LadleLane.Tools.Sounds;

/// <summary>The band: each instrument gives the wave of one note.</summary>
public static class Instruments
{
    /// <summary>The pitch of a note such as "C4" or "F#5".</summary>
    public static double Pitch(string note) => 440 * Math.Pow(2, (Key(note) - 69) / 12.0);

    /// <summary>Its number on a keyboard, where C4 is 60.</summary>
    public static int Key(string note) => Step(note) + 12 * (note[^1] - '0' + 1);

    /// <summary>How far above C its name lies. A chord's begins with one too.</summary>
    public static int Step(string name) =>
        "C D EF G A B".IndexOf(name[0]) + (name.Length > 1 ? name[1] switch { '#' => 1, 'b' => -1, _ => 0 } : 0);

    /// <summary>A wooden bar struck with felt.</summary>
    public static Func<double, double> Mallet(double pitch) => t =>
        Soft(t, 0.003) * (Sine(pitch, t) * Fade(t, 0.45)
            + 0.28 * Sine(pitch * 3.93, t) * Fade(t, 0.09)
            + 0.10 * Sine(pitch * 9.2, t) * Fade(t, 0.025));

    /// <summary>A small music box.</summary>
    public static Func<double, double> Bell(double pitch) => t =>
        Soft(t, 0.001) * (0.7 * Sine(pitch, t) * Fade(t, 0.7)
            + 0.25 * Sine(pitch * 2.0, t) * Fade(t, 0.4)
            + 0.18 * Sine(pitch * 5.4, t) * Fade(t, 0.12));

    /// <summary>Somebody whistling at their work.</summary>
    public static Func<double, double> Whistle(double pitch, double length) => t =>
    {
        // The vibrato sways the time: a swaying pitch times the time would swing wider the longer a note is held.
        var swayed = t + 0.008 / 34 * Math.Sin(t * 34) * Math.Min(1, t * 4);
        var shape = Soft(t, 0.05) * Math.Clamp((length - t) / 0.08, 0, 1);
        return shape * (0.6 * Sine(pitch, swayed) + 0.06 * Sine(pitch * 2, swayed));
    };

    public static Func<double, double> Bass(double pitch) => t =>
        Soft(t, 0.006) * (Sine(pitch, t) * Fade(t, 0.38) + 0.35 * Sine(pitch * 2, t) * Fade(t, 0.16));

    public static Func<double, double> Drum(double pitch) => t =>
        Soft(t, 0.002) * Math.Sin(Math.Tau * (pitch * t + pitch * 0.06 * (1 - Math.Exp(-t * 30)))) * Fade(t, 0.09);

    public static Func<double, double> Wood(double pitch) => t =>
        (Sine(pitch, t) + 0.5 * Sine(pitch * 1.51, t)) * Fade(t, 0.028) * Soft(t, 0.0006);

    /// <summary>Breath, brushes, steam and sizzle: noise between two pitches, smoothed twice so that it doesn't hiss.</summary>
    public static Func<double, double> Noise(double low, double high, int seed = 1)
    {
        var random = new Random(seed);
        double once = 0, twice = 0, slow = 0;
        var takeLow = 1 - Math.Exp(-Math.Tau * low / Track.Rate);
        var takeHigh = 1 - Math.Exp(-Math.Tau * high / Track.Rate);
        return _ =>
        {
            var raw = random.NextDouble() * 2 - 1;
            once += (raw - once) * takeHigh;
            twice += (once - twice) * takeHigh;
            slow += (twice - slow) * takeLow;
            return (twice - slow) * 1.4;
        };
    }

    public static Func<double, double> Shaped(this Func<double, double> wave, Func<double, double> shape) => t => wave(t) * shape(t);

    public static double Fade(double t, double time) => Math.Exp(-t / time);

    public static double Soft(double t, double time) => Math.Min(1, t / time);

    public static double Sine(double pitch, double t) => Math.Sin(Math.Tau * pitch * t);
}
