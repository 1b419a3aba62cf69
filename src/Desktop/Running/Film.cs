namespace LadleLane.Desktop;

/// <summary>
/// Keeps what the game shows and plays, to judge motion by: pictures, sound.wav, and in sounds.txt what began when.
/// Every frame lasts the same, however long it takes to draw.
/// </summary>
public sealed class Film : IDisposable
{
    private const int FramesASecond = 60;

    private readonly string folder;
    private readonly int every;
    private readonly bool hadCard = Sounds.HasCard;
    private readonly float[] part = new float[2 * Sounds.Rate / FramesASecond];
    private readonly HashSet<Voice> heard = [];
    private readonly WavFile sound;
    private readonly StreamWriter list;
    private int frame;

    /// <param name="every">One frame in so many becomes a picture.</param>
    public Film(string folder, int every)
    {
        (this.folder, this.every) = (folder, every);
        Directory.CreateDirectory(folder);
        foreach (var old in Directory.EnumerateFiles(folder, "?????.png")) File.Delete(old);
        sound = new WavFile(Path.Combine(folder, "sound.wav"));
        list = File.CreateText(Path.Combine(folder, "sounds.txt"));
        if (!hadCard) BeginToPlay();
    }

    /// <param name="picture">Saves what can be seen now under a name.</param>
    public void Keep(Action<string> picture)
    {
        foreach (var voice in Sounds.Playing.Where(heard.Add))
            list.WriteLine(FormattableString.Invariant($"{frame / (double)FramesASecond:0.00} {voice.Group.Name} {voice.File}"));
        Sounds.Mix(part);
        sound.Add(part);
        heard.IntersectWith(Sounds.Playing);
        if (frame % every == 0) picture(Path.Combine(folder, $"{frame / every:00000}.png"));
        frame++;
    }

    /// <summary>What a script skips is played to nobody. Left waiting, it would all be heard at once.</summary>
    public void Miss() => Sounds.Mix(part);

    public void Dispose()
    {
        sound.Dispose();
        list.Dispose();
        Sounds.HasCard = hadCard;
        // Without a card nobody mixes what plays, and the next film would take it for its own.
        if (!hadCard) Sounds.StopAll();
    }

    /// <summary>Without a sound card nothing has been played so far, not even the music.</summary>
    private static void BeginToPlay()
    {
        Sounds.HasCard = true;
        SoundController.RefreshBGM();
    }
}
