using LadleLane.Desktop;

namespace LadleLane.Tests;

public sealed class OwnSizeTests
{
    [Theory]
    [InlineData("left as it is", 700, 700, 700)]
    [InlineData("closed just after it was made smaller", 500, 700, 700, 500)]
    [InlineData("maximised", 700, 700, 700, 0, 0, 0)]
    [InlineData("maximised in steps, of which the last says so", 700, 700, 700, 900, 1600, 0, 0, 0)]
    [InlineData("released, which says so before the size changes, and maximised again", 700, 700, 700, 0, 0, 0, 1600, 0, 0, 0)]
    [InlineData("released, made smaller and maximised again", 500, 700, 700, 0, 0, 1600, 500, 500, 0)]
    public void What_stretches_a_window_leaves_its_own_size(string window, int expected, params int[] widths)
    {
        var own = new OwnSize();
        for (var i = 0; i < widths.Length; i++) own.Note(widths[i] == 0 ? null : (widths[i], 600), now: i * 0.5);
        Assert.True(own.Last == (expected, 600), window);
    }
}
