using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>
/// A piece as text. A bar is "chords | melody | answer": the lines in quavers, each a note, "-" to hold it, "." to rest, or
/// "C5/D5" for two in one step. A section A' is A again, where "=" keeps a bar or a part of it. All is written in C and sounds
/// in the piece's key. A line of the form names a section and who does what in it, as loud as the number says:
/// "A: koto sings 80, flute answers 60 high, guitar picks 50". What accompanies stands in <see cref="Figures"/>.
/// </summary>
/// <remarks>
/// The street has a call of its own, "E5 G5 A5, D5 E5": each of its pieces begins with it, in its own step. Their keys are next to C,
/// in which all effects ring, so that a coin never falls out of tune.
/// </remarks>
public sealed partial class Score(double beatsPerMinute, string key, Dictionary<string, string[]> sections)
{
    /// <summary>Who is named first gives way to all that follow, and whoever accompanies to them all.</summary>
    private static readonly string[] voices = ["joins", "answers", "sings"];

    private readonly Midi midi = new();
    private readonly int shift = (Step(key) + 7) % 12 - 7;
    private Pulse pulse = null!;
    private Chords chords = null!;

    /// <summary>Quavers in a bar.</summary>
    public int Steps { get; init; } = 8;

    /// <summary>How much of a quaver every second one comes late.</summary>
    public double Swing { get; init; }

    /// <summary>Its end leads into its beginning, without a last breath.</summary>
    public bool Loops { get; init; }

    /// <summary>What somebody does in a section.</summary>
    private sealed record Part(Player Player, string Does, int Touch, int Octave);

    public Track Play(params string[] form)
    {
        var played = form.Select(line => line.Split(':', 2))
            .Select(line => (Name: line[0], Bars: Section(line[0]), Parts: line[1])).ToList();
        pulse = new Pulse(beatsPerMinute, [.. played.Select(section => section.Bars.Length)], Steps, Loops);
        chords = new Chords([.. played.SelectMany(section => section.Bars).Select(bar => bar[0])], Steps, shift, Loops);
        var start = 0;
        foreach (var (name, bars, parts) in played)
        {
            for (var bar = 0; bar < bars.Length; bar++) midi.Mark(pulse.At(start + bar * Steps), $"{name} {bar + 1}");
            Play(start, bars, parts.Split(',', StringSplitOptions.TrimEntries).Select(Read));
            start += bars.Length * Steps;
        }
        return Loops ? midi.Play(pulse.At(start) - pulse.At(0)) : midi.Play();
    }

    private static Part Read(string part)
    {
        var words = part.Split(' ');
        return new Part(Player.All[words[0]], words[1], int.Parse(words[2]), words.Contains("high") ? 12 : words.Contains("low") ? -12 : 0);
    }

    private string[][] Section(string name)
    {
        var bars = sections[name].Select(bar => bar.Split('|', StringSplitOptions.TrimEntries)).ToArray();
        var before = name.EndsWith('\'') ? Section(name[..^1]) : null;
        return [.. bars.Select((bar, i) =>
            Enumerable.Range(0, 3).Select(column => Column(bar, column, before?[i][column] ?? "")).ToArray())];
    }

    private static string Column(string[] bar, int column, string before) =>
        bar.ElementAtOrDefault(column) is { } text && text != "=" ? text : before;

    private void Play(int start, string[][] bars, IEnumerable<Part> parts)
    {
        var lines = new Dictionary<string, List<Sung>> { ["sings"] = Line(start, bars, 1), ["answers"] = Line(start, bars, 2) };
        var heard = new List<Sung>();
        foreach (var part in parts.OrderByDescending(part => voices.IndexOf(part.Does)))
        {
            if (part.Does == "joins") lines["joins"] = Second(lines["sings"], heard);
            if (lines.TryGetValue(part.Does, out var line)) Sing(part, line, start, heard);
            else Accompany(part, start, bars.Length, heard);
        }
    }
}
