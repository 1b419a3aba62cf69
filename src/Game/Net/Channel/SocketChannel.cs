using System.Text.Json;
using SocketIOClient;
using SocketIOClient.Transport;

namespace LadleLane.Game;

/// <summary>A Socket.IO connection that comes back by itself, and tells what it hears on the game's thread.</summary>
internal sealed class SocketChannel(string address, Action connected, Action disconnected) : IDisposable
{
    /// <summary>With each try in a row the pause and the patience grow by so many seconds, up to the last.</summary>
    private const int PauseStep = 1, PatienceStep = 2, LastStep = 5;

    private readonly SynchronizationContext game = SynchronizationContext.Current!;
    private readonly Uri server = WebClient.Trusted(address);
    private readonly Dictionary<string, Action<string[]>> handlers = [];
    private readonly TaskCompletionSource closed = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private SocketIO? socket;

    public bool IsConnected => socket is { Connected: true };

    private bool IsClosed => closed.Task.IsCompleted;

    /// <param name="handler">Gets the event's arguments as texts.</param>
    public void On(string name, Action<string[]> handler) => handlers[name] = handler;

    /// <summary>The library's own reconnection is not used: it gives up for good when a line breaks during the handshake.</summary>
    public async Task Open()
    {
        for (var step = 1; !IsClosed; await Wait.Real(step * PauseStep))
        {
            var line = socket = NewSocket();
            var hasStood = await Task.Run(() => Hold(line, TimeSpan.FromSeconds(step * PatienceStep)));
            step = hasStood ? 1 : Math.Min(step + 1, LastStep);
        }
    }

    public void Emit(string name, params object[] arguments) => Send(socket!, name, arguments).Forget();

    public void Dispose() => closed.TrySetResult();

    private SocketIO NewSocket()
    {
        var line = new SocketIO(server, new SocketIOOptions { Transport = TransportProtocol.WebSocket, Reconnection = false });
        line.OnConnected += (_, _) => OnGameThread(connected);
        line.OnDisconnected += (_, _) => OnGameThread(disconnected);
        foreach (var (name, handler) in handlers) line.On(name, heard => Hear(heard, handler));
        return line;
    }

    private void Hear(SocketIOResponse heard, Action<string[]> handler)
    {
        var arguments = Enumerable.Range(0, heard.Count).Select(index => heard.GetValue<JsonElement>(index).ToString()).ToArray();
        OnGameThread(() => handler(arguments));
    }

    /// <summary>One connection from its opening to its end. False when it never stood.</summary>
    private async Task<bool> Hold(SocketIO line, TimeSpan patience)
    {
        TaskCompletionSource greeted = new(TaskCreationOptions.RunContinuationsAsynchronously);
        TaskCompletionSource cut = new(TaskCreationOptions.RunContinuationsAsynchronously);
        line.OnConnected += (_, _) => greeted.TrySetResult();
        line.OnDisconnected += (_, _) => cut.TrySetResult();
        try
        {
            using var ending = line;
            await line.ConnectAsync();
            await greeted.Task.WaitAsync(patience);
            await Task.WhenAny(cut.Task, closed.Task);
        }
        catch (Exception failed)
        {
            OnGameThread(() => Log.Info($"The socket channel does not open: {failed.Message}"));
        }
        return greeted.Task.IsCompleted;
    }

    /// <summary>A line can break under any word. The channel hears of that by itself, and joins again.</summary>
    private static async Task Send(SocketIO line, string name, object[] arguments)
    {
        try
        {
            await Task.Run(() => line.EmitAsync(name, arguments));
        }
        catch (Exception failed)
        {
            Log.Info($"{name} did not reach the server: {failed.Message}");
        }
    }

    /// <summary>One event that makes no sense must not take the frame down.</summary>
    private void OnGameThread(Action work) => game.Post(_ =>
    {
        try
        {
            if (!IsClosed) work();
        }
        catch (Exception failed)
        {
            Log.Error("What the server said over the socket can't be used", failed);
        }
    }, null);
}
