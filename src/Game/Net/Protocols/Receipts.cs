using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Reads a store's receipts: JSON objects whose members can be JSON texts again.</summary>
public static class Receipts
{
    /// <summary>The order number as the phones' stores hide it; empty when there is none.</summary>
    public static string InnerOrderId(string? receipt) =>
        (PlatformUtil.IsIOS ? Member(receipt, "TransactionID") : Member(Member(Member(receipt, "Payload"), "json"), "orderId")) ?? "";

    /// <summary>None when the text is no object or lacks that member.</summary>
    public static string? Member(string? json, string name)
    {
        try
        {
            return ServerUtil.GetGSData(ServerJson.Read<JsonNode>(json ?? ""), name)?.ToString();
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
