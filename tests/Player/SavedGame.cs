namespace LadleLane.Tests;

/// <summary>The game of the account "_a1", whose saves lie on a disk that a test can break.</summary>
internal sealed class SavedGame
{
    public SavedGame(string time = "2025-06-01 10:00:00")
    {
        TestGame.Start(time);
        TestGame.OpenAssets();
        TableDataManager.LoadAllAsync().WaitFor();
        Preferences.File.SetString("account_id_prefs_key", "_a1");
        ServerEncryptController.Disk = _ => Disk;
        Load();
    }

    public BreakableDisk Disk { get; } = new();

    /// <summary>What the next start would find, whatever became of this one.</summary>
    public void Load()
    {
        GameEtcController.Reset();
        Disk.Repair();
        ServerEncryptController.SetServerEncrypt().WaitFor();
        UserData.InitAllUserBase();
        UserData.LoadAll().WaitFor();
    }

    /// <summary>Without a frame going by, as when the window closes.</summary>
    public static bool Save() => UserData.SaveAll().Result;
}
