namespace LadleLane.Game;

/// <param name="resData">None when the request failed: then <see cref="KorvaHttpsObject.getError"/> says why.</param>
public delegate void ResponseDelegate(int id, string? resData);

public sealed record HttpRequestError(int reqStatusCode, string msg);

public sealed record RequestInfo(int id, string korvaFuncName, string reqData, ResponseDelegate resDelegate, string? resData = null);

/// <summary>The line to the publisher's platform. A thread of its own sends the requests; answers come on the game's.</summary>
public sealed partial class KorvaHttpsObject : SceneSingleton<KorvaHttpsObject>
{
    private const int MostErrors = 100;

    private readonly Lock _requestLock = new(), _responseLock = new();
    private readonly Queue<RequestInfo> _requestInfo = [], _responseInfo = [];
    private readonly Dictionary<int, HttpRequestError> _error = [];
    private int _requestId;

    /// <summary>Seconds between two requests, and between two answers.</summary>
    public float requestTermTime { get; set; } = 1;

    /// <summary>Milliseconds; 0 or less waits as long as it takes.</summary>
    public int TIME_OUT { get; set; } = -1;

    /// <summary>A new one each time it is read.</summary>
    public int requestId => _requestId = _requestId == int.MaxValue ? 0 : _requestId + 1;

    /// <summary>Gives the request's id, or -1 while one with that id still waits.</summary>
    public int addRequest(string functionName, string reqPlainData, ResponseDelegate resDelegate)
    {
        var id = requestId;
        CDebug.Log($"addRequest() id : {id}");
        if (hasRequestWithId(id))
        {
            CDebug.Log($"이전에 요청한 아직 처리중인 아이디입니다. (id : {id})");
            return -1;
        }
        lock (_requestLock) _requestInfo.Enqueue(new RequestInfo(id, functionName, reqPlainData, resDelegate));
        return id;
    }

    public int post(string korvaFuncName, string reqPlainData, ResponseDelegate responseDelegate) =>
        addRequest(korvaFuncName, reqPlainData, responseDelegate);

    /// <summary>Each error is given once.</summary>
    public HttpRequestError? getError(int requestId)
    {
        lock (_responseLock) return _error.Remove(requestId, out var error) ? error : null;
    }

    public bool hasRequestData() => Holds(_requestLock, _requestInfo, _ => true);

    public bool hasResponseData() => Holds(_responseLock, _responseInfo, _ => true);

    public bool hasRequestWithId(int id) => Holds(_requestLock, _requestInfo, request => request.id == id);

    public bool hasResponseInfoWithId(int id) => Holds(_responseLock, _responseInfo, response => response.id == id);

    protected override void Awake()
    {
        StartWorker();
        Deliver().Forget();
    }

    private static bool Holds(Lock guard, Queue<RequestInfo> line, Func<RequestInfo, bool> wanted)
    {
        lock (guard) return line.Any(wanted);
    }

    private void File(RequestInfo answered, HttpRequestError? error)
    {
        lock (_responseLock)
        {
            if (error is not null && _error.Count > MostErrors) _error.Clear();
            if (error is not null) _error[answered.id] = error;
            _responseInfo.Enqueue(answered);
        }
    }

    /// <summary>In the game's time: while it stands still, answers wait.</summary>
    private async Task Deliver()
    {
        while (true)
        {
            DeliverOne();
            await Wait.Seconds(requestTermTime, Alive);
        }
    }

    private void DeliverOne()
    {
        RequestInfo? answered;
        lock (_responseLock) _responseInfo.TryDequeue(out answered);
        try
        {
            answered?.resDelegate(answered.id, answered.resData);
        }
        catch (Exception failed)
        {
            Log.Error($"The publisher's answer to {answered!.korvaFuncName} can't be used", failed);
        }
    }
}
