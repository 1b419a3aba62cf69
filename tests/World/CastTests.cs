namespace LadleLane.Tests;

/// <summary>The game's own models and clips.</summary>
public class CastTests
{
    private const int Prop = 600, Figure = 2000, Building = 3000, Landscape = 13_000;

    /// <summary>What may be heavier than a prop, by its folder or its own name. A landscape is all the ground of a stage in one.</summary>
    private static readonly (int Most, string[] Names)[] budgets =
    [
        (Figure, ["cats", "visitors", "decorations", "shop", "Fountain_Cat", "Rice_08", "Rice_09", "Rice_10", "Rice_11"]),
        (Building, ["buildings", "stalls", "landmarks", "Shop", "House_Cream", "House_Green", "Area_Outline"]),
        (Building, ["Soup_Bath", "Film_Bowl", "Moon", "Gacha_Drum", "Capsule_Machine_Model", "Ramen_Shop", "Ramen_Counter"]),
        (Building, ["Rice_Stand", "Rice_Shop_Wall", "Lunch_Box", "Lunch_Lid", "Lunch_Shelf", "Picnic_Cloth"]),
        (Building, ["Fishing_Pier", "Pond_Pier", "Pond_Water", "Fountain_Basin", "Fountain_Streams"]),
        (Landscape, ["Deep_Water", "Deep_Banks", "Pond_Bed", "Pond_Shore", "Fountain_Garden"]),
    ];

    public CastTests()
    {
        TestGame.Start();
        TestGame.OpenAssets();
    }

    [Fact]
    public void Every_model_keeps_to_its_triangles()
    {
        var heavy = Assets.Addresses<Model>().Select(name => (Name: name, Count: Assets.Load<Model>(name)!.Indices.Length / 3))
            .Where(model => model.Count > Prop && model.Count > Budget(model.Name));
        Assert.Equal("", string.Join(", ", heavy));
    }

    [Fact]
    public void What_is_small_in_the_picture_has_fewer_triangles_under_the_same_coat()
    {
        var models = Assets.Addresses<Model>().Select(name => Assets.Load<Model>(name)!).Where(model => model.Small is not null).ToArray();
        Assert.Empty(Assets.AddressesIn<Model>("cats").Except(models.Select(model => model.Name)));
        Assert.All(models, model =>
        {
            Assert.Equal((model.Slots, model.Bones), (model.Small!.Slots, model.Small.Bones), EqualInAll);
            Assert.True(model.Small.Indices.Length < model.Indices.Length, model.Name);
        });

        static bool EqualInAll(((string, uint)[] Slots, Bone[] Bones) one, ((string, uint)[] Slots, Bone[] Bones) other) =>
            one.Slots.SequenceEqual(other.Slots) && one.Bones.SequenceEqual(other.Bones);
    }

    [Theory]
    [InlineData("cats")]
    [InlineData("visitors")]
    [InlineData("buildings")]
    [InlineData("stalls")]
    [InlineData("decorations")]
    [InlineData("dishes")]
    [InlineData("tools")]
    [InlineData("outfits")]
    public void No_vertex_has_strayed(string folder)
    {
        var models = Assets.AddressesIn<Model>(folder).Select(name => Assets.Load<Model>(name)!).ToArray();
        Assert.NotEmpty(models);
        Assert.Empty(models.Where(model => !model.Vertices.All(vertex => vertex.Position.Length() < 4)).Select(model => model.Name));
    }

    [Fact]
    public void In_every_moment_of_every_clip_a_cat_has_exactly_one_pair_of_eyes()
    {
        var clips = Assets.Addresses<Clip>().Select(name => Assets.Load<Clip>(name)!).ToArray();
        Assert.Contains(clips, clip => Depth(clip, "Happy Eyes", clip.Length / 2) > 0);
        Assert.Empty(clips.Where(clip => Enumerable.Range(0, 400).Any(i => PairsOfEyes(clip, clip.Length * i / 400) != 1))
            .Select(clip => clip.Name));
    }

    private static int Budget(string model) => budgets
        .LastOrDefault(budget => budget.Names.Any(name => name == model || Assets.AddressesIn<Model>(name).Contains(model))).Most;

    private static int PairsOfEyes(Clip clip, float time) =>
        new[] { Depth(clip, "Eyes", time) == 0, Depth(clip, "Happy Eyes", time) > 0, Depth(clip, "Sleepy Eyes", time) > 0 }.Count(
            shown => shown);

    private static float Depth(Clip clip, string bone, float time) =>
        clip.Nodes.FirstOrDefault(node => node.Name == "Bip002 " + bone)?.Move?.Last(time).Z ?? 0;
}
