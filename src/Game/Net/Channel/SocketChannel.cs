using System.Text.Json;
using SocketIOClient;
using SocketIOClient.Transport;

namespace LadleLane.Game;

/// <summary>A Socket.IO connection that comes back by itself, and tells what it hears on the game's thread.</summary>
internal sealed class SocketChannel : IDisposable
{
    private const double PauseBeforeNextTry = 5;

    private readonly SynchronizationContext game = SynchronizationContext.Current!;
    private readonly SocketIO socket;
    private Task attempt = Task.CompletedTask;
    private bool isClosed;

    public SocketChannel(string address, Action connected, Action disconnected)
    {
        socket = new SocketIO(WebClient.Trusted(address), new SocketIOOptions { Transport = TransportProtocol.WebSocket });
        socket.OnConnected += (_, _) => OnGameThread(connected);
        socket.OnDisconnected += (_, _) => OnGameThread(disconnected);
    }

    public bool IsConnected => socket.Connected;

    /// <param name="handler">Gets the event's arguments as texts.</param>
    public void On(string name, Action<string[]> handler) => socket.On(name, heard =>
    {
        var arguments = Enumerable.Range(0, heard.Count).Select(index => heard.GetValue<JsonElement>(index).ToString()).ToArray();
        OnGameThread(() => handler(arguments));
    });

    public async Task Open()
    {
        while (!isClosed && !await TryToOpen()) await Wait.Real(PauseBeforeNextTry);
    }

    public void Emit(string name, params object[] arguments) => Send(name, arguments).Forget();

    /// <summary>The library can't let go of a connection that it is still making.</summary>
    public void Dispose()
    {
        isClosed = true;
        socket.Options.Reconnection = false;
        attempt.ContinueWith(_ => socket.Dispose(), TaskScheduler.Default);
    }

    /// <summary>A line can break under any word. The channel hears of that by itself, and joins again.</summary>
    private async Task Send(string name, object[] arguments)
    {
        try
        {
            await Task.Run(() => socket.EmitAsync(name, arguments));
        }
        catch (Exception failed)
        {
            Log.Info($"{name} did not reach the server: {failed.Message}");
        }
    }

    private async Task<bool> TryToOpen()
    {
        try
        {
            await (attempt = Task.Run(socket.ConnectAsync));
            return true;
        }
        catch (Exception failed)
        {
            if (!isClosed) Log.Warn($"The socket channel does not open: {failed.Message}");
            return false;
        }
    }

    /// <summary>One event that makes no sense must not take the frame down.</summary>
    private void OnGameThread(Action work) => game.Post(_ =>
    {
        try
        {
            if (!isClosed) work();
        }
        catch (Exception failed)
        {
            Log.Error("What the server said over the socket can't be used", failed);
        }
    }, null);
}
