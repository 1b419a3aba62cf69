using System.Net.WebSockets;
using System.Reactive.Subjects;
using System.Text;
using SocketIOClient.Transport;

namespace LadleLane.Game;

/// <summary>Stays with the server it was given. The library's own socket goes wherever it is sent on.</summary>
internal sealed class DirectWebSocket : IClientWebSocket
{
    private readonly ClientWebSocket socket = new();
    private readonly HttpMessageInvoker door = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false });
    private readonly Subject<string> texts = new();
    private readonly Subject<byte[]> bytes = new();
    private bool isClosed;

    public IObservable<string> TextObservable => texts;

    /// <summary>Always silent: all that the game is told comes as text.</summary>
    public IObservable<byte[]> BytesObservable => bytes;

    public async Task ConnectAsync(Uri uri, CancellationToken cancellationToken)
    {
        await socket.ConnectAsync(uri, door, cancellationToken);
        _ = Listen();
    }

    public Task DisconnectAsync(CancellationToken cancellationToken) =>
        socket.CloseAsync(WebSocketCloseStatus.NormalClosure, "", cancellationToken);

    public Task SendAsync(byte[] bytes, TransportMessageType type, bool endOfMessage, CancellationToken cancellationToken)
    {
        var kind = type == TransportMessageType.Text ? WebSocketMessageType.Text : WebSocketMessageType.Binary;
        return socket.SendAsync(bytes, kind, endOfMessage, cancellationToken);
    }

    public void AddHeader(string key, string val) => socket.Options.SetRequestHeader(key, val);

    public void Dispose()
    {
        isClosed = true;
        socket.Dispose();
        door.Dispose();
    }

    /// <summary>The library takes an error for the end of the line, but not when it has hung up itself.</summary>
    private async Task Listen()
    {
        try
        {
            while (true) texts.OnNext(await Read());
        }
        catch (Exception cut)
        {
            if (!isClosed) texts.OnError(cut);
        }
    }

    private async Task<string> Read()
    {
        using var message = new MemoryStream();
        var buffer = new byte[8192];
        for (var isWhole = false; !isWhole;)
        {
            var part = await socket.ReceiveAsync(buffer.AsMemory(), default);
            if (part.MessageType == WebSocketMessageType.Close) throw new WebSocketException("The server has hung up");
            message.Write(buffer, 0, part.Count);
            if (message.Length > WebClient.LongestAnswer) throw new WebSocketException("The server says too much at once");
            isWhole = part.EndOfMessage;
        }
        return Encoding.UTF8.GetString(message.GetBuffer(), 0, (int)message.Length);
    }
}
