namespace LadleLane.Game;

/// <summary>A link that leads to the game, or to its store page where the game is missing.</summary>
public sealed record LinkRequest(string Link, string Domain, string ApplicationId, string AndroidFallback, string IosFallback)
{
    public int MinimumAndroidVersion { get; init; }
    public string Title { get; init; } = "";
    public string Description { get; init; } = "";
    public string Picture { get; init; } = "";
}

public interface IDynamicLinks
{
    /// <summary>The game was opened through a link.</summary>
    event Action<string>? LinkReceived;

    Task<string> Shorten(LinkRequest request);
}

/// <summary>A link arrives on the command line, and the short one is the long one.</summary>
public sealed class PlainLinks(string? startedWith = null) : IDynamicLinks
{
    public event Action<string>? LinkReceived
    {
        add
        {
            if (startedWith is not null) value?.Invoke(startedWith);
        }
        remove { }
    }

    public Task<string> Shorten(LinkRequest request) => Task.FromResult(request.Link);
}
