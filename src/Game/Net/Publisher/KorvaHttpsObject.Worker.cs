/*
 * Sends the queued publisher requests from a background thread, one at a time. Work takes a
 * request, Ask sends its encrypted form and decrypts the answer, and File queues the result for
 * delivery on the game's side. The two sides meet only at the queues, each under its lock, and at
 * the settings. Dispose ends the loop and waits for the thread.
 */
using System.Net;

namespace LadleLane.Game;

public sealed record ReqPlatformInfo(int index, string hashKey, string version);

public sealed record TestReqPlatformInfo(int index, string testMode, string version);

/// <summary>The worker's side: one encrypted form after another.</summary>
public sealed partial class KorvaHttpsObject : IDisposable
{
    private const int Android = 11, Ios = 8;

    /// <summary>
    /// Serves as both stop signal and pause: waiting on it spaces the requests, and setting it ends
    /// the wait at once.
    /// </summary>
    private readonly ManualResetEventSlim _isThreadStop = new();
    private readonly WebClient client = new();
    private Thread? _asyncThread;
    private string _reqUrl = ProjectConfig.Instance.publisherUrl;
    private string _serviceName = ProjectConfig.Instance.publisherService;
    private string _korvaKey = ProjectConfig.Instance.publisherPassphrase;
    private bool _checkApply;

    /// <summary>With it, the platform object is sent in its test form, and the key is the test mode.</summary>
    public bool CheckTest { get; set; }

    public string CheckKey { get; set; } = "";

    /// <summary>
    /// The worker reads these while handling a request, so a change also affects requests already
    /// queued, and the key is used for the answer as well.
    /// </summary>
    public void setKorvaService(string korvaReqUrl, string serviceName, string korvaKey) =>
        (_reqUrl, _serviceName, _korvaKey) = (korvaReqUrl, serviceName, korvaKey);

    /// <summary>Whether each request says which platform and version it comes from.</summary>
    public void setCheckApply(bool apply) => _checkApply = apply;

    public string getResponseData(string resCryptedData) => KorvaCrypt.AESDecrypt256(resCryptedData, _korvaKey);

    /// <summary>A request under way is cut off.</summary>
    public void Dispose()
    {
        // The order matters: the signal keeps the loop from going round again, disposing the
        // client breaks off a running request, and only then can Join return soon.
        _isThreadStop.Set();
        client.Dispose();
        _asyncThread?.Join();
        _asyncThread = null;
    }

    protected override void OnDestroyed() => Dispose();

    private void StartWorker()
    {
        _asyncThread = new Thread(Work) { IsBackground = true, Name = nameof(KorvaHttpsObject) };
        _asyncThread.Start();
    }

    private void Work()
    {
        do
        {
            RequestInfo? request;
            // The lock covers only the dequeue, so addRequest never waits for a request on the
            // network.
            lock (_requestLock) _requestInfo.TryDequeue(out request);
            // In a do loop, continue jumps to the condition, so an empty queue also waits
            // requestTermTime before the next look.
            if (request is null) continue;
            var (reply, error) = Ask(request);
            File(request with { resData = reply }, error);
        }
        while (!_isThreadStop.Wait(TimeSpan.FromSeconds(requestTermTime)));
    }

    /// <summary>Whatever goes wrong is this request's error, and the worker goes on.</summary>
    private (string? Reply, HttpRequestError? Error) Ask(RequestInfo request)
    {
        try
        {
            var response = client.Send(FormOf(request));
            // Only a refused status is reported as itself. An empty body, a lost connection or a
            // failed decryption is filed with 200, so an error must be recognised by its presence
            // and not by its code.
            if (response.Status != 200) return (null, new(response.Status, NameOf(response.Status)));
            return response.Body == "" ? (null, new(200, "request error : response length <= 0")) : (getResponseData(response.Body), null);
        }
        catch (Exception failed)
        {
            CDebug.Log("Exception : " + failed.Message);
            var text = failed is AsyncHTTPException lost ? $"request fail code : {lost.Status}, msg : {lost.Message}" : failed.Message;
            return (null, new(200, text));
        }
    }

    /// <summary>Nothing is escaped: the platform reads the Base64 as it stands.</summary>
    private WebRequest FormOf(RequestInfo request)
    {
        var json = _checkApply || CheckTest ? WithPlatform(request.reqData) : request.reqData;
        var data = KorvaCrypt.AESEncrypt256(json, _korvaKey);
        // The length is that of the plain JSON in characters, after the platform object has been
        // added and before encryption.
        var form = $"serviceName={_serviceName}&function={request.korvaFuncName}&data={data}&length={json.Length}";
        // A timeout of -1 millisecond is .NET's value for no limit, so 0 and negative settings are
        // turned into it.
        return new WebRequest(_reqUrl, HTTPMethods.Post, form) { Timeout = TimeSpan.FromMilliseconds(TIME_OUT > 0 ? TIME_OUT : -1) };
    }

    private string WithPlatform(string json)
    {
        var index = PlatformUtil.IsAndroid ? Android : Ios;
        object platform = CheckTest
            ? new TestReqPlatformInfo(index, CheckKey, GameInfo.Version)
            : new ReqPlatformInfo(index, CheckKey, GameInfo.Version);
        // Puts the platform first: {"a":1} becomes {"platform":{...},"a":1}. The comma is left out
        // only for exactly {}, so an empty object must be written without spaces.
        return json.Insert(json.IndexOf('{') + 1, $"\"platform\":{SaveJson.Write(platform)}{(json == "{}" ? "" : ",")}");
    }

    /// <summary>
    /// 404 gives "NotFound"; a number the enum lacks, such as 599, gives "request error code :
    /// 599".
    /// </summary>
    private static string NameOf(int status) => Enum.GetName((HttpStatusCode)status) ?? $"request error code : {status}";
}
