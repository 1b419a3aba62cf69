namespace LadleLane.Game;

/// <summary>What a new level sounds like: a note that rises with each that follows at once, and the jingle at a star.</summary>
public static class LevelTune
{
    private const int Notes = 11;

    /// <summary>Seconds after which the tune begins anew.</summary>
    private const double Pause = 0.7;

    private static int note;
    private static double last = double.NegativeInfinity;

    /// <summary>The places of one station rise together, and are heard once.</summary>
    public static void Play(bool isStar)
    {
        if (Clocks.Unscaled == last) return;
        note = Clocks.Unscaled - last > Pause ? 1 : Next();
        last = Clocks.Unscaled;
        SoundController.PlaySfx(isStar ? nameof(eSFX.SFX_LevelUp) : $"Level_Note_{note}", true);
        if (isStar) note = 0;
    }

    [FreshStart]
    public static void Reset() => (note, last) = (0, double.NegativeInfinity);

    /// <summary>From the top it goes on an octave lower.</summary>
    private static int Next() => note < Notes ? note + 1 : Notes - 4;
}
