namespace LadleLane.Game;

/// <summary>
/// What new levels sound like, whatever rises: a tune that strolls up and down again while they follow at once, and the jingle at a star.
/// </summary>
public static class LevelTune
{
    /// <summary>Seconds after which the tune begins anew.</summary>
    private const double Pause = 0.7;

    /// <summary>
    /// Seconds for which a note or a jingle is left to itself. A held button brings levels faster than a tune can be heard.
    /// </summary>
    private const double NoteTime = 0.25, JingleTime = 0.38;

    /// <summary>Whoever holds on for long has heard enough: what each note leaves of the volume, and how much stays.</summary>
    private const float Softer = 0.96f, Softest = 0.4f;

    /// <summary>Steps of a scale whose five notes lie in the keys of all pieces that the street plays.</summary>
    private static readonly int[] notes =
    [
        1, 2, 3, 2, 3, 4, 5, 4, 5, 6, 7, 6, 7, 8, 9, 8, 9, 10,
        11, 10, 9, 10, 9, 8, 7, 8, 7, 6, 5, 6, 5, 4, 3, 4, 3, 2,
    ];

    private static int heard;
    private static double last = double.NegativeInfinity, freeAt;

    /// <summary>The places of one station rise together, and are heard once.</summary>
    /// <param name="opening">Heard for the first of several levels, and so for a single one, in place of a note.</param>
    public static void Play(bool isStar, eSFX? opening = null)
    {
        var now = Clocks.Unscaled;
        if (now == last) return;
        var isFirst = now - last > Pause;
        if (isFirst) (heard, freeAt) = (0, now);
        last = now;
        if (isStar) Sound(nameof(eSFX.SFX_LevelUp), JingleTime);
        else if (isFirst && opening is { } jingle) Sound(jingle.ToString(), JingleTime);
        else if (now >= freeAt) Sound($"Level_Note_{notes[heard++ % notes.Length]}", NoteTime);
    }

    [FreshStart]
    public static void Reset() => (heard, last, freeAt) = (0, double.NegativeInfinity, 0);

    private static void Sound(string name, double time)
    {
        SoundController.PlaySfx(name, true);
        Sounds.SetVolume(name, Math.Max(Softest, MathF.Pow(Softer, heard)));
        freeAt = last + time;
    }
}
