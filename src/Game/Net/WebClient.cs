/*
 * Sends a request and waits for the whole answer. Send repeats SendOnce while the connection fails
 * and resends are left, and reports failure as an AsyncHTTPException; an HTTP error status is an
 * ordinary WebResponse. Each try has its own cancellation source, which is set back whenever a
 * portion goes out or comes in, so the timeout limits standstill and not the whole transfer.
 */
using System.Net;
using System.Text;

namespace LadleLane.Game;

/// <summary>Carries requests to a server. It blocks, so it is used beside the game's thread.</summary>
public sealed class WebClient : IDisposable
{
    /// <summary>Many times what the largest save takes. A server that says more would fill the player's memory.</summary>
    public const int LongestAnswer = 16 << 20;

    private const string Form = "application/x-www-form-urlencoded";
    private const int Portion = 1 << 16;

    /// <summary>
    /// Redirects are not followed, since the new address would not pass through Trusted; a 302
    /// comes back as the answer.
    /// </summary>
    private readonly HttpClient client = new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
    {
        // The client's own limit covers a whole request and would cut off a slow but moving save.
        // The source in SendOnce does the timing.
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
        // Resends of 2 allows three tries, one right after the other. An answer that is too long
        // matches neither catch and ends the loop at once.
        for (var resends = 0; ; resends++)
        {
            try
            {
                return SendOnce(request);
            }
            catch (Exception failed) when (failed is HttpRequestException or IOException)
            {
                // Only an HttpRequestException carries a number; a plain IOException gives 0.
                var kind = (int?)(failed as HttpRequestException)?.HttpRequestError ?? 0;
                if (resends == request.Resends) throw new AsyncHTTPException(failed.Message, kind);
            }
            catch (OperationCanceledException)
            {
                // Running out of time is final, whatever resends are left.
                throw new AsyncHTTPException("The server did not answer in time");
            }
        }
    }

    public void Dispose() => client.Dispose();

    private WebResponse SendOnce(WebRequest request)
    {
        using var patience = new CancellationTokenSource(request.Timeout);
        using var message = MessageOf(request, moved: () => patience.CancelAfter(request.Timeout));
        // Returns once the headers are there. By default the client would buffer the body itself,
        // before ReadAll could count it.
        using var response = client.Send(message, HttpCompletionOption.ResponseHeadersRead, patience.Token);
        using var body = new StreamReader(ReadAll(response.Content, patience, request.Timeout), Encoding.UTF8);
        var lastReqKey = response.Headers.TryGetValues("lastReqKey", out var keys) ? keys.First() : null;
        return new WebResponse((int)response.StatusCode, response.ReasonPhrase, body.ReadToEnd(), lastReqKey);
    }

    private static MemoryStream ReadAll(HttpContent answer, CancellationTokenSource patience, TimeSpan timeout)
    {
        using var from = answer.ReadAsStream(patience.Token);
        var all = new MemoryStream();
        // The asynchronous read is used for its token, which can break off a wait on a silent
        // server. A read of 0 bytes is the end of the body.
        for (var buffer = new byte[Portion]; from.ReadAsync(buffer, patience.Token).AsTask().GetAwaiter().GetResult() is > 0 and var count;)
        {
            all.Write(buffer, 0, count);
            // Counted as bytes arrive, whatever length the server announced. Exactly 16,777,216
            // bytes still pass.
            if (all.Length > LongestAnswer) throw new AsyncHTTPException("The server's answer is too long");
            patience.CancelAfter(timeout);
        }
        // Back to the start, or the reader would find nothing after the last written byte.
        all.Position = 0;
        return all;
    }

    /// <summary>
    /// Built anew for each try, because an HttpRequestMessage can't be sent twice.
    /// </summary>
    private static HttpRequestMessage MessageOf(WebRequest request, Action moved)
    {
        var method = request.Method == HTTPMethods.Get ? HttpMethod.Get : HttpMethod.Post;
        var message = new HttpRequestMessage(method, Trusted(request.Address));
        message.Content = new Body(Encoding.UTF8.GetBytes(request.Body), moved) { Headers = { ContentType = new(Form) } };
        foreach (var (name, value) in request.Headers) message.Headers.TryAddWithoutValidation(name, value);
        return message;
    }

    /// <summary>Tells of each portion that has gone.</summary>
    private sealed class Body(byte[] bytes, Action moved) : HttpContent
    {
        protected override void SerializeToStream(Stream stream, TransportContext? context, CancellationToken token)
        {
            // A body of 150,000 bytes goes as 65,536, 65,536 and 18,928, and sets the timer back
            // three times. Written in one piece, a large save would look like standstill.
            foreach (var portion in bytes.Chunk(Portion))
            {
                stream.Write(portion);
                moved();
            }
        }

        /// <summary>
        /// HttpContent demands this one, but the synchronous Send uses the method above.
        /// </summary>
        protected override Task SerializeToStreamAsync(Stream stream, TransportContext? context)
        {
            SerializeToStream(stream, context, default);
            return Task.CompletedTask;
        }

        /// <summary>
        /// A known length lets the request carry a Content-Length.
        /// </summary>
        protected override bool TryComputeLength(out long length)
        {
            length = bytes.Length;
            return true;
        }
    }
}
