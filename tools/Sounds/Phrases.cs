using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>Short figures that effects are put together from.</summary>
public static class Phrases
{
    /// <summary>What is heard often has several recordings: NAME_1, NAME_2 and so on.</summary>
    public static Dictionary<string, Func<Track>> Takes(params (string Name, Func<Track>[] Takes)[] sounds) => sounds
        .SelectMany(sound => sound.Takes.Select((take, i) => KeyValuePair.Create($"{sound.Name}_{i + 1}", take)))
        .ToDictionary();

    public static Track With(this Track track, Track other, double at)
    {
        var longer = new Track(Math.Max(track.Left.Length, other.Left.Length + at * Track.Rate) / Track.Rate + 0.01);
        Copy(track, longer, 0);
        Copy(other, longer, (int)(at * Track.Rate));
        return longer;
    }

    private static void Copy(Track from, Track to, int start)
    {
        for (var i = 0; i < from.Left.Length && start + i < to.Left.Length; i++)
        {
            to.Left[start + i] += from.Left[i];
            to.Right[start + i] += from.Right[i];
        }
    }

    public static Track Notes(double apart, params string[] notes)
    {
        var track = new Track(notes.Length * apart + 0.9);
        for (var i = 0; i < notes.Length; i++)
            track.Add(i * apart, 0.9, Mallet(Pitch(notes[i])), 0.5).Add(i * apart, 0.9, Bell(Pitch(notes[i])), 0.18);
        return track.Reverb(0.3);
    }

    /// <summary>Heard after every meal, so they stay below the pitches that the ear finds sharpest.</summary>
    /// <param name="take">Another handful sounds a little different.</param>
    public static Track Coins(int count, int take = 0)
    {
        var track = new Track(count * 0.055 + 0.35);
        var random = new Random(count + 100 * take);
        for (var i = 0; i < count; i++)
        {
            var pitch = 1700 + random.Next(650);
            track.Add(i * (0.04 + random.NextDouble() * 0.02), 0.4, t =>
                (Math.Sin(Math.Tau * pitch * t) + 0.45 * Math.Sin(Math.Tau * pitch * 1.47 * t)) * Soft(t, 0.001) * Fade(t, 0.06),
                0.4, random.NextDouble() - 0.5);
        }
        return track.Reverb(0.2);
    }

    public static Track Hammer(int blows)
    {
        var track = new Track(blows * 0.14 + 0.4);
        for (var i = 0; i < blows; i++)
            track.Add(i * 0.14, 0.2, Wood(240 + 30 * (i % 2)), 0.9).Add(i * 0.14, 0.2, Drum(110), 0.5);
        return track.Reverb(0.25);
    }

    /// <summary>Something heavy comes down through the air and stands.</summary>
    /// <param name="time">When it touches the ground, as in the clip that is seen with it.</param>
    public static Track Falls(double time) => new Track(time + 0.6)
        .Add(0, time, Noise(500, 1600).Shaped(t => 0.25 * t / time))
        .Add(time, 0.4, Drum(75), 1)
        .Add(time, 0.2, Wood(210), 0.7)
        .Add(time + 0.24, 0.2, Drum(95), 0.35)
        .Reverb(0.25);

    public static Track Steps(int count)
    {
        var track = new Track(count * 0.12 + 0.3);
        for (var i = 0; i < count; i++) track.Add(i * 0.12, 0.1, Drum(160), 0.3, i % 2 - 0.5);
        return track;
    }

    /// <summary>A small cat that would like something.</summary>
    public static Track Meow()
    {
        var phase = 0.0;
        return new Track(0.7).Add(0, 0.42, t =>
        {
            var pitch = 620 + 420 * Math.Sin(Math.PI * Math.Min(1, t / 0.3)) - 380 * Math.Max(0, t - 0.2);
            phase += pitch / Track.Rate;
            var mouth = Math.Sin(Math.PI * Math.Min(1, t / 0.42));
            var voice =
                Math.Sin(Math.Tau * phase) + mouth * 0.5 * Math.Sin(Math.Tau * 2 * phase) + mouth * 0.25 * Math.Sin(Math.Tau * 3 * phase);
            return voice * Soft(t, 0.04) * Math.Clamp((0.42 - t) / 0.12, 0, 1) * 0.4;
        }).Reverb(0.2);
    }

    /// <summary>Noise never ends where it began, so its end is faded over its beginning.</summary>
    public static Track Endless(double length, Func<double, double> noise, double volume)
    {
        const double overlap = 0.2;
        return new Track(length, loops: true)
            .Add(0, length + overlap, noise.Shaped(t => Math.Sqrt(Math.Clamp(Math.Min(t, length + overlap - t) / overlap, 0, 1))), volume);
    }

    public static Track Sizzle(double low, double high, double pops, int take = 0)
    {
        var track = Endless(2.4, Noise(low, high, 5 + take).Shaped(t => 0.7 + 0.3 * Math.Sin(t * Math.Tau / 0.8)), 0.5);
        var random = new Random(8 + take);
        for (var i = 0; i < 26; i++)
            track.Add(random.NextDouble() * 2.4, 0.03, Noise(900, 3500, i).Shaped(t => Fade(t, 0.006)),
                pops * random.NextDouble(), random.NextDouble() * 2 - 1);
        return track;
    }

    public static Track Bubbles(int count, int deepest, int take = 0)
    {
        var track = Endless(2.4, Noise(150, 700, 3 + take), 0.35);
        var random = new Random(4 + take);
        for (var i = 0; i < count; i++)
        {
            var pitch = deepest + random.Next(420);
            track.Add(random.NextDouble() * 2.4, 0.08, t =>
                Math.Sin(Math.Tau * pitch * (1 + 5 * t) * t) * Soft(t, 0.01) * Fade(t, 0.022), 0.4, random.NextDouble() - 0.5);
        }
        return track;
    }

    public static Track Beat(double length, double apart, Func<int, Func<double, double>> wave, double volume)
    {
        var track = new Track(length, loops: true);
        for (var i = 0; i < (int)Math.Round(length / apart); i++)
            track.Add(i * apart, apart * 1.5, wave(i), volume * (i % 2 == 0 ? 1 : 0.8), 0.1 * (i % 3 - 1));
        return track;
    }
}
