using System.Diagnostics;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>Whose passphrase a request is written with: the game server's or the publisher's.</summary>
public enum NetworkMode { Default, Korva }

/// <summary>The one road to the game server. Requests go one at a time, in the order in which they were made.</summary>
public static partial class NetworkManager
{
    public const int Endless = int.MaxValue;

    private const int HttpRetryCount = 5;

    /// <summary>All that needs the server waits behind one request, and the player perhaps with it.</summary>
    private static readonly TimeSpan usualTimeout = TimeSpan.FromSeconds(15);

    /// <summary>By their numbers: the first one is under way, the others wait.</summary>
    private static Queue<int> _httpRequests = [];
    private static int _packetSeq;
    private static WebClient? client;

    public static bool ProcessingNetworkPacket { get; private set; }

    public static TimeSpan Timeout { get; set; } = usualTimeout;

    /// <summary>Gives the last answer, good or not; judge it with <see cref="ServerUtil"/>.</summary>
    /// <param name="autoRetryInfinity">Tries again without a word to the player.</param>
    /// <exception cref="AsyncHTTPException">No answer came.</exception>
    public static async Task<ServerCommonRsp> RequestApi(string url, JsonObject node, HTTPMethods methods = HTTPMethods.Post,
        int maxRetriesCount = Endless, bool autoRetryInfinity = false, NetworkMode networkUri = NetworkMode.Default)
    {
        var line = _httpRequests;
        var number = ++_packetSeq;
        line.Enqueue(number);
        await Wait.Frames();
        await Wait.Until(() => line.Peek() == number);
        ProcessingNetworkPacket = true;
        Watch("NETWORK_ADD_QUEUE", $"ADD QUEUE : {number} | URL : {url}.");
        try
        {
            var encryptKey = networkUri == NetworkMode.Default ? defaultKey : korvaKey;
            var rsp = await ReqServerData(Prepare(url, node, methods, encryptKey), encryptKey, maxRetriesCount, autoRetryInfinity);
            Watch("NETWORK_RSP_PROCESSED", $"{number} SEQ 처리 완료");
            return rsp;
        }
        finally
        {
            line.Dequeue();
            ProcessingNetworkPacket = false;
        }
    }

    public static void AddBaseField(JsonObject node) => node["deviceUniqId"] = DeviceId.Value;

    /// <summary>Forgets the requests that wait, and hangs up.</summary>
    [FreshStart]
    public static void Init()
    {
        client?.Dispose();
        client = null;
        _httpRequests = [];
        _packetSeq = 0;
        ProcessingNetworkPacket = false;
        Timeout = usualTimeout;
    }

    private static string defaultKey => ProjectConfig.Instance.serverPassphrase;

    private static string korvaKey => ProjectConfig.Instance.publisherPassphrase;

    /// <summary>A line in the developers' log that can be searched for by its name.</summary>
    [Conditional("DEBUG_ENABLED")]
    private static void Watch(string name, string value) => CDebug.Log($"{name} = {value}");

    private static WebRequest Prepare(string url, JsonObject node, HTTPMethods method, string encryptKey)
    {
        AddBaseField(node);
        return SetEncryptField(new WebRequest(url, method, ""), node, encryptKey) with
        {
            Headers = [("Platform", PlatformUtil.GetPlatform()), ("AppVersion", GameInfo.Version), ("ModelNo", ""), ("ModelOS", "")],
            Resends = HttpRetryCount,
            Timeout = Timeout,
        };
    }

    /// <summary>The body is the bare envelope, whatever the content type says.</summary>
    private static WebRequest SetEncryptField(WebRequest request, JsonObject node, string encKey) =>
        request with { Body = KorvaCrypt.AESEncrypt256(SaveJson.Write(node), encKey) };
}
