namespace LadleLane.Tests;

public sealed class CameraTests
{
    private readonly GameController street;
    private readonly MainCameraController camera;

    public CameraTests()
    {
        Street.Load();
        street = Street.Open();
        camera = MainCameraController.Instance!;
        Street.Run(10);
    }

    [Theory]
    [InlineData(6, 10)]
    [InlineData(7.5, 9.175)]
    [InlineData(9, 8.35)]
    public void The_further_out_the_closer_the_bounds(float size, float right)
    {
        TableDataManager.dicExtendInfo["1"].MaxCameraArea = [-10, 10, 10, -10];
        camera.RefreshCameraArea();
        camera.camera!.Size = camera.PinchCamera!.zoom = size;
        camera.Object.LocalPosition = camera.Object.LocalPosition with { X = 50, Y = -50 };
        Street.Run(0.1);
        Assert.Equal((right, -right), (camera.Object.LocalPosition.X, camera.Object.LocalPosition.Y));
    }

    [Fact]
    public void Left_alone_the_game_watches_the_owner_cat_until_somebody_touches_it()
    {
        Street.Run(55);
        Assert.Equal(40, Clocks.FrameRate);
        street.OwnerCat!.isBusy = true;
        street.OwnerCat.Object.Position = new Vector3(4, 0, 2);
        Street.Run(20);
        Assert.InRange(Vector2.Distance(camera.camera!.WorldToScreen(new Vector3(4, 0, 2)), new Vector2(540, 960)), 0, 30);

        Input.Press(new Vector2(540, 1000));
        Street.Run(0.2);
        Assert.Equal(60, Clocks.FrameRate);
    }
}
