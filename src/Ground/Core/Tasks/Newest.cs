using System.Diagnostics.CodeAnalysis;

namespace LadleLane.Game;

/// <summary>For work of which only the newest counts, such as a walk, a countdown or a text that is being written.</summary>
public static class Newest
{
    /// <summary>Ends what the source stood for, and gives the token of what takes its place.</summary>
    public static CancellationToken Renew([NotNull] ref CancellationTokenSource? source)
    {
        source?.Cancel();
        source = new CancellationTokenSource();
        return source.Token;
    }
}
