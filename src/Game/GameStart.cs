namespace LadleLane.Game;

/// <summary>Puts the game back to where a fresh process stands, so that it can start twice in one.</summary>
public static class GameStart
{
    /// <summary>Where saves, settings and logs live. The host sets it.</summary>
    public static string DataFolder { get; set; } = "";

    public static void ResetAll()
    {
        GameEtcController.Reset();
        TableDataManager.Reset();
        TableFiles.Reset();
    }
}
