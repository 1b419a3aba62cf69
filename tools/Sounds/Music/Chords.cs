using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>
/// The chords of a piece. Each moves as little as it can from the one before, has no two notes side by side, and keeps clear of the bass.
/// </summary>
internal sealed class Chords
{
    /// <summary>Steps above the root.</summary>
    private static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["6"] = [0, 4, 7, 9],
        ["add9"] = [2, 4, 7],
        ["sus"] = [0, 5, 7],
        ["maj7"] = [4, 7, 11],
        ["maj9"] = [4, 7, 11, 14],
        ["69"] = [4, 7, 9, 14],
        ["m7"] = [0, 3, 7, 10],
        ["m9"] = [3, 7, 10, 14],
        ["m6"] = [0, 3, 7, 9],
        ["m11"] = [3, 5, 10, 14],
        ["7"] = [4, 7, 10],
        ["9"] = [4, 10, 14],
        ["13"] = [4, 9, 10],
        ["7sus"] = [5, 7, 10],
        ["9sus"] = [5, 10, 14],
        ["m7b5"] = [0, 3, 6, 10],
        ["dim7"] = [0, 3, 6, 9],
    };

    private readonly int shift;
    private readonly List<Harmony> chords = [];

    /// <summary>The middle of the last one.</summary>
    private double last = 58;

    /// <param name="bars">What is written for each, one name or more.</param>
    /// <param name="steps">Quavers in a bar.</param>
    /// <param name="shift">From C to the piece's key.</param>
    public Chords(IReadOnlyList<string> bars, int steps, int shift, bool loops)
    {
        this.shift = shift;
        for (var bar = 0; bar < bars.Count; bar++)
        {
            var names = bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            for (var i = 0; i < names.Length; i++) chords.Add(Lay(bar * steps + i * steps / names.Length, names[i]));
        }
        if (loops) chords.Add(chords[0] with { At = bars.Count * steps });
    }

    public Harmony At(int step) => chords.Last(chord => chord.At <= step);

    public bool ChangeAt(int step) => chords.Exists(chord => chord.At == step);

    /// <summary>Where the chord changes. The last one rings on.</summary>
    public int Next(int step) => chords.Find(chord => chord.At > step)?.At ?? chords[^1].At + 8;

    /// <summary>The step beside the root that comes next, from the side where the bass is if it fits the chord that still sounds.</summary>
    public int Leading(int step)
    {
        var (now, next) = (At(step), At(step + 2).Root);
        if (next == now.Root) return now.Fifth;
        var side = next > now.Root ? -1 : 1;
        return new[] { side, 2 * side, -side, -2 * side }.Select(way => next + way).FirstOrDefault(pitch => Fits(pitch, now), now.Fifth);
    }

    /// <summary>A note of the chord, or a white key that has none of the chord's notes right above it.</summary>
    private bool Fits(int pitch, Harmony now) =>
        now.Notes.Any(note => (note - pitch) % 12 == 0)
        || (pitch - shift + 24) % 12 is not (1 or 3 or 6 or 8 or 10) && !now.Notes.Any(note => (note - pitch + 24) % 12 is 1 or 11);

    private Harmony Lay(int at, string name)
    {
        var (upper, bass) = name.Split('/') is [var above, var below] ? (above, below) : (name, name);
        var kind = upper[(upper.Length > 1 && upper[1] is '#' or 'b' ? 2 : 1)..];
        var classes = kinds[kind].Select(step => (Step(upper) + shift + step + 24) % 12).ToHashSet();
        var root = 43 + (Step(bass) + shift + 24 - 43 % 12 + 12) % 12;
        return new Harmony(at, root, Climb(Voice(classes, root), classes));
    }

    /// <summary>An octave of it, near the last chord and the middle of the keyboard.</summary>
    private int[] Voice(HashSet<int> classes, int root)
    {
        var voiced = Enumerable.Range(48, 13).Where(low => classes.Contains(low % 12))
            .Select(low => Enumerable.Range(low, 12).Where(pitch => classes.Contains(pitch % 12)).ToArray())
            .Where(notes => !notes.Append(root).Any(pitch => notes.Append(root).Contains(pitch + 1)))
            .MinBy(notes => Math.Abs(notes.Average() - last) + 0.3 * Math.Abs(notes.Average() - 58) + (notes[0] < root + 3 ? 4 : 0))!;
        last = voiced.Average();
        return voiced;
    }

    /// <summary>And on up, as far as nine fingers reach.</summary>
    private static int[] Climb(int[] voiced, HashSet<int> classes)
    {
        var notes = new List<int>(voiced);
        for (var pitch = voiced[^1] + 2; notes.Count < 9; pitch++)
            if (classes.Contains(pitch % 12) && pitch - notes[^1] > 1) notes.Add(pitch);
        return [.. notes];
    }
}
