using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Judges what the game server has answered.</summary>
public static partial class ServerUtil
{
    public static bool isRspOK(ServerCommonRsp? serverRsp) => serverRsp is { code: 200, data: not null, hasError: false };

    /// <summary>The flag says that the call came back at all.</summary>
    public static bool isRspOK((bool ok, ServerCommonRsp? rsp) serverRsp) =>
        serverRsp is { ok: true, rsp: { data: not null, hasError: false } };

    /// <summary>A no in the server's own words. Any other failure can be a line or a machine in trouble.</summary>
    public static bool IsRefusal(ServerCommonRsp rsp) =>
        rsp is { hasError: true } or { exitSignal: true } or { code: not (200 or 404 or 1025 or (>= 500 and < 600)) };

    /// <summary>A message that the player has read already is not given again.</summary>
    public static (bool failed, string message) hasError((bool ok, ServerCommonRsp? rsp) serverRsp)
    {
        if (isRspOK(serverRsp)) return (false, "");
        var message = serverRsp.rsp?.message;
        return (true, serverRsp.rsp?.hasError == true || string.IsNullOrWhiteSpace(message) ? "" : message);
    }

    /// <summary>JSON's null is no token here either.</summary>
    public static bool IsNullOrEmpty(JsonNode? token) => token switch
    {
        null => true,
        JsonArray array => array.Count == 0,
        JsonObject members => members.Count == 0,
        _ => token.GetValueKind() == JsonValueKind.String && token.GetValue<string>() == "",
    };

    /// <summary>How many of each item the answer gives, by the item's number. An item that stands there twice counts twice.</summary>
    public static Dictionary<int, int> GetChangedItem(ServerCommonRsp rsp)
    {
        var changed = new Dictionary<int, int>();
        foreach (var item in Member(rsp.data, "changedItem") as JsonArray ?? [])
        {
            var id = item!["IDX"]!.GetValue<int>();
            changed[id] = changed.GetValueOrDefault(id) + item["COUNT"]!.GetValue<int>();
        }
        return changed;
    }

    private static JsonNode? Member(JsonNode? data, string param) => data is JsonObject members ? members[param] : null;
}
