using LadleLane.Desktop;

namespace LadleLane.Tests;

public sealed class TouchpadTests
{
    [Theory]
    [InlineData("a wheel", false, false, 1f, 1f, 3f, -2f)]
    [InlineData("a fine wheel", false, false, 1 / 8f, 63 / 120f, 126 / 120f, 1 / 120f)]
    [InlineData("fingers, which go by whole clicks now and then", false, true, 0.3320f, 1f, -0.5078f, 2.25f)]
    [InlineData("a Mac's wheel", true, false, 0.1000061f, 0.3000183f, 1.000061f)]
    [InlineData("fingers on a Mac", true, true, 0.1f, 1.7f, 1f, -12.3f)]
    public void Fingers_are_told_from_a_wheel(string what, bool isOnMac, bool areFingers, params float[] clicks)
    {
        var touchpad = new Touchpad(isOnMac);
        for (var i = 0; i < clicks.Length; i++) Assert.True(touchpad.WasMoved(clicks[i], now: i * 0.01) == areFingers, $"{what}: {clicks[i]}");
    }

    [Fact]
    public void A_wheel_counts_in_clicks_again_soon_after_the_fingers()
    {
        var touchpad = new Touchpad(isOnMac: false);
        Assert.True(touchpad.WasMoved(0.3320f, now: 10));
        Assert.False(touchpad.WasMoved(1, now: 10.5));
    }
}
