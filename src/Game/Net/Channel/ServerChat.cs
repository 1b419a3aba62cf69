namespace LadleLane.Game;

public static class ChatEvent
{
    public const string JOIN_CHAT = nameof(JOIN_CHAT), SERVER_JOIN_CHAT = nameof(SERVER_JOIN_CHAT);
    public const string LEAVE_CHAT = nameof(LEAVE_CHAT), SERVER_LEAVE_CHAT = nameof(SERVER_LEAVE_CHAT);
    public const string CHAT_MESSAGE = nameof(CHAT_MESSAGE), NOTICE_CHAT_MESSAGE = nameof(NOTICE_CHAT_MESSAGE);
    public const string SERVER_COMMAND_MESSAGE = nameof(SERVER_COMMAND_MESSAGE), SERVER_COMMAND_CHANGED = nameof(SERVER_COMMAND_CHANGED);
}

/// <summary>The channel on which the server speaks unasked: chat lines, notices and the operator's commands.</summary>
public static partial class ServerChat
{
    private static SocketChannel? _chatServer;

    public static event VoidDelegate? OnJoinChat, OnLeaveChat;

    /// <summary>Subject and message.</summary>
    public static event StringStringDelegate? OnNoticeChat;

    /// <summary>The command's type and its content.</summary>
    public static event StringStringDelegate? OnReceiveCommandChat;

    public static bool IsConnected => _chatServer is { IsConnected: true };

    /// <summary>A channel that is there already stays.</summary>
    public static void Connect()
    {
        if (_chatServer is not null) return;
        _chatServer = new SocketChannel(ServerAPI.URL, JoinChat, disconnected: () => OnLeaveChat?.Invoke());
        _chatServer.On(ChatEvent.SERVER_JOIN_CHAT, _ => OnJoinChat?.Invoke());
        _chatServer.On(ChatEvent.SERVER_LEAVE_CHAT, _ => OnLeaveChat?.Invoke());
        _chatServer.On(ChatEvent.CHAT_MESSAGE, HearLine);
        _chatServer.On(ChatEvent.NOTICE_CHAT_MESSAGE, arguments => PassOnIfForUs(arguments, OnNoticeChat));
        _chatServer.On(ChatEvent.SERVER_COMMAND_MESSAGE, arguments => PassOnIfForUs(arguments, OnReceiveCommandChat));
        _chatServer.On(ChatEvent.SERVER_COMMAND_CHANGED, _ => ReqRecentServerCommand().Forget());
        _chatServer.Open().Forget();
    }

    public static void Disconnect()
    {
        _chatServer?.Dispose();
        _chatServer = null;
    }

    public static void JoinChat()
    {
        if (!IsConnected) return;
        ChatLogs.Clear();
        _chatServer!.Emit(ChatEvent.JOIN_CHAT, AccountUtil.AccountId);
    }

    public static void LeaveChat()
    {
        if (IsConnected) _chatServer!.Emit(ChatEvent.LEAVE_CHAT);
    }

    public static void ReconnectChannel()
    {
        if (!IsConnected) return;
        OnLeaveChat += JoinOnce;
        LeaveChat();

        static void JoinOnce()
        {
            OnLeaveChat -= JoinOnce;
            JoinChat();
        }
    }

    /// <summary>The commands arrive with the account data of the answer.</summary>
    public static Task ReqRecentServerCommand() => ServerCall.Require(ServerAPI.GET_REGISTERED_SERVER_COMMAND, [], NetworkManager.Endless);

    [FreshStart]
    public static void Reset()
    {
        Disconnect();
        (OnJoinChat, OnLeaveChat, OnNoticeChat, OnReceiveCommandChat) = (null, null, null, null);
        ChatLogs.Clear();
        _blockedUserList.Clear();
        _chatCached.Clear();
    }

    /// <summary>The first argument is "all" in any case, or a platform's name in lower case. A command may come without content.</summary>
    private static void PassOnIfForUs(string[] arguments, StringStringDelegate? listeners)
    {
        var platform = arguments[0];
        if (platform.Equals("all", StringComparison.OrdinalIgnoreCase) || platform == PlatformUtil.GetPlatform().ToLowerInvariant())
            listeners?.Invoke(arguments[1], arguments.ElementAtOrDefault(2) ?? "");
    }
}
