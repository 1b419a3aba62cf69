using System.Net;
using System.Net.Sockets;
using System.Text;

namespace LadleLane.Tests;

public sealed class InternetTimeTests : IDisposable
{
    private readonly TcpListener server = new(IPAddress.Loopback, 0);

    public InternetTimeTests()
    {
        TestGame.Start();
        server.Start();
    }

    public void Dispose() => server.Dispose();

    [Fact]
    public void The_first_answer_with_a_date_tells_the_time()
    {
        const string date = "Date: Sun, 01 Mar 2026 09:00:05 GMT";
        new Thread(() => Serve($"503 Busy\r\n{date}", "200 OK\r\nDate: soon", $"200 OK\r\n{date}")) { IsBackground = true }.Start();
        var (ok, time) = Ask($"http://{server.LocalEndpoint}/");
        Assert.Equal((true, new DateTime(2026, 3, 1, 9, 0, 5), DateTimeKind.Utc), (ok, time, time.Kind));
        Assert.Equal(2, Log.Recent().Length);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("file:///etc/hostname", false)]
    public void Without_an_answer_it_is_the_time_of_the_device(string source, bool ok)
    {
        var answer = Ask(source);
        Assert.Equal((ok, Clocks.UtcNow), answer);
    }

    private static (bool Ok, DateTime Time) Ask(string source)
    {
        ProjectConfig.Instance.timeSource = source;
        var asking = NetworkManager.GetInternetTime();
        while (!asking.IsCompleted) TestGame.Run(0.1, 0.1);
        return asking.WaitFor();
    }

    private void Serve(params string[] answers)
    {
        foreach (var answer in answers)
        {
            using var client = server.AcceptTcpClient();
            using var request = new StreamReader(client.GetStream());
            while (request.ReadLine() is { Length: > 0 }) { }
            client.GetStream().Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {answer}\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"));
        }
    }
}
