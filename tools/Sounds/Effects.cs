using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>What is heard when something happens: wood, strings and kitchen, never a siren.</summary>
public static class Effects
{
    public static readonly Dictionary<string, Func<Track>> All = new()
    {
        ["click"] = () => new Track(0.12).Add(0, 0.12, Wood(620), 0.8).Add(0.012, 0.1, Wood(930), 0.4),
        ["SFX_Touch"] = () => new Track(0.14).Add(0, 0.14, Wood(520), 0.8).Add(0.02, 0.1, Wood(780), 0.5),
        ["SFX_TipGold"] = () => Coins(3),
        ["Take_Group_Of_Coins"] = () => Coins(7),
        ["SFX_RewardFX_Gold"] = () => Coins(5),
        ["SFX_RewardFX_NotGold"] = () => Notes(0.07, "E5", "A5", "C6"),
        ["SFX_GoldBuff"] = () => Notes(0.08, "C5", "E5", "G5", "C6", "E6"),
        ["SFX_LevelUp"] = () => Notes(0.085, "C5", "E5", "G5", "C6"),
        ["SFX_Upgrade_Education_Recipe"] = () => Notes(0.09, "F5", "A5", "C6"),
        ["SFX_Upgrade_Booster"] = () => Notes(0.07, "G4", "C5", "E5", "G5", "C6"),
        ["SFX_Reward_Mission"] = () => Notes(0.1, "G5", "E5", "G5", "C6"),
        ["SFX_Mission_Receive"] = () => Notes(0.1, "C5", "G5"),
        ["SFX_Mission_OnRewardable"] = () => Notes(0.12, "E5", "G5"),
        ["SFX_Shop_Purchase"] = () => Notes(0.06, "C6", "G5").With(Coins(2), 0.12),
        ["SFX_Summon_Employee"] = () => Notes(0.09, "G4", "C5", "E5", "D5", "G5").With(Steps(4), 0.1),
        ["SFX_Summon_Customer"] = () => Notes(0.09, "C5", "D5", "G5").With(Meow(), 0.35),
        ["SFX_StageChange"] = () => Notes(0.11, "C4", "G4", "C5", "E5", "G5", "C6"),
        ["SFX_Build_Cooking"] = () => Hammer(5).With(Notes(0.08, "C5", "G5", "C6"), 0.75),
        ["SFX_Build_Table"] = () => Hammer(3).With(Notes(0.08, "E5", "G5"), 0.5),
        ["SFX_Capture"] = () => new Track(0.3).Add(0, 0.05, Wood(1800), 0.6).Add(0.09, 0.06, Wood(1200), 0.7),
        ["SFX_Meow"] = Meow,
        ["SFX_Cooking01"] = () => new Track(2.4).With(Sizzle(3200, 9000, 0.5), 0),
        ["Cooking_Fry"] = () => Sizzle(2600, 9000, 0.8),
        ["Cooking_Grill"] = () => Sizzle(1400, 6000, 1.2),
        ["Cooking_Boil"] = () => Bubbles(34, 260),
        ["Cooking_Simmer"] = () => Bubbles(14, 170),
        ["Cooking_Chop"] = () => Beat(2.4, 0.15, i => Wood(i % 4 == 3 ? 330 : 410), 0.7),
        ["Cooking_Whisk"] = () => Beat(2.4, 0.12, i => Noise(1800, 6000, i).Shaped(t => Soft(t, 0.03) * Fade(t, 0.035)), 0.8),
    };

    private static Track With(this Track track, Track other, double at)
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

    private static Track Notes(double apart, params string[] notes)
    {
        var track = new Track(notes.Length * apart + 0.9);
        for (var i = 0; i < notes.Length; i++)
            track.Add(i * apart, 0.9, Mallet(Pitch(notes[i])), 0.5).Add(i * apart, 0.9, Bell(Pitch(notes[i])), 0.18);
        return track.Room(0.3);
    }

