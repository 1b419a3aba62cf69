namespace LadleLane.Tests;

/// <summary>The game's own models and clips.</summary>
public class CastTests
{
    public CastTests()
    {
        TestGame.Start();
        TestGame.OpenAssets();
    }

    [Theory]
    [InlineData("cats", 2000)]
    [InlineData("visitors", 2000)]
    [InlineData("buildings", 3000)]
    [InlineData("stalls", 3000)]
    [InlineData("decorations", 2000)]
    [InlineData("dishes", 600)]
    [InlineData("tools", 600)]
    [InlineData("outfits", 600)]
    public void Models_keep_to_their_triangles_and_no_vertex_has_strayed(string folder, int most)
    {
        var models = Assets.AddressesIn<Model>(folder).Select(name => Assets.Load<Model>(name)!).ToArray();
        Assert.NotEmpty(models);
        Assert.Empty(models.Where(model => model.Indices.Length / 3 > most).Select(model => model.Name));
        Assert.Empty(models.Where(model => !model.Vertices.All(vertex => vertex.Position.Length() < 4)).Select(model => model.Name));
    }

    [Fact]
    public void Of_the_scenery_only_houses_and_landmarks_are_heavier_than_a_prop()
    {
        Assert.Empty(Heavier("scenery", 600).Except(Assets.Addresses<Model>().Where(IsHouse)));
        Assert.Empty(Heavier("scenery", 3000).Concat(Heavier("landmarks", 3000)));

        static bool IsHouse(string name) => name == "Shop" || name.StartsWith("House_");

        static IEnumerable<string> Heavier(string folder, int triangles) =>
            Assets.AddressesIn<Model>(folder).Where(name => Assets.Load<Model>(name)!.Indices.Length / 3 > triangles);
    }

    [Fact]
    public void In_every_moment_of_every_clip_a_cat_has_exactly_one_pair_of_eyes()
    {
        var clips = Assets.Addresses<Clip>().Select(name => Assets.Load<Clip>(name)!).ToArray();
        Assert.Contains(clips, clip => Depth(clip, "Happy Eyes", clip.Length / 2) > 0);
        Assert.Empty(clips.Where(clip => Enumerable.Range(0, 400).Any(i => PairsOfEyes(clip, clip.Length * i / 400) != 1))
            .Select(clip => clip.Name));
    }

    private static int PairsOfEyes(Clip clip, float time) =>
        new[] { Depth(clip, "Eyes", time) == 0, Depth(clip, "Happy Eyes", time) > 0, Depth(clip, "Sleepy Eyes", time) > 0 }.Count(
            shown => shown);

    private static float Depth(Clip clip, string bone, float time) =>
        clip.Nodes.FirstOrDefault(node => node.Name == "Bip002 " + bone)?.Move?.Last(time).Z ?? 0;
}
