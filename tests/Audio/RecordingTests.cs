using System.Text.RegularExpressions;
using NVorbis;

namespace LadleLane.Tests;

/// <summary>The game's own sounds, measured as they leave the mixer.</summary>
public sealed partial class RecordingTests : IDisposable
{
    private readonly Dictionary<string, SoundGroup> groups;

    public RecordingTests()
    {
        TestGame.Start();
        TestGame.OpenAssets();
        Sounds.HasCard = true;
        groups = SoundGroup.ReadAll(Path.Combine(Assets.Root, "sounds"));
    }

    public void Dispose() => Sounds.HasCard = false;

    [Fact]
    public void Each_is_heard_without_hurting_and_ends_or_loops_without_a_click() => Assert.All(groups.Values, group =>
    {
        var (heard, end) = Hear(group);
        Assert.InRange(heard.Max(Math.Abs), 0.05, 0.6);
        if (group.Loop)
            Assert.InRange(Step(heard, end), 0, 1.5 * Enumerable.Range(end - 200, 400).Where(at => at != end).Max(at => Step(heard, at)));
        else Assert.InRange(heard[(end - 40)..].Max(Math.Abs), 0, 0.003);
    });

    [Fact]
    public void No_effect_piles_up_on_itself()
    {
        SoundGroupController.ChangeVariationDialog(groups.Values);
        Assert.Empty(Log.Recent());
    }

    [Fact]
    public void Stations_of_one_kind_sizzle_as_one() => Assert.All(groups.Values.Where(group => group.Loop && !group.Streamed), group =>
    {
        for (var station = 0; station < 3; station++) Sounds.Play(group.Name);
        while (Sounds.Playing.Any(voice => !voice.IsReady)) Thread.Sleep(1);
        Sounds.Mix(new float[Sounds.Rate / 5]);
        Assert.Single(Sounds.Playing, voice => voice.Group.Name == group.Name);
    });

    [Fact]
    public void Every_sound_that_code_or_a_film_names_is_there()
    {
        var named = Directory.EnumerateFiles(Path.Combine(Assets.Root, "..", "src", "Game"), "*.cs", SearchOption.AllDirectories)
            .Concat(Directory.EnumerateFiles(Path.Combine(Assets.Root, "animations", "film")))
            .SelectMany(file => SoundName().Matches(File.ReadAllText(file)))
            .Select(found => found.Groups["name"].Value)
            .ToHashSet();
        Assert.Superset(new HashSet<string> { "SFX_Touch", "Demo_v5", "SFX_Meow" }, named);
        Assert.Empty(named.Union(Enum.GetNames<eSFX>()).Except(groups.Keys));
    }

    private static float Step(float[] samples, int at) => Math.Abs(samples[at] - samples[at - 1]);

    /// <summary>The left side, until a moment after the recording's end.</summary>
    private static (float[] Heard, int End) Hear(SoundGroup group)
    {
        using var file = new VorbisReader(Path.Combine(Assets.Root, "sounds", group.NextFile() + ".ogg"));
        var stereo = new float[(file.TotalSamples + 1000) * 2];
        var voice = Sounds.Play(group.Name)!;
        while (!voice.IsReady) Thread.Sleep(1);
        Sounds.Mix(stereo);
        Sounds.Stop(group.Name);
        return ([.. stereo.Where((_, at) => at % 2 == 0)], (int)file.TotalSamples);
    }

    [GeneratedRegex("""eSFX\.(?<name>\w+)|(Play(Sfx|BGM)\(|StreetMusic = )"(?<name>\w+)"|\d, *"(?<name>(SFX|Cooking)_\w+)"[\],]""")]
    private static partial Regex SoundName();
}
