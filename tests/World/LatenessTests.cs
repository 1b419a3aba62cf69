using LadleLane.Desktop;

namespace LadleLane.Tests;

public sealed class LatenessTests
{
    [Theory]
    [InlineData("a steady machine", false, 17)]
    [InlineData("a screen of 50 pictures, which is no slow machine", false, 20)]
    [InlineData("one frame in ten misses its picture", false, 17, 17, 17, 17, 17, 17, 17, 17, 17, 33)]
    [InlineData("frames come unevenly, but enough of them", false, 10, 23)]
    [InlineData("every second frame misses its picture", true, 17, 33)]
    [InlineData("too slow throughout", true, 30)]
    public void Only_frames_that_stay_late_count(string machine, bool isSlow, params int[] milliseconds)
    {
        var lateness = new Lateness();
        for (var i = 0; i < 1200; i++) lateness.Note(milliseconds[i % milliseconds.Length] / 1000.0, wanted: 1 / 60.0, new Vector2(i));
        Assert.True(lateness.IsLasting == isSlow, machine);
    }

    /// <summary>Some systems let it take one picture a second, others one in 60 ms.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.06)]
    public void A_dark_screen_is_no_slow_machine(double seconds)
    {
        var lateness = new Lateness();
        for (var i = 0; i < 1200; i++) lateness.Note(seconds, wanted: 1 / 60.0, Vector2.Zero);
        Assert.False(lateness.IsLasting);
    }

    [Fact]
    public void Screens_that_load_and_a_night_asleep_are_only_stumbles()
    {
        var lateness = new Lateness();
        for (var i = 0; i < 1200; i++) lateness.Note(i % 60 == 0 ? 3600 : 1 / 60.0, wanted: 1 / 60.0, new Vector2(i));
        Assert.False(lateness.IsLasting);
    }
}