    private static Track Coins(int count)
    {
        var track = new Track(count * 0.055 + 0.5);
        var random = new Random(count);
        for (var i = 0; i < count; i++)
        {
            var pitch = 2300 + random.Next(900);
            track.Add(i * (0.04 + random.NextDouble() * 0.02), 0.4, t =>
                (Math.Sin(Math.Tau * pitch * t) + 0.6 * Math.Sin(Math.Tau * pitch * 1.47 * t)) * Fade(t, 0.06), 0.4, random.NextDouble() - 0.5);
        }
        return track.Room(0.2);
    }

    private static Track Hammer(int blows)
    {
        var track = new Track(blows * 0.14 + 0.4);
        for (var i = 0; i < blows; i++)
            track.Add(i * 0.14, 0.2, Wood(240 + 30 * (i % 2)), 0.9).Add(i * 0.14, 0.2, Drum(110), 0.5);
        return track.Room(0.25);
    }

    private static Track Steps(int count)
    {
        var track = new Track(count * 0.12 + 0.3);
        for (var i = 0; i < count; i++) track.Add(i * 0.12, 0.1, Drum(160), 0.3, i % 2 - 0.5);
        return track;
    }

    /// <summary>A small cat that would like something.</summary>
    private static Track Meow()
    {
        var phase = 0.0;
        return new Track(0.7).Add(0, 0.42, t =>
        {
            var pitch = 620 + 420 * Math.Sin(Math.PI * Math.Min(1, t / 0.3)) - 380 * Math.Max(0, t - 0.2);
            phase += pitch / Track.Rate;
            var mouth = Math.Sin(Math.PI * Math.Min(1, t / 0.42));
            var voice = Math.Sin(Math.Tau * phase) + mouth * 0.5 * Math.Sin(Math.Tau * 2 * phase) + mouth * 0.25 * Math.Sin(Math.Tau * 3 * phase);
            return voice * Soft(t, 0.04) * Math.Clamp((0.42 - t) / 0.12, 0, 1) * 0.4;
        }).Room(0.2);
    }

    /// <summary>Noise never ends where it began, so its end is faded over its beginning.</summary>
    private static Track Endless(double length, Func<double, double> noise, double volume)
    {
        const double overlap = 0.2;
        return new Track(length, loops: true).Add(0, length + overlap, noise.Shaped(t => Math.Sqrt(Math.Clamp(Math.Min(t, length + overlap - t) / overlap, 0, 1))), volume);
    }

    private static Track Sizzle(double low, double high, double pops)
    {
        var track = Endless(2.4, Noise(low, high, 5).Shaped(t => 0.7 + 0.3 * Math.Sin(t * Math.Tau / 0.8)), 0.5);
        var random = new Random(8);
        for (var i = 0; i < 26; i++)
            track.Add(random.NextDouble() * 2.4, 0.03, Noise(1500, 8000, i).Shaped(t => Fade(t, 0.006)), pops * random.NextDouble(), random.NextDouble() * 2 - 1);
        return track;
    }

    private static Track Bubbles(int count, int deepest)
    {
        var track = Endless(2.4, Noise(150, 700, 3), 0.35);
        var random = new Random(4);
        for (var i = 0; i < count; i++)
        {
            var pitch = deepest + random.Next(420);
            track.Add(random.NextDouble() * 2.4, 0.08, t =>
                Math.Sin(Math.Tau * pitch * (1 + 5 * t) * t) * Soft(t, 0.01) * Fade(t, 0.022), 0.4, random.NextDouble() - 0.5);
        }
        return track;
    }

    private static Track Beat(double length, double apart, Func<int, Func<double, double>> wave, double volume)
    {
        var track = new Track(length, loops: true);
        for (var i = 0; i < (int)Math.Round(length / apart); i++)
            track.Add(i * apart, apart * 1.5, wave(i), volume * (i % 2 == 0 ? 1 : 0.8), 0.1 * (i % 3 - 1));
        return track;
    }
}
