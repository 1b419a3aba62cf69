namespace LadleLane.Tests;

public sealed class MainScreenTests : OpenStreetTests
{
    [Fact]
    public void Escape_closes_the_open_drawer_before_it_asks_to_leave()
    {
        Start();
        Press("moreBtn");
        Input.Key("escape");
        Assert.Equal((false, false), (MainCanvasController.Instance!.Drawer.IsOpen, Popups.IsUp(GameExitPopup.popupName)));
        Input.Key("escape");
        Assert.True(Popups.IsUp(GameExitPopup.popupName));
    }
}
