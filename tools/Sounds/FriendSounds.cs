using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>
/// What the friends play on the street, as quick as their clips move. They keep to the five notes that lie in the keys of all pieces
/// that the street plays.
/// </summary>
public static class FriendSounds
{
    /// <summary>From step to step of the band's march, and from tap to tap of the accordionist's foot.</summary>
    private const double Step = 0.36, Tap = 1.75 / 3;

    public static readonly Dictionary<string, Func<Track>> Effects = Phrases.Takes(
        ("Band_Marches", [
            () => March("G5 - A5 - C6 - D6 C6 A5 - G5 A5 C6 - - - E6 - D6 C6 A5 - C6 - D6 - A5 - G5 - - -"),
            () => March("C6 - E6 - D6 C6 A5 - G5 - A5 C6 D6 - - - C6 - E6 - G6 E6 D6 - E6 D6 C6 A5 G5 - - -"),
            () => March("E6 - D6 C6 D6 - - - E6 - G6 E6 C6 - - - A5 - C6 - D6 - E6 - D6 C6 A5 - D6 - - -")]),
        ("Accordion_Waltz", [
            () => Waltz("E5 - G5 - C6 - A5 - G5 - E5 - D5 - E5 G5 A5 - G5 - - - - -"),
            () => Waltz("G5 - A5 G5 E5 - C6 - - A5 G5 - E5 - G5 - D5 - E5 - - - - -"),
            () => Waltz("C6 - A5 - G5 - E5 - G5 - A5 - C6 A5 G5 - D5 - C5 - - - - -")]),
        ("Hen_Clucks", [() => Clucks(2, 430), () => Clucks(3, 460), () => Clucks(2, 400)]));

    /// <summary>Pipe, bass and drum, two notes to a step, and the cymbals after the last.</summary>
    public static Track March(string tune, double step = Step)
    {
        var steps = tune.Split(' ').Length / 2;
        var end = steps * step;
        var track = new Track(end + 1.2);
        foreach (var (at, length, pitch) in Notes(tune, step / 2)) track.Add(at, length, Whistle(pitch, length * 0.85), 0.5, -0.2);
        for (var i = 0; i < steps; i++)
            track.Add(i * step, 0.5, Bass(Pitch(i % 2 == 0 ? "C3" : "G2")), 0.3)
                .Add(i * step, 0.2, Drum(i % 2 == 0 ? 110 : 180), 0.3, 0.3);
        return track.Add(end, 0.6, Whistle(Pitch("C6"), 0.6), 0.5, -0.2)
            .Add(end, 1, Noise(3000, 9000).Shaped(t => Fade(t, 0.2)), 0.4, 0.3)
            .Reverb(0.25);
    }

    /// <summary>Four bars, each with a bass and two chords under the tune.</summary>
    private static Track Waltz(string tune)
    {
        string[][] bars = [["C3", "E4", "G4"], ["A2", "C4", "E4"], ["G2", "D4", "G4"], ["C3", "E4", "G4"]];
        var track = new Track(12 * Tap + 0.4);
        foreach (var (at, length, pitch) in Notes(tune, Tap / 2)) track.Add(at, length, Reed(pitch, length * 0.94), 0.4, 0.1);
        for (var beat = 0; beat < 12; beat++)
            foreach (var note in beat % 3 == 0 ? bars[beat / 3][..1] : bars[beat / 3][1..])
                track.Add(beat * Tap, Tap, Reed(Pitch(note), beat % 3 == 0 ? 0.4 : 0.2), beat % 3 == 0 ? 0.26 : 0.11, -0.1);
        return track.Reverb(0.25);
    }

    /// <summary>So many short ones, and a long one for the egg.</summary>
    private static Track Clucks(int count, double pitch)
    {
        var track = new Track(count * 0.16 + 0.5);
        for (var i = 0; i < count; i++) track.Add(i * 0.16, 0.08, Cluck(pitch, 0.08, 0.9), 0.7);
        return track.Add(count * 0.16, 0.3, Cluck(1.15 * pitch, 0.3, 1.6), 1).Reverb(0.15);
    }

    private static Func<double, double> Cluck(double pitch, double length, double top)
    {
        var throat = CatSounds.Voice();
        return t =>
        {
            var open = Math.Sin(Math.PI * Math.Pow(t / length, 0.6));
            return throat(pitch * (1 + (top - 1) * open), 0.9) * open;
        };
    }

    /// <summary>A tune is written in notes of one length; a dash holds the one before it.</summary>
    private static IEnumerable<(double At, double Length, double Pitch)> Notes(string tune, double apart)
    {
        var notes = tune.Split(' ');
        for (var i = 0; i < notes.Length; i++)
            if (notes[i] != "-")
                yield return (i * apart, apart * (1 + notes.Skip(i + 1).TakeWhile(note => note == "-").Count()), Pitch(notes[i]));
    }

    /// <summary>Two tongues of an accordion, a hair apart, so that they beat.</summary>
    private static Func<double, double> Reed(double pitch, double length) => t =>
    {
        var sum = 0.0;
        for (var tone = 1; tone <= 7; tone++)
            sum += (Sine(tone * pitch * 1.0024, t) + Sine(tone * pitch * 0.9976, t)) / Math.Pow(tone, 1.8);
        return 0.3 * sum * Soft(t, 0.035) * Math.Clamp((length - t) / 0.05, 0, 1);
    };
}
