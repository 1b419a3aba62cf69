namespace LadleLane.Tests;

public sealed class SoundTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public SoundTests()
    {
        TestGame.Start();
        TestGame.OpenAssets();
        Sounds.HasCard = true;
    }

    public void Dispose()
    {
        Sounds.HasCard = false;
        folder.Delete(true);
    }

    [Fact]
    public void Sounds_mix_on_their_buses_fade_and_end()
    {
        Sounds.Play("Demo_v5");
        Sounds.Play("SFX_LevelUp");
        Assert.InRange(Loudness(1), 0.01, 1);
        Sounds.StopBus("BGM");
        Assert.Equal(["SFX_LevelUp"], Sounds.Playing.Select(voice => voice.Group.Name));
        Sounds.SetBusVolume("SFX", 0);
        Assert.Equal(0, Loudness(0.1));
        Sounds.FadeOut("SFX_LevelUp", 0.1f);
        Loudness(0.2);
        Assert.Empty(Sounds.Playing);
    }

    [Fact]
    public void Missing_and_broken_files_are_named_once_and_only_silent()
    {
        Directory.CreateDirectory(Path.Combine(folder.FullName, "sounds"));
        File.WriteAllText(Path.Combine(folder.FullName, "sounds/groups.json"), """
            [ { "name": "Broken" }, { "name": "Song", "streamed": true, "loop": true }, { "name": "Gone" } ]
            """);
        foreach (var name in (string[])["Broken", "Song"])
            File.WriteAllText(Path.Combine(folder.FullName, $"sounds/{name}.ogg"), "no sound");
        TestGame.Start();
        Assets.Open(folder.FullName);
        foreach (var name in (string[])["Broken", "Song", "Gone", "Unknown", "Broken"]) Sounds.Play(name);
        Assert.Equal(0, Loudness(0.2));
        Assert.Empty(Sounds.Playing);
        Assert.Equal(3, Log.Errors);
    }

    /// <summary>The loudest sample of so many seconds.</summary>
    private static double Loudness(double seconds)
    {
        while (Sounds.Playing.Any(voice => !voice.IsReady)) Thread.Sleep(1);
        var part = new float[(int)(seconds * Sounds.Rate) * 2];
        Sounds.Mix(part);
        return part.Max(Math.Abs);
    }
}
