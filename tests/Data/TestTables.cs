namespace LadleLane.Tests;

/// <summary>Loads the game's own tables for a test, with rows of its own laid over them if it likes.</summary>
internal static class TestTables
{
    public static void Load(string? over = null)
    {
        TestGame.Start();
        TestGame.OpenAssets();
        if (over is not null) TableFiles.LayOver(over);
        TableDataManager.LoadAllAsync().WaitFor();
    }
}
