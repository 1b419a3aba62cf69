/*
 * Turns a raw web response into the answer that the game works with. A body with status 200 is
 * decrypted and read as JSON by Open; for anything else an answer is made up from the status, with
 * no data, so isRspOK turns it down.
 */
using System.Security.Cryptography;
using System.Text.Json;

namespace LadleLane.Game;

public static partial class ServerUtil
{
    /// <summary>Never fails: what can't be read becomes an answer without data, which is no good one.</summary>
    public static ServerCommonRsp ServerData(WebResponse? response, string encKey)
    {
        var rsp = response is { Status: 200 } ? Open(response.Body, encKey) : null;
        // An unreadable body under status 200 keeps code 200, so the code alone doesn't prove
        // success. No response at all becomes 500.
        rsp ??= new ServerCommonRsp
        {
            code = response?.Status ?? 500,
            message = string.IsNullOrEmpty(response?.StatusText) ? "Server Connect Error" : response.StatusText,
        };
        // The header's key wins over one in the body; a blank header leaves the body's.
        if (!string.IsNullOrWhiteSpace(response?.LastReqKey)) rsp.lastReqKey = response.LastReqKey;
        return rsp;
    }

    private static ServerCommonRsp? Open(string body, string encKey)
    {
        try
        {
            return ServerJson.Read<ServerCommonRsp>(KorvaCrypt.AESDecrypt256(body, encKey));
        }
        catch (Exception unreadable) when (unreadable is FormatException or CryptographicException or JsonException or ArgumentException)
        {
            return null;
        }
    }
}
