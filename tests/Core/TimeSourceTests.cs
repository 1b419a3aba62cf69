using System.Net;
using System.Net.Sockets;

namespace LadleLane.Tests;

public sealed class TimeSourceTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("ladle-lane-").FullName;
    private readonly TcpListener server = new(IPAddress.Loopback, 0);

    public TimeSourceTests()
    {
        server.Start();
        var address = $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/";
        File.WriteAllText(Path.Combine(folder, "Project Config.json"), $$"""{ "timeSource": "{{address}}" }""");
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
        Answer("Wed, 06 Mar 2024 08:00:00 GMT");
        Wait(TimeUtil.Initialize());
        Assert.Equal(new DateTime(2024, 3, 6, 8, 0, 0), TimeUtil.Now);
        server.Stop();
        GameLoop.Step(0.1, Clocks.UtcNow.AddHours(2));
        Assert.Equal(10, TimeUtil.Now.Hour);
    }

    [Fact]
    public void Without_an_answer_the_player_is_told_and_the_device_is_trusted_meanwhile()
    {
        server.Stop();
        Wait(TimeUtil.Initialize());
        TestGame.Run(1, frame: 0.1);
        Assert.True(Popups.IsUp("Ok"));
        Assert.Equal(new DateTime(2024, 3, 5), TimeUtil.Now.Date);
    }

    private void Answer(string date) => Task.Run(async () =>
    {
        using var asked = await server.AcceptTcpClientAsync();
        var stream = asked.GetStream();
        _ = await stream.ReadAsync(new byte[4096]);
        await stream.WriteAsync(System.Text.Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nDate: {date}\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"));
    });

    /// <summary>The network takes real time, the pauses between two tries the game's.</summary>
    private static void Wait(Task task)
    {
        while (!task.IsCompleted)
        {
            TestGame.Run(0.01, frame: 0.01);
            Thread.Yield();
        }
        task.GetAwaiter().GetResult();
    }
}
