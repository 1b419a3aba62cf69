namespace LadleLane.Tests;

public sealed class TableTests
{
    [Fact]
    public void The_games_tables_hold_together()
    {
        TestTables.Load();
        var faults = DataCheck.Run();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }
}
