namespace LadleLane.Tests;

public sealed class PaceTests
{
    /// <summary>The real street with the real rows, so a changed price that spoils the first hour shows up here.</summary>
    [Fact]
    public void A_newcomer_always_has_something_to_look_forward_to()
    {
        Street.Load();
        Street.Open();
        var player = new Newcomer();
        player.PlayUntil("area 2", minutes: 60);

        var diary = string.Join('\n', player.Diary);
        Assert.True(player.Firsts.GetValueOrDefault("station 1", 60) < 1 && player.Firsts.GetValueOrDefault("table 1", 60) < 1, diary);
        Assert.True(player.Firsts.GetValueOrDefault("staff", 60) < 10, diary);
        Assert.True(player.Firsts.ContainsKey("area 2"), diary);
        Assert.True(player.LongestWait < 60, $"Nothing could be paid for {player.LongestWait:0} seconds\n{diary}");
    }
}
