using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

public sealed record ChatMessageSchema(bool isNotice, string? message, string? subject);

public sealed record BlockedUserSchema(string gamerId, string nickname);

/// <summary>The latest lines of the chat, without those of blocked players.</summary>
public static partial class ServerChat
{
    private static readonly List<BlockedUserSchema> _blockedUserList = [];
    private static readonly Dictionary<string, object> _chatCached = [];

    public static FixedSizedQueue<ChatMessageSchema> ChatLogs { get; } = new(50);

    public static IReadOnlyList<BlockedUserSchema> BlockedUserList => _blockedUserList;

    public static bool HasBlockedUser(string gamerId) => _blockedUserList.Exists(user => user.gamerId == gamerId);

    public static void ParseBlockedUserList(JsonArray data)
    {
        _blockedUserList.Clear();
        foreach (var user in ServerJson.Objects(data))
            _blockedUserList.Add(new(ServerJson.Text(user["gamerId"]) ?? "", ServerJson.Text(user["nick_name"]) ?? ""));
    }

    public static void EnqueueChatMsg(string message, string gamerId, string nickname)
    {
        if (HasBlockedUser(gamerId)) return;
        ChatLogs.Enqueue(ServerJson.Read<ChatMessageSchema>(message) ?? throw new JsonException("The line is empty"));
    }

    /// <summary>Only gets the line ready: the server has no event yet that takes one.</summary>
    public static void Send(string message, int rank)
    {
        if (!IsConnected) return;
        _chatCached["message"] = message;
        _chatCached["rank"] = rank;
    }

    /// <summary>A JSON string in which every letter stands as itself.</summary>
    public static void WriteStringNoUnicode(TextWriter writer, string str) => writer.Write($"\"{string.Concat(str.Select(Escaped))}\"");

    private static string Escaped(char letter) => letter switch
    {
        '\b' => @"\b",
        '\t' => @"\t",
        '\n' => @"\n",
        '\f' => @"\f",
        '\r' => @"\r",
        '"' or '\\' => $"\\{letter}",
        _ => $"{letter}",
    };

    /// <summary>Who hears a line is in the chat, whether or not the server has said so.</summary>
    private static void HearLine(string[] arguments)
    {
        EnqueueChatMsg(arguments[0], arguments[1], arguments[2]);
        OnJoinChat?.Invoke();
    }
}
