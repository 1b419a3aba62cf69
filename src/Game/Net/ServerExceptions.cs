namespace LadleLane.Game;

/// <summary>A request to the game server that came to nothing.</summary>
/// <param name="response">None when the server did not answer at all.</param>
public sealed class ServerRequestFailedException(string message, ServerCommonRsp? response = null) : Exception(message), IHasAdvice
{
    public string AdviceId => "connection_is_bad";

    public ServerCommonRsp? Response => response;
}

/// <summary>The login to the game server has ended.</summary>
public sealed class ServerSessionDestroyedException(string message) : Exception(message);

/// <summary>A request that got no answer: the server can't be reached, the connection broke, or the time ran out.</summary>
public sealed class AsyncHTTPException(string message, int status = 0) : Exception(message), IHasAdvice
{
    public string AdviceId => "connection_is_bad";

    /// <summary>The HTTP client's number for what went wrong.</summary>
    public int Status => status;
}
