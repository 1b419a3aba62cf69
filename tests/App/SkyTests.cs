namespace LadleLane.Tests;

public sealed class SkyTests
{
    [Fact]
    public void The_street_gets_its_grass_back_in_whatever_order_the_sets_go()
    {
        TestGame.Start();
        var grass = Stage.Background;
        var shop = Set("wood");
        var table = Set("sand");
        shop.SetActive(false);
        Assert.Equal(Palette.Of("sand"), Stage.Background);
        table.SetActive(false);
        Assert.Equal(grass, Stage.Background);
    }

    private static SceneObject Set(string colour)
    {
        var set = Scenes.Persistent.Add(new SceneObject(colour));
        set.AddBehaviour(new Sky { Colour = colour });
        return set;
    }
}
