using System.Diagnostics;
using System.Text.Json.Nodes;

namespace LadleLane.Tests;

/// <summary>The built game in a process of its own, saving to the real disk.</summary>
public sealed class RealProcessTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void A_game_killed_in_the_midst_of_its_saves_loses_none_that_was_done()
    {
        // A cat point changes three files at once, and the gem has them saved.
        string[] saves = [.. Enumerable.Repeat((string[])["give catpoint 1", "give gem 1", "wait 0.05"], 200).SelectMany(lines => lines)];
        var points = 0;
        foreach (var saved in (int[])[1, 40, 150])
        {
            using (var game =
                Start(["taught all", "enter", .. saves[..(3 * saved)], "state told", .. saves[(3 * saved)..], "wait 1e9"], until: "told"))
            {
                game.Kill();
                game.WaitForExit();
            }
            var player = NextStart();
            Assert.InRange((int)player["Info"]!["catPoint"]!, points + saved, points + 200);
            points = (int)player["Info"]!["catPoint"]!;
            var counted = player["DailyMission"]!.AsArray().Single(mission => (int)mission!["id"]! == (int)MissionType.AddCatPoint);
            Assert.Equal(points, (int)counted!["count"]!);
        }
        Assert.Empty(folder.GetFiles("*.unreadable*", SearchOption.AllDirectories));
    }

    [Fact]
    public void Closing_the_game_saves_what_no_timer_has_saved_yet()
    {
        using (var game = Start(["taught all", "enter", "give candy 5", "quit"])) game.WaitForExit();
        Assert.Contains("""{"itemId":"candy","itemCount":5}""", NextStart()["Inventory"]!.ToJsonString());
    }

    [Fact]
    public void A_game_that_can_open_no_window_says_so_in_a_file()
    {
        var start = new ProcessStartInfo("dotnet", [BuiltGame(), "--data", folder.FullName]) { RedirectStandardError = true };
        start.Environment["SDL_VIDEODRIVER"] = "none";
        using var game = Process.Start(start)!;
        game.WaitForExit();
        Assert.Contains("No window can be opened", File.ReadAllText(Path.Combine(folder.FullName, "logs", "crash.txt")));
    }

    private JsonNode NextStart()
    {
        using var game = Start(["taught all", "enter", "state found", "quit"]);
        game.WaitForExit();
        Assert.Equal(0, game.ExitCode);
        return JsonNode.Parse(File.ReadAllText(Path.Combine(folder.FullName, "found")))!["player"]!;
    }

    /// <param name="until">A file that the script writes; the call waits for it.</param>
    private Process Start(string[] script, string? until = null)
    {
        File.WriteAllLines(Path.Combine(folder.FullName, "script"), script);
        var sign = Path.Combine(folder.FullName, until ?? "script");
        if (until is not null) File.Delete(sign);
        string[] arguments =
            [BuiltGame(), "--headless", "--seed", "1", "--clock", "2025-06-01T10:00:00Z", "--data", "data", "--drive", "script"];
        var game = Process.Start(new ProcessStartInfo("dotnet", arguments) { WorkingDirectory = folder.FullName })!;
        while (!File.Exists(sign) && !game.HasExited) Thread.Sleep(1);
        return game;
    }

    /// <summary>It lies in its project's folder as these tests lie in theirs.</summary>
    private static string BuiltGame()
    {
        var tests = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "..", "..", ".."));
        return Path.Combine(tests, "..", "src", "Desktop", Path.GetRelativePath(tests, AppContext.BaseDirectory), "LadleLane.dll");
    }
}
