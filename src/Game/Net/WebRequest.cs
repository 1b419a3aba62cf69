namespace LadleLane.Game;

/// <summary>A request that is ready to go, as often as it has to.</summary>
public sealed record WebRequest(string Address, HTTPMethods Method, string Body)
{
    public (string Name, string Value)[] Headers { get; init; } = [];

    /// <summary>How often it is sent again when the connection fails.</summary>
    public int Resends { get; init; }

    /// <summary>How long nothing may go or come. A large save takes its time, as long as it moves.</summary>
    public TimeSpan Timeout { get; init; } = System.Threading.Timeout.InfiniteTimeSpan;
}

public sealed record WebResponse(int Status, string? StatusText, string Body, string? LastReqKey = null);

public enum HTTPMethods { Get, Post }
