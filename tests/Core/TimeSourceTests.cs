namespace LadleLane.Tests;

public sealed class TimeSourceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("ladle-lane-").FullName;
    private readonly WebServer server = new();

    public TimeSourceTests()
    {
        File.WriteAllText(Path.Combine(folder, "Project Config.json"), $$"""{ "timeSource": "{{server.Address}}" }""");
        TestGame.Start("2024-03-05 10:00:00", folder);
        TestGame.OpenAssets();
    }

    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_clock_follows_the_time_source_also_after_a_sleep()
    {
        server.Answer(date: "Wed, 06 Mar 2024 08:00:00 GMT");
        WebServer.Wait(TimeUtil.Initialize());
        Assert.Equal(new DateTime(2024, 3, 6, 8, 0, 0), TimeUtil.Now);
        server.Dispose();
        GameLoop.Step(0.1, Clocks.UtcNow.AddHours(2));
        Assert.Equal(10, TimeUtil.Now.Hour);
    }

    [Fact]
    public void Without_an_answer_the_player_is_told_and_the_device_is_trusted_meanwhile()
    {
        server.Dispose();
        WebServer.Wait(TimeUtil.Initialize());
        TestGame.Run(1, frame: 0.1);
        Assert.True(Popups.IsUp("Ok"));
        Assert.Equal(new DateTime(2024, 3, 5), TimeUtil.Now.Date);
    }
}
