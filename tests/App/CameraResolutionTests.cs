namespace LadleLane.Tests;

public sealed class CameraResolutionTests : IDisposable
{
    public void Dispose() => DesignCanvas.Resize(1080, 1920);

    [Theory]
    [InlineData(1080, 2400, null, "0 0.1 1 0.8")]
    [InlineData(1536, 2048, null, "0.125 0 0.75 1")]
    [InlineData(540, 960, null, "0 0 1 1")]
    [InlineData(1920, 1080, 2f, "0 0 1 1")]
    [InlineData(4000, 1000, 2f, "0.25 0 0.5 1")]
    public void The_picture_keeps_its_shape(int width, int height, float? widest, string viewport)
    {
        var view = new CameraResolution { widest = widest }.ViewportIn(new Vector2(width, height));
        Assert.Equal(viewport, $"{view.Left:0.###} {view.Top:0.###} {view.Width:0.###} {view.Height:0.###}");
    }

    [Fact]
    public void The_bars_come_and_go_with_the_window()
    {
        TestGame.Start();
        Scenes.Current.Add(new SceneObject("Camera")).AddBehaviour<CameraResolution>();
        foreach (var (width, barred) in new[] { (1920, true), (1080, false), (3000, true) })
        {
            DesignCanvas.Resize(width, 1920);
            TestGame.Run(2);
            Assert.Equal(barred, Screens.TopAt(new Vector2(Screens.Window.Right - 5, 900)) is not null);
            Assert.Null(Screens.TopAt(new Vector2(1075, 900)));
        }
    }
}
