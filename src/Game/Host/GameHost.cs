using System.Globalization;

namespace LadleLane.Game;

/// <summary>Holds a running game: starts it, moves it on and lets it go. Window, headless run and tests all use this one.</summary>
public sealed class GameHost : IDisposable
{
    private const int PatienceWhenClosing = 10;

    private readonly IDisposable claim;
    private readonly LogFile log;

    private GameHost(IDisposable claim, LogFile log) => (this.claim, this.log) = (claim, log);

    /// <summary>None when another game is running on the same data.</summary>
    public static GameHost? Start(StartOptions options, DateTime utcNow, int seed)
    {
        if (FolderClaim.Take(options.Data) is not { } claim) return null;
        var host = new GameHost(claim, new LogFile(options.Data, "logs/game.log"));
        Log.Sink = host.Note;
        GameStart.DataFolder = options.Data;
        GameStart.KeyFolder = options.Keys;
        Assets.Open(FindAssets());
        GameStart.ResetAll();
        GameLoop.Start(utcNow, seed);
        PictureShare.Folder = options.Pictures;
        if (options.Tables is { } tables) TableFiles.LayOver(tables);
        Log.Info($"{GameInfo.Title} {GameInfo.Version} starts");
        AccountUtil.Settle(ServerAPI.IsSet);
        G.Initialize();
        PlatformServices.Links = new PlainLinks(options.Link);
        SplashScene.Open(options.Scene);
        return host;
    }

    /// <summary>One frame after the other. Whatever ends them, all that can be saved is; false when it was a fault.</summary>
    public static bool Play(Action frame, Func<bool> isOver)
    {
        try
        {
            while (!isOver()) frame();
            return true;
        }
        catch (Exception failed)
        {
            Log.Error("The game broke off", failed);
            CrashReport.Write(failed);
            return false;
        }
        finally
        {
            SaveNow();
        }
    }

    /// <summary>A text for the player when the game can't even begin.</summary>
    public static string TextWithoutGame(string id)
    {
        Assets.Open(FindAssets());
        TableDataManager.RescueTexts();
        return TextUtil.GetLocalizingText(id);
    }

    /// <summary>Saves what can be saved; true when it is all on the disk.</summary>
    public static bool SaveNow()
    {
        try
        {
            var saving = UserData.SaveAll();
            return saving.Wait(TimeSpan.FromSeconds(PatienceWhenClosing)) && saving.Result;
        }
        catch (Exception failed)
        {
            Log.Error("The last save failed", failed);
            return false;
        }
    }

    public void Dispose()
    {
        Preferences.File.Save();
        Log.Info("The game ends");
        Log.Sink = null;
        log.Dispose();
        claim.Dispose();
    }

    private void Note(LogLevel level, string line) =>
        log.Write($"{Clocks.UtcNow.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)} {line}");

    /// <summary>Beside the program when it was installed, above it when it was built from its source.</summary>
    private static string FindAssets()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "assets", "tables"))) return Path.Combine(folder.FullName, "assets");
        throw new DirectoryNotFoundException("The game's assets are not here");
    }
}
