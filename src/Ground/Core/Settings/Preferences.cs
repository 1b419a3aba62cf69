namespace LadleLane.Game;

/// <summary>
/// The settings beside the save files, as plain values. What nobody may read or change goes through <see cref="Crypto"/>.
/// </summary>
public static class Preferences
{
    private static PreferencesFile? file;

    public static PreferencesFile File => file ??= new PreferencesFile(GameStart.DataFolder == "" ? null : GameStart.DataFolder);

    [FreshStart]
    public static void Reset() => file = null;

    /// <summary>None while no data folder is set: then the game runs without leaving a trace.</summary>
    internal static string? PathOf(string name) =>
        GameStart.DataFolder == "" ? null : SafeFile.WithoutPipe(Path.Combine(GameStart.DataFolder, name));
}
