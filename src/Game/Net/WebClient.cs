using System.Text;

namespace LadleLane.Game;

/// <summary>A request that is ready to go, as often as it has to.</summary>
public sealed record WebRequest(string Address, HTTPMethods Method, string Body)
{
    public (string Name, string Value)[] Headers { get; init; } = [];

    /// <summary>How often it is sent again when the connection fails.</summary>
    public int Resends { get; init; }

    public TimeSpan Timeout { get; init; } = System.Threading.Timeout.InfiniteTimeSpan;
}

public sealed record WebResponse(int Status, string? StatusText, string Body, string? LastReqKey = null);

public enum HTTPMethods { Get, Post }

/// <summary>Carries requests to a server. It blocks, so it is used beside the game's thread.</summary>
public sealed class WebClient : IDisposable
{
    private const string Form = "application/x-www-form-urlencoded";

    private readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>A server can give orders, so it has to show its certificate, unless it runs on this computer.</summary>
    public static Uri Trusted(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == "https" || uri is { Scheme: "http", IsLoopback: true })
            ? uri
            : throw new AsyncHTTPException("A server's address must begin with https://");

    /// <exception cref="AsyncHTTPException">No whole answer came.</exception>
    public WebResponse Send(WebRequest request)
    {
        for (var resends = 0; ; resends++)
        {
            try
            {
                return SendOnce(request);
            }
            catch (HttpRequestException failed)
            {
                if (resends == request.Resends) throw new AsyncHTTPException(failed.Message, (int)failed.HttpRequestError);
            }
            catch (OperationCanceledException)
            {
                throw new AsyncHTTPException("The server did not answer in time");
            }
        }
    }

    public void Dispose() => client.Dispose();

    private WebResponse SendOnce(WebRequest request)
    {
        using var patience = new CancellationTokenSource(request.Timeout);
        using var message = MessageOf(request);
        using var response = client.Send(message, patience.Token);
        using var body = new StreamReader(response.Content.ReadAsStream(), Encoding.UTF8);
        var lastReqKey = response.Headers.TryGetValues("lastReqKey", out var keys) ? keys.First() : null;
        return new WebResponse((int)response.StatusCode, response.ReasonPhrase, body.ReadToEnd(), lastReqKey);
    }

    private static HttpRequestMessage MessageOf(WebRequest request)
    {
        var method = request.Method == HTTPMethods.Get ? HttpMethod.Get : HttpMethod.Post;
        var message = new HttpRequestMessage(method, Trusted(request.Address));
        message.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(request.Body)) { Headers = { ContentType = new(Form) } };
        foreach (var (name, value) in request.Headers) message.Headers.TryAddWithoutValidation(name, value);
        return message;
    }
}
