using System.Collections.Concurrent;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Tests;

/// <summary>A game server with one account. It speaks the real wire format, and fails, stalls and lies when it is told to.</summary>
internal sealed class GameServer : LoopbackServer
{
    public const string Passphrase = "test-passphrase", Token = "a-secret-token", Time = "2024-03-05T10:30:00Z";

    /// <summary>In the place of a call's name: whichever comes next.</summary>
    public const string AnyCall = "*";

    private readonly List<(string Type, string Message)> commands = [];
    private readonly TaskCompletionSource closing = new();
    private (WebSocket Socket, TcpClient Line) channel;
    private int underWay;

    /// <summary>Every request: the last word of its path, what it said, and when by the game's clock.</summary>
    public ConcurrentQueue<(string Call, JsonObject Said, double At)> Heard { get; } = [];

    /// <summary>Answers that take the place of the next ones to that call.</summary>
    public ConcurrentDictionary<string, Queue<Func<Task<(int, string)?>>>> Instead { get; } = [];

    public JsonObject Account { get; } = new() { ["gamerId"] = "gamer_1", ["access_token"] = Token };

    public Dictionary<string, string> Cloud { get; } = [];

    public ConcurrentQueue<string> Joined { get; } = [];

    /// <summary>What the operator does at each join; the first is 1.</summary>
    public Action<int>? OnJoin { get; set; }

    /// <summary>So many of the next channels are hung up on before the first word.</summary>
    public int HandshakesToDrop { get; set; }

    public bool Overlapped { get; private set; }

    public static string Seal(string json) => KorvaCrypt.AESEncrypt256(json, Passphrase);

    public JsonObject Last(string call) => Heard.Last(heard => heard.Call == call).Said;

    public int Count(string call) => Heard.Count(heard => heard.Call == call);

    public void Next(string call, int status, string body) => Next(call, () => Task.FromResult<(int, string)?>((status, body)));

    public void Next(string call, string json) => Next(call, 200, Seal(json));

    public void Next(string call, Func<Task<(int, string)?>> answer) => Instead.GetOrAdd(call, _ => []).Enqueue(answer);

    public void Stall(string call) => Next(call, () => closing.Task.ContinueWith<(int, string)?>(_ => null));

    /// <summary>It is handed out once, with the next account data.</summary>
    public void Register(string type, string message = "") => commands.Add((type, message));

    public void Emit(params string[] nameAndArguments) => Say("42" + JsonSerializer.Serialize(nameAndArguments));

    public void CutChannel() => channel.Line?.Client?.Close(0);

    public override void Dispose()
    {
        closing.TrySetResult();
        base.Dispose();
    }

    protected override async Task<(int Status, string Body)?> Answer(string method, string path, string body)
    {
        var call = path[(path.LastIndexOf('/') + 1)..];
        var said = JsonNode.Parse(KorvaCrypt.AESDecrypt256(body, Passphrase).TrimEnd('\0'))!.AsObject();
        Heard.Enqueue((call, said, Clocks.Real));
        if (Interlocked.Increment(ref underWay) > 1) Overlapped = true;
        var answer = (Planned(call) ?? Planned(AnyCall)) is { } other
            ? await other()
            : (200, Seal(new JsonObject { ["code"] = 200, ["utcTimeString"] = Time, ["data"] = Data(call, said) }.ToJsonString()));
        Interlocked.Decrement(ref underWay);
        return answer;
    }

    protected override async Task Talk(WebSocket socket, TcpClient line)
    {
        channel = (socket, line);
        if (HandshakesToDrop > 0 && HandshakesToDrop-- > 0) return;
        Say("""0{"sid":"a","upgrades":[],"pingInterval":25000,"pingTimeout":5000}""");
        for (var buffer = new byte[4096]; await socket.ReceiveAsync(buffer, default) is { Count: > 0 } frame;)
        {
            var packet = Encoding.UTF8.GetString(buffer, 0, frame.Count);
            if (packet.StartsWith("40")) Say("""40{"sid":"b"}""");
            if (!packet.StartsWith("42") || JsonSerializer.Deserialize<string[]>(packet[2..]) is not ["JOIN_CHAT", var player]) continue;
            Emit("SERVER_JOIN_CHAT");
            Joined.Enqueue(player);
            OnJoin?.Invoke(Joined.Count);
        }
    }

    private Func<Task<(int, string)?>>? Planned(string call) =>
        Instead.TryGetValue(call, out var planned) && planned.TryDequeue(out var answer) ? answer : null;

    private void Say(string packet) =>
        channel.Socket.SendAsync(Encoding.UTF8.GetBytes(packet), WebSocketMessageType.Text, true, default).Wait();

    private JsonNode Data(string call, JsonObject said)
    {
        switch (call)
        {
            case "connInfo": return new JsonObject { ["isRequiredUpdate"] = false, ["labels"] = new JsonArray("Effect") };
            case "getServerTime": return new JsonObject();
            case "load": return new JsonArray([.. Cloud.Select(part => Stored(part.Key, part.Value))]);
            case "save": foreach (var (name, text) in JsonNode.Parse((string)said["data"]!)!.AsObject()) Cloud[name] = (string)text!; break;
            case "changeAccountLanguage": Account["language"] = (string?)said["language"]; break;
            case "changeNotification": Account["game_notification_status"] = (bool)said["isOn"]!; break;
            case "changePush": Account[$"agree_{said["type"]}_push".ToLowerInvariant()] = (bool)said["isOn"]!; break;
        }
        var account = Account.DeepClone();
        account["registered_server_command"] =
            JsonSerializer.SerializeToNode(commands.Select(command => new { commandType = command.Type, message = command.Message }));
        commands.Clear();
        return new JsonObject { ["userData"] = account };
    }

    private static JsonObject Stored(string name, string text) =>
        new() { ["tableName"] = name, ["tableData"] = JsonNode.Parse(text), ["lastSaveTime"] = Time };
}
