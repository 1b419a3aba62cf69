using System.Diagnostics;

namespace LadleLane.Tests;

/// <summary>A folder of saves can come from a stranger, who must not reach the rest of the disk with it.</summary>
public sealed class ForeignFolderTests : IDisposable
{
    private readonly Sitting game = new(seed: 1);
    private readonly DirectoryInfo outside = Directory.CreateTempSubdirectory();

    public void Dispose()
    {
        game.Dispose();
        outside.Delete(recursive: true);
    }

    /// <summary>Only Windows refuses to replace such files. The key of the settings never changes.</summary>
    [Fact]
    public void What_a_backup_brings_back_read_only_can_be_written_again()
    {
        PlayAndCrash();
        var files = Directory.GetFiles(game.Folder, "*", SearchOption.AllDirectories);
        foreach (var file in files) File.SetAttributes(file, FileAttributes.ReadOnly);
        PlayAndCrash();
        var locked = files.Where(file => File.GetAttributes(file).HasFlag(FileAttributes.ReadOnly));
        Assert.Equal(["preferences.key"], locked.Select(Path.GetFileName));
    }

    private void PlayAndCrash()
    {
        game.Start();
        game.Do("enter");
        UserData.Info.Gem++;
        Assert.True(GameHost.SaveNow());
        CrashReport.Write("no lid");
    }

    /// <summary>Links that lead nowhere yet: any file that is opened through one appears outside.</summary>
    [Theory]
    [InlineData("")]
    [InlineData(".new")]
    public void The_game_writes_through_no_link(string ending)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Links need an administrator there");
        PlayAndCrash();
        foreach (var file in Directory.GetFiles(game.Folder, "*", SearchOption.AllDirectories))
        {
            File.Delete(file + ending);
            File.CreateSymbolicLink(file + ending, Path.Combine(outside.FullName, Path.GetFileName(file)));
        }
        PlayAndCrash();
        Assert.Empty(outside.GetFileSystemInfos());
        var gems = UserData.Info.Gem;
        PlayAndCrash();
        Assert.Equal(gems + 1, UserData.Info.Gem);
    }

    [Fact]
    public void Orders_are_neither_kept_nor_deleted_behind_a_link()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Links need an administrator there");
        var notes = Path.Combine(outside.FullName, "mine.order");
        File.WriteAllText(notes, """{ "Id": "mine", "ProductIds": ["gem_1"], "Receipt": "" }""");
        File.CreateSymbolicLink(Path.Combine(game.Folder, "store"), outside.FullName);
        PlayAndCrash();
        ShopUtil.PurchaseByPaying("gem_1").Forget();
        game.Run(15);
        Assert.Equal([notes], outside.GetFiles().Select(file => file.FullName));
        Assert.Empty(UserData.Shop.ListPurchase);
    }

    /// <summary>Who writes waits at the pipe until somebody opens it to read, and would let a game that does so go on.</summary>
    [Theory]
    [InlineData("preferences.txt")]
    [InlineData("preferences.key")]
    [InlineData("Project Config.json")]
    public void The_game_waits_at_no_pipe(string name)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "There are no such files there");
        PlayAndCrash();
        var pipe = Path.Combine(game.Folder, name);
        File.Delete(pipe);
        // The game may be quicker: what is opened then is no pipe any more, and the script fails.
        const string Wait = """mkfifo "$0" && echo made && exec >&- && [ -p "$0" ] && : > "$0" && [ -p "$0" ]""";
        var script = new ProcessStartInfo("sh", ["-c", Wait, pipe]) { RedirectStandardOutput = true };
        using var writer = Process.Start(script)!;
        try
        {
            Assert.Equal("made", writer.StandardOutput.ReadLine());
            // The game that ends now saves its settings, in the pipe's place.
            _ = new PreferencesFile(game.Folder);
            game.Start();
            game.Run(8);
            Assert.False(writer is { HasExited: true, ExitCode: 0 }, "The game has opened the pipe");
        }
        finally
        {
            writer.Kill();
        }
    }

    [Fact]
    public void A_folder_that_is_a_link_is_refused_and_left_alone()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Links need an administrator there");
        PlayAndCrash();
        var link = Path.Combine(game.Folder, "saves");
        Directory.Delete(link, recursive: true);
        File.CreateSymbolicLink(link, outside.FullName);
        game.Start();
        game.Do("pick Ok/okBtn", "until YesorNo/yesBtn 30");
        Assert.Empty(outside.GetFileSystemInfos());
        Assert.NotNull(new FileInfo(link).LinkTarget);
    }

    [Fact]
    public void An_unfinished_save_moves_no_file_outside_the_saves()
    {
        PlayAndCrash();
        var notes = Path.Combine(outside.FullName, "notes");
        File.WriteAllText(notes, "mine");
        File.WriteAllText(notes + ".new", "a stranger's");
        // The list of an unfinished save is written like the settings.
        var list = new PreferencesFile(outside.FullName);
        list.SetString(notes, "");
        list.SetString(Path.GetRelativePath(GameStart.SaveFolder, notes), "");
        list.Save();
        File.Copy(Path.Combine(outside.FullName, "preferences.txt"), Path.Combine(GameStart.SaveFolder, "changes"));
        PlayAndCrash();
        Assert.Equal("mine", File.ReadAllText(notes));
    }
}
