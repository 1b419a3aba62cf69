namespace LadleLane.Tests;

public sealed class DrivingTests : IDisposable, IScriptHost
{
    private static readonly DateTime morning = new(2026, 3, 1, 9, 0, 0, DateTimeKind.Utc);

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();
    private DateTime now;

    public bool Hurries { get; set; }

    public void Dispose()
    {
        TestGame.Start();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void The_same_script_seed_and_clock_give_the_same_run()
    {
        string StateOf(string run, int seed)
        {
            var file = Path.Combine(folder.FullName, run + ".json");
            Assert.Null(Play(run, seed, "enter", "fill", "drag 540 900 700 1100 0.5", "wait 20", $"state {file}"));
            return File.ReadAllText(file);
        }

        var first = StateOf("first", seed: 1);

        Assert.Equal(first, StateOf("second", seed: 1));
        Assert.NotEqual(first, StateOf("third", seed: 2));
    }

    [Theory]
    [InlineData("dance", "there is no such action")]
    [InlineData("wait soon", "'soon' is no number")]
    [InlineData("tap 1", "it takes 2 numbers")]
    [InlineData("film folder 0", "it takes a folder and a number of frames")]
    [InlineData("give gold 1", "there is no player yet")]
    [InlineData("press Nothing/here", "it can't be pressed: there is none")]
    [InlineData("until Nothing 1", "it still can't be pressed: there is none")]
    public void A_line_that_fails_stops_the_script_with_its_number_and_reason(string line, string reason) =>
        Assert.Equal($"line 2, '{line}': {reason}", Play("run", 1, "# a remark", line, "kill"));

    [Theory]
    [InlineData("--loud")]
    [InlineData("--seed")]
    [InlineData("--seed many")]
    [InlineData("--size 540")]
    [InlineData("--size 5x9")]
    [InlineData("--clock noon")]
    [InlineData("--drive no-such-script")]
    public void Options_that_make_no_sense_are_refused(string arguments) => Assert.Null(StartOptions.Parse(arguments.Split(' ')));

    Game.Hand IScriptHost.Hand => Game.Hand.WithoutWindow;

    void IScriptHost.Resize(int width, int height) => throw new NotSupportedException();

    void IScriptHost.SavePicture(string path) => throw new NotSupportedException();

    void IScriptHost.StartFilm(string folder, int every) => throw new NotSupportedException();

    void IScriptHost.CutFilm() => throw new NotSupportedException();

    void IScriptHost.MoveClock(TimeSpan by) => now += by;

    void IScriptHost.Kill() => throw new NotSupportedException();

    /// <summary>Why the script failed; none when it didn't.</summary>
    private string? Play(string data, int seed, params string[] script)
    {
        (now, OffThread.OnTheSpot) = (morning, true);
        using var host = GameHost.Start(new StartOptions { Data = Path.Combine(folder.FullName, data) }, now, seed);
        var player = new ScriptedPlayer(this);
        for (var playing = player.Play(script); !playing.IsCompleted;) GameLoop.Step(0.05, now = now.AddSeconds(0.05));
        return player.Failure;
    }
}
