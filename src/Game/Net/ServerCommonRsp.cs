using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>What the game server answers, whatever it was asked.</summary>
public sealed class ServerCommonRsp
{
    /// <summary>200 is success.</summary>
    public int code { get; set; }
    public string? message { get; set; }
    public string? originalUrl { get; set; }
    public string? utcTimeString { get; set; }
    public string? lastReqKey { get; set; }
    public long utcTime { get; set; }

    /// <summary>The server has had enough of this request: it is not tried again.</summary>
    public bool exitSignal { get; set; }

    /// <summary>The game can't go on after this answer.</summary>
    public bool exitGame { get; set; }
    public bool hasError { get; set; }
    public JsonNode? data { get; set; }
}

public static class ServerMessages
{
    extension(OkPopup)
    {
        /// <summary>The message with what the server said.</summary>
        public static void ShowRsp(string descKey, ServerCommonRsp rsp, Func<Task>? okCallback = null) => OkPopup.ShowWithString(
            $"{TextUtil.GetLocalizingText(descKey)} : {rsp.code} - {rsp.message}", TextUtil.GetLocalizingText("OK"), okCallback);
    }
}
