namespace LadleLane.Tools.Sounds;

/// <summary>Nobody plays like a clock: phrases of four bars grow and go, and each touch differs a little.</summary>
public sealed partial class Score
{
    private readonly Random hand = new(7);

    /// <param name="start">Where the section begins.</param>
    /// <param name="late">In seconds.</param>
    /// <param name="damped">The step at which a string that still rings would rub.</param>
    private void Sound(Part part, Sung note, int start, double late = 0, int damped = int.MaxValue)
    {
        var player = part.Player;
        var swing = note.Late == 0 && note.At % Steps % 2 == 1 ? Swing : 0;
        var at = pulse.At(note.At + note.Late + swing) + late + (player.Drum > 0 ? 0.003 : 0.008) * Chance();
        var until = pulse.At(note.At + note.Late + note.Length) - 0.02;
        var rings = damped == int.MaxValue ? player.Rings : Math.Clamp(pulse.At(damped) + 0.08 - until, 0, player.Rings);
        var touch = Ending(note.At) * (part.Touch + Stress(note.At, start) + 3 * Chance());
        midi.Note(player, at, until - at + rings, note.Pitch, (int)touch);
        if (player.Breathes) midi.Swell(player, at, until - at);
    }

    private double Stress(int step, int start)
    {
        var beat = step % Steps;
        var arch = Math.Sin(Math.PI * ((step - start) % (4 * Steps) / (4.0 * Steps)));
        return 7 * arch - 3 + (beat == 0 ? 4 : beat % 2 == 1 ? -4 : 0);
    }

    /// <summary>The last two bars are softer.</summary>
    private double Ending(int step) => !Loops && step > pulse.Length - 2 * Steps ? 0.88 : 1;

    /// <summary>Mostly near 0, seldom near -1 or 1.</summary>
    private double Chance() => (hand.NextDouble() + hand.NextDouble() + hand.NextDouble()) * 2 / 3 - 1;
}
