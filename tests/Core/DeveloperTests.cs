using System.Text.Json;

namespace LadleLane.Tests;

/// <summary>What only developers may do: it works, and a player's build has no way to it.</summary>
public sealed class DeveloperTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    private readonly WebServer server = new();

    public DeveloperTests()
    {
        TestGame.Start();
        Assets.Open(folder.CreateSubdirectory("assets").FullName);
    }

    public void Dispose()
    {
        server.Dispose();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Texts_from_the_writers_replace_the_games_only_when_they_can_be_read()
    {
        var asked = server.Answer("""{ "hello": { "en": "Meow" } }""");
        WebServer.Wait(TableDataManager.FetchTexts(server.Address));
        Assert.Matches(@"^GET /\?random=\d+ ", asked.WaitFor());
        server.Answer("no table");
        Assert.ThrowsAny<JsonException>(() => WebServer.Wait(TableDataManager.FetchTexts(server.Address)));
        Assert.Equal("Meow", TableDataManager.dicLocalizeInfo["hello"].En);

        ProjectConfig.Instance.testLocalizeAddress = server.Address;
        Assert.Equal(PlatformUtil.IsDev, TableDataManager.ApplyTestLocalizeWithURL());
    }

    [Fact]
    public void The_sync_script_beside_the_assets_is_run()
    {
        if (OperatingSystem.IsWindows()) return;
        Assert.Null(ProjectConfig.StartSyncScript());
        var script = Path.Combine(folder.CreateSubdirectory("Shell").FullName, "datasync.sh");
        File.WriteAllText(script, "#!/bin/sh\necho synced");
        Assert.Null(ProjectConfig.StartSyncScript());

        File.SetUnixFileMode(script, UnixFileMode.UserRead | UnixFileMode.UserExecute);
        Assert.Equal(PlatformUtil.IsDev, ProjectConfig.DataSync());
        using var sync = ProjectConfig.StartSyncScript()!;
        Assert.Equal("synced", sync.StandardOutput.ReadLine());
    }
}
