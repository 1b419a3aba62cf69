namespace LadleLane.Tools.Sounds;

/// <summary>Figures over the chords, out of the way of whatever is sung.</summary>
public sealed partial class Score
{
    private const int Firmly = 12;

    private void Accompany(Part part, int start, int count, List<Sung> heard)
    {
        var bars = Figures.In(Steps)[part.Does].Split('|');
        for (var at = start; at < start + count * Steps; at++)
        {
            var (bar, step) = Math.DivRem(at - start, Steps);
            var signs = bars[bar % bars.Length].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // What is held is struck again when the chord changes under it.
            var struck = chords.ChangeAt(at) ? signs.Take(step + 1).LastOrDefault(sign => sign != "-", "-") : signs[step];
            if (struck is "." or "-") continue;
            var held = 1 + signs.Skip(step + 1).TakeWhile(sign => sign == "-").Count();
            Strike(part, struck, new Sung(at, 0, Math.Min(held, chords.Next(at) - at), 0), start, heard);
        }
    }

    private void Strike(Part part, string signs, Sung place, int start, List<Sung> heard)
    {
        var spread = signs[0] == '~' ? 0.09 : part.Player.Rings > 0 ? 0.012 : 0;
        var late = 0.0;
        foreach (var sign in signs.TrimStart('~'))
        {
            var touched = sign == 'X' ? part with { Touch = part.Touch + Firmly } : part;
            Sound(touched, place with { Pitch = PitchOf(sign, part, place, heard) }, start, late, chords.Next(place.At));
            late += spread;
        }
    }

    private int PitchOf(char sign, Part part, Sung place, List<Sung> heard) => sign switch
    {
        'R' => chords.At(place.At).Root,
        'F' => chords.At(place.At).Fifth,
        'N' => chords.Leading(place.At),
        'x' or 'X' => part.Player.Drum,
        _ => Free(sign - '1', part, place, heard),
    };

    /// <summary>A note that would rub against what is sung gives way to the next one of its chord.</summary>
    private int Free(int index, Part part, Sung place, List<Sung> heard)
    {
        var near = Meets(heard, place).ToList();
        var notes = chords.At(place.At).Notes;
        return part.Octave + notes.Skip(index)
            .FirstOrDefault(tone => !near.Exists(note => Math.Abs(note.Pitch - tone - part.Octave) is 1 or 13), notes[0]);
    }
}
