/*
 * Reads members of an answer's data by name, without throwing for a missing one. All go through
 * Member, which gives none unless the data is a JSON object, and the typed readers then check the
 * kind in TryGet and fall back to null or 0.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Reads single members of an answer. One of another kind counts as missing.</summary>
public static partial class ServerUtil
{
    public static JsonNode? GetGSData(JsonNode? data, string param) => Member(data, param);

    public static JsonArray GetGSDataList(JsonNode? data, string param) => Member(data, param) as JsonArray ?? [];

    public static string? GetString(JsonNode? data, string param) =>
        TryGet(data, param, JsonValueKind.String, out string? text) ? text : null;

    /// <summary>
    /// Unlike the other overload, this takes a member of any kind as text: a number 5 gives "5"
    /// here and none there.
    /// </summary>
    public static string GetString(ServerCommonRsp rsp, string param) => Member(rsp.data, param)?.ToString() ?? "";

    public static int GetInt(JsonNode? data, string param) => TryGet(data, param, JsonValueKind.Number, out int number) ? number : 0;

    public static long GetLong(JsonNode? data, string param) => TryGet(data, param, JsonValueKind.Number, out long number) ? number : 0;

    public static float GetFloat(JsonNode? data, string param) => TryGet(data, param, JsonValueKind.Number, out float number) ? number : 0;

    public static bool GetBoolean(JsonNode? data, string param) => Member(data, param)?.GetValueKind() == JsonValueKind.True;

    private static bool TryGet<T>(JsonNode? data, string param, JsonValueKind kind, out T? value)
    {
        value = default;
        // The right kind is not enough, the value must fit too: 1.5 or 3000000000 read by GetInt
        // gives 0.
        return Member(data, param) is JsonValue member && member.GetValueKind() == kind && member.TryGetValue(out value);
    }
}
