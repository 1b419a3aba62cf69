using System.Net;
using System.Net.Sockets;
using System.Text;

namespace LadleLane.Tests;

/// <summary>A page on this machine that answers as often as it is told to.</summary>
internal sealed class WebServer : IDisposable
{
    private readonly TcpListener server = new(IPAddress.Loopback, 0);

    public WebServer()
    {
        server.Start();
        Address = $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/";
    }

    public string Address { get; }

    /// <summary>The network takes real time, the pauses between two tries the game's.</summary>
    public static void Wait(Task task)
    {
        while (!task.IsCompleted)
        {
            TestGame.Run(0.01, frame: 0.01);
            Thread.Yield();
        }
        task.GetAwaiter().GetResult();
    }

    /// <summary>Answers the next request, and gives what was asked.</summary>
    public Task<string> Answer(string text = "", string date = "Tue, 05 Mar 2024 10:00:00 GMT") => Task.Run(async () =>
    {
        using var asked = await server.AcceptTcpClientAsync();
        var (stream, request) = (asked.GetStream(), new byte[4096]);
        var length = await stream.ReadAsync(request);
        await stream.WriteAsync(Encoding.ASCII.GetBytes(
            $"HTTP/1.1 200 OK\r\nDate: {date}\r\nContent-Length: {text.Length}\r\nConnection: close\r\n\r\n{text}"));
        return Encoding.ASCII.GetString(request, 0, length);
    });

    public void Dispose() => server.Dispose();
}
