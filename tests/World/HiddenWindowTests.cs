using LadleLane.Desktop;

namespace LadleLane.Tests;

public sealed class HiddenWindowTests
{
    private readonly HiddenWindow window = new();

    [Theory]
    [InlineData("beside the one that the player works with", false, 2, 16)]
    [InlineData("on a desktop that takes two pictures a second", false, 50, 50, 50, 50, 50, 50, 50, 50, 50, 20)]
    [InlineData("minimised", true, 50)]
    public void Only_a_window_whose_pictures_are_all_lost_is_hidden(string where, bool isHidden, params int[] milliseconds)
    {
        for (var i = 0; i < 600; i++)
        {
            window.Note(milliseconds[i % milliseconds.Length] / 1000.0);
            Assert.True(window.IsHidden == (isHidden && i >= 9), where);
        }
    }

    [Fact]
    public void One_picture_a_second_finds_out_whether_it_is_seen_again()
    {
        Assert.False(window.TriesAgain(0));
        for (var i = 0; i < 10; i++) window.Note(0.05);
        Assert.Equal([true, false, true, false], new[] { 7, 7.9, 8, 8.1 }.Select(window.TriesAgain));
        window.Note(0.05);
        Assert.True(window.IsHidden);
        window.Note(0.002);
        Assert.False(window.IsHidden);
    }
}
