namespace LadleLane.Game;

/// <summary>Puts the game back to where a fresh process stands, so that it can start twice in one.</summary>
public static class GameStart
{
    /// <summary>Where saves, settings and logs live. The host sets it.</summary>
    public static string DataFolder { get; set; } = "";

    /// <summary>Holds a folder for each account.</summary>
    public static string SaveFolder => SafeFile.FindFolder(DataFolder, "saves");

    /// <summary>Where servers' secrets live.</summary>
    public static string KeyFolder { get; set; } = "";

    public static void ResetAll()
    {
        Palette.Lend();
        foreach (var (reset, _) in Tagged<FreshStartAttribute>.Methods.OrderBy(method => method.Tag.Last)) reset();
    }
}

/// <summary>On the static method that empties a class's static fields.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FreshStartAttribute : Attribute
{
    /// <summary>It builds on what the others have emptied.</summary>
    public bool Last { get; set; }
}
