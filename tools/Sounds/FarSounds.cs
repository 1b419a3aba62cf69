using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>What comes over from the rest of the street: soft and dull, as through a hedge, and never quite the same.</summary>
public static class FarSounds
{
    public static readonly Dictionary<string, Func<Track>> Effects = Phrases.Takes(
        ("Far_Voices", Takes(5, Chatter)),
        ("Far_Kitchen", [() => Chopping(1), () => Stirring(2), () => Dishes(3), () => Chopping(4)]),
        ("Far_Water", Takes(2, Ripples)));

    private static Func<Track>[] Takes(int count, Func<int, Track> make) =>
        [.. Enumerable.Range(1, count).Select(take => (Func<Track>)(() => make(take)))];

    /// <summary>Two guests who agree with each other: a few syllables, an answer, and now and then a laugh that climbs.</summary>
    private static Track Chatter(int take)
    {
        var random = new Random(take);
        var track = new Track(2.6);
        double at = 0.05, guest = 270 + random.Next(60), side = -0.4;
        while (at < 1.7)
        {
            var length = 0.09 + 0.13 * random.NextDouble();
            var (start, end) = (guest * (0.9 + 0.4 * random.NextDouble()), guest * (0.8 + 0.5 * random.NextDouble()));
            var voice = CatSounds.Voice();
            track.Add(at, length, t =>
                voice(start + (end - start) * t / length, 0.5) * Math.Sin(Math.PI * t / length), 0.6 + 0.4 * random.NextDouble(), side);
            at += length + 0.02 + 0.05 * random.NextDouble();
            if (random.Next(5) > 0) continue;
            at += 0.12;
            (guest, side) = (600 - guest, -side);
        }
        return Afar(track);
    }

    private static Track Chopping(int take)
    {
        var random = new Random(take);
        var track = new Track(2.2);
        var count = 6 + random.Next(4);
        for (var i = 0; i < count; i++)
            track.Add(0.05 + i * 0.155 + 0.012 * random.NextDouble(), 0.1, Wood(340 + random.Next(50)), 0.6 + 0.4 * random.NextDouble());
        return Afar(track);
    }

    /// <summary>A ladle goes round in a pot and is knocked off at its rim.</summary>
    private static Track Stirring(int take)
    {
        var track = new Track(2.6);
        for (var i = 0; i < 3; i++)
            track.Add(0.05 + 0.42 * i, 0.4, Noise(250, 1100, take + i).Shaped(t => Math.Sin(Math.PI * t / 0.4)), 0.5);
        return Afar(track.Add(1.4, 0.3, Pot(510 + 20 * take), 0.5).Add(1.58, 0.35, Pot(505 + 20 * take), 0.7));
    }

    private static Track Dishes(int take)
    {
        var random = new Random(take);
        var track = new Track(2.2);
        foreach (var at in (double[])[0.05, 0.33, 0.47, 1.1])
            track.Add(at, 0.4, Pot(620 + random.Next(260)), 0.4 + 0.4 * random.NextDouble(), random.NextDouble() - 0.5);
        return Afar(track);
    }

    private static Func<double, double> Pot(double pitch) => t =>
        Soft(t, 0.002) * (Sine(pitch, t) * Fade(t, 0.09) + 0.4 * Sine(pitch * 1.58, t) * Fade(t, 0.05));

    /// <summary>Long enough to reach into the next one, as water never stops.</summary>
    private static Track Ripples(int take)
    {
        const double length = 5;
        var random = new Random(take);
        var track = new Track(length + 0.4).Add(0, length, Noise(180, 700, take).Shaped(t => Math.Sin(Math.PI * t / length)), 0.5);
        for (var i = 0; i < 22; i++)
        {
            var (at, pitch) = (0.3 + 4 * random.NextDouble(), 300 + random.Next(380));
            track.Add(at, 0.1, t => Math.Sin(Math.Tau * pitch * (1 + 4 * t) * t) * Soft(t, 0.012) * Fade(t, 0.025),
                0.35 * Math.Sin(Math.PI * at / length), random.NextDouble() - 0.5);
        }
        return Afar(track);
    }

    private static Track Afar(Track track) => track.Dull(900).Reverb(0.9);
}
