namespace LadleLane.Game;

/// <summary>A request to the game server that came to nothing.</summary>
/// <param name="response">None when the server did not answer at all.</param>
public sealed class ServerRequestFailedException(string message, ServerCommonRsp? response = null) : Exception(message)
{
    public ServerCommonRsp? Response => response;
}

/// <summary>The login to the game server has ended.</summary>
public sealed class ServerSessionDestroyedException(string message) : Exception(message);
