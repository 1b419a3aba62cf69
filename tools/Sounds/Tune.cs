using static LadleLane.Tools.Sounds.Instruments;

namespace LadleLane.Tools.Sounds;

/// <summary>
/// Plays a tune from its text. A section is eight bars of "chord | melody", the melody in quavers:
/// a note, "-" to hold it, "." to rest.
/// </summary>
public sealed class Tune(double beatsPerMinute, Dictionary<string, string[]> sections)
{
    private const double Swing = 0.08;

    private static readonly Dictionary<string, string[]> chords = new()
    {
        ["C"] = ["C3", "G3", "C4", "E4"],
        ["F"] = ["F2", "C4", "F4", "A4"],
        ["G"] = ["G2", "B3", "D4", "G4"],
        ["Am"] = ["A2", "A3", "C4", "E4"],
        ["Em"] = ["E2", "G3", "B3", "E4"],
        ["Dm"] = ["D3", "A3", "D4", "F4"],
        ["E"] = ["E2", "G#3", "B3", "E4"],
        ["Fm"] = ["F2", "C4", "F4", "G#4"],
        ["D"] = ["D3", "A3", "D4", "F#4"],
    };

    private readonly double quaver = 30 / beatsPerMinute;

    /// <summary>Each step of the form names a section and who plays its melody: m mallets, w whistle, b bells, - nobody.</summary>
    public Track Play(params string[] form)
    {
        var track = new Track(form.Length * 64 * quaver, loops: true);
        for (var part = 0; part < form.Length; part++)
            for (var bar = 0; bar < 8; bar++)
                PlayBar(track, (part * 8 + bar) * 8, sections[form[part][..1]][bar], form[part][1..], bar);
        return track.Reverb(0.5).Level(0.8);
    }

    private void PlayBar(Track track, int start, string text, string voices, int bar)
    {
        var chord = chords[text.Split('|')[0].Trim()];
        var melody = text.Split('|')[1].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Accompany(track, start, chord, light: voices.Contains('-'), bar);
        for (var i = 0; i < melody.Length; i++)
        {
            if (melody[i] is "-" or ".") continue;
            var length = 1 + melody.Skip(i + 1).TakeWhile(next => next == "-").Count();
            foreach (var voice in voices) Sing(track, voice, At(start + i), Pitch(melody[i]), length * quaver);
        }
    }

    private static void Sing(Track track, char voice, double at, double pitch, double length)
    {
        if (voice == 'm') track.Add(at, 1.6, Mallet(pitch), 0.42, 0.15);
        if (voice == 'b') track.Add(at, 2, Bell(pitch * 2), 0.16, -0.3);
        if (voice == 'w') track.Add(at, length + 0.1, Whistle(pitch * 2, length + 0.05), 0.17, 0.25);
    }

    private void Accompany(Track track, int start, string[] chord, bool light, int bar)
    {
        track.Add(At(start), 1.2, Bass(Pitch(chord[0])), 0.5);
        track.Add(At(start + (bar % 2 == 0 ? 4 : 5)), 0.9, Bass(Pitch(chord[0]) * (bar % 4 == 3 ? 1.5 : 1)), 0.36);
        int[] picked = bar % 2 == 0 ? [1, 2, 3, 2, 1, 3, 2, 3] : [1, 3, 2, 3, 1, 2, 3, 2];
        for (var i = 0; i < 8; i++)
        {
            if (light && i % 2 == 1) continue;
            track.Add(At(start + i), 1.4, String(Pitch(chord[picked[i]]), 0.35), i % 4 == 0 ? 0.17 : 0.11, -0.35 + 0.1 * (i % 3));
            track.Add(
                At(start + i), 0.08, Noise(5000, 12000, i).Shaped(t => Soft(t, 0.004) * Fade(t, 0.018)), i % 2 == 1 ? 0.10 : 0.045, 0.4);
        }
        if (light) return;
        track.Add(At(start), 0.4, Drum(62), 0.34).Add(At(start + 4), 0.4, Drum(62), 0.25);
        track.Add(At(start + 2), 0.1, Wood(820), 0.08, 0.5).Add(At(start + 6), 0.1, Wood(660), 0.07, 0.5);
    }

    /// <summary>Every second quaver comes a little late: that is the walk in it.</summary>
    private double At(int step) => step * quaver + (step % 2 == 1 ? Swing * quaver * 2 : 0);
}
