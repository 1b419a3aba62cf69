namespace LadleLane.Tests;

public sealed class RoadIntoTheGameTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose() => folder.Delete(true);

    [Fact]
    public void The_splash_leads_through_the_title_into_the_street()
    {
        TestGame.Start(dataFolder: folder.FullName);
        TestGame.OpenAssets();
        G.Initialize();
        SplashScene.Open();
        Assert.True(Street.RunUntil(() => GameController.Initialize, 30), string.Join('\n', Log.Recent()));
        Assert.Null(Scenes.Find("Title"));
        Assert.Equal(0, Log.Errors);
    }
}
