namespace LadleLane.Game;

/// <summary>A request is sent until the answer is good, the server objects or keeps saying no, or its tries are used up.</summary>
public static partial class NetworkManager
{
    private const int FailuresUntilTold = 5;

    /// <summary>Waits a second longer after each failure, and begins at one again once the player has been told.</summary>
    private static async Task<ServerCommonRsp> ReqServerData(WebRequest request, string encryptKey, int maxRetriesCount, bool silently)
    {
        for (int retries = 0, failures = 0; ; retries++)
        {
            if (!silently) await CheckNetwork();
            var rsp = await Attempt(request, encryptKey);
            if (ServerUtil.isRspOK(rsp) || rsp.hasError || rsp.exitSignal || retries > maxRetriesCount) return rsp;
            if (failures >= FailuresUntilTold && ServerUtil.IsRefusal(rsp)) return rsp;
            if (failures >= FailuresUntilTold && !silently)
            {
                await Insist("connection_is_bad", "Yes");
                failures = 0;
            }
            failures++;
            Watch("NETWORK_FAILED", $"{request.Address} 에 대한 Request 실패 - {failures} 번째 재시도.");
            await Wait.Real(failures);
        }
    }

    private static async Task<ServerCommonRsp> Attempt(WebRequest request, string encryptKey)
    {
        var carrier = client ??= new WebClient();
        var sent = Clocks.Real;
        var rsp = await OffThread.Run(() => ServerUtil.ServerData(carrier.Send(request), encryptKey));
        Watch("NETWORK_RSP_TIME", $"RSP TIME! {TimeSpan.FromSeconds(Clocks.Real - sent)}");
        if (ServerUtil.isRspOK(rsp)) CommonNetworkPacketLogic(rsp);
        if (rsp.exitSignal) await CommonResponseErrorCheck(rsp);
        if (rsp.hasError && !string.IsNullOrWhiteSpace(rsp.message)) await OverEverything(OkPopup.Tell(rsp.message));
        return rsp;
    }
}
