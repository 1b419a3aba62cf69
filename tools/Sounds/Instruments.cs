namespace LadleLane.Tools.Sounds;

/// <summary>The band: each instrument gives the wave of one note.</summary>
public static class Instruments
{
    /// <summary>The pitch of a note such as "C4" or "F#5".</summary>
    public static double Pitch(string note)
    {
        var octave = note[^1] - '0';
        var step = "C D EF G A B".IndexOf(note[0]) + (note.Contains('#') ? 1 : 0) - (note.Contains('b') ? 1 : 0);
        return 440 * Math.Pow(2, (step - 9) / 12.0 + octave - 4);
    }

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

    /// <summary>A string set swinging by a finger: noise that goes round and is smoothed each time.</summary>
    public static Func<double, double> String(double pitch, double brightness = 0.5, double ring = 0.996)
    {
        var random = new Random((int)(pitch * 100));
        // Smoothing with the next sample makes the way round half a sample shorter.
        var line = new double[(int)Math.Round(Track.Rate / pitch + 0.5)];
        var last = 0.0;
        for (var i = 0; i < line.Length; i++) line[i] = last = last * (1 - brightness) + (random.NextDouble() * 2 - 1) * brightness;
        var offset = line.Average();
        for (var i = 0; i < line.Length; i++) line[i] -= offset;
        var place = 0;
        return t =>
        {
            var heard = line[place];
            var next = (place + 1) % line.Length;
            line[place] = ring * 0.5 * (heard + line[next]);
            place = next;
            return heard * 1.6 * Soft(t, 0.002);
        };
    }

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
