namespace LadleLane.Tests;

public sealed class MainScreenTests : OpenStreetTests
{
    [Theory]
    [InlineData("moreBtn")]
    [InlineData("NewAreaProgress/UnlockTipNotify/smartTocuhArea_On")]
    public void Escape_closes_the_open_drawer_or_hint_before_it_asks_to_leave(string opener)
    {
        Start();
        Press(opener);
        Assert.NotNull(MainCanvasController.Instance!.Unfolded);
        Input.Key("escape");
        Assert.Equal((null, false), (MainCanvasController.Instance!.Unfolded, Popups.IsUp(GameExitPopup.popupName)));
        Input.Key("escape");
        Assert.True(Popups.IsUp(GameExitPopup.popupName));
    }
}
