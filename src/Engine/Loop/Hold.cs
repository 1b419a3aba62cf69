using R3;

namespace LadleLane.Engine;

/// <summary>
/// What several may want at once, as time that stands still. Each gives its share back, and with the last one it is over.
/// </summary>
public sealed class Hold
{
    private int shares;

    public bool IsTaken => shares > 0;

    /// <summary>Disposing the share gives it back; a second time does nothing.</summary>
    public IDisposable Take()
    {
        shares++;
        return Disposable.Create(() => shares--);
    }
}
