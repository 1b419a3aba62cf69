using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>How features ask the server. What goes wrong is a <see cref="ServerRequestFailedException"/> in the caller's name.</summary>
public static class ServerCall
{
    /// <summary>Ten seconds of trying: somebody waits for the answer, or it can be asked for later.</summary>
    public const int Retries = 3;

    /// <summary>Any answer will do.</summary>
    public static Task<ServerCommonRsp> Post(string url, JsonObject node, [CallerMemberName] string operation = "") =>
        Answered(NetworkManager.RequestApi(url, node, maxRetriesCount: Retries), operation);

    /// <summary>Only a good answer will do.</summary>
    public static async Task<ServerCommonRsp> Require(
        string url, JsonObject node, int retries = Retries, [CallerMemberName] string operation = "")
    {
        var rsp = await Answered(NetworkManager.RequestApi(url, node, maxRetriesCount: retries), operation);
        if (ServerUtil.isRspOK(rsp)) return rsp;
        throw new ServerRequestFailedException($"Failed {operation} : {rsp.code} - {rsp.message}", rsp);
    }

    public static async Task<T> Answered<T>(Task<T> call, [CallerMemberName] string operation = "")
    {
        try
        {
            return await call;
        }
        catch (AsyncHTTPException failed)
        {
            throw new ServerRequestFailedException($"Failed {operation} : {nameof(AsyncHTTPException)} {failed.Message}");
        }
    }
}
