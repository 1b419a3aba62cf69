namespace LadleLane.Game;

/// <summary>Where assets come from that don't lie beside the game.</summary>
public interface IAssetDelivery
{
    /// <summary>Bytes that are still missing for these groups, each asset counted once.</summary>
    Task<long> MissingBytes(IReadOnlyCollection<string> groups);

    /// <summary>Fetches them and tells how many bytes have arrived so far.</summary>
    Task Fetch(IReadOnlyCollection<string> groups, Action<long> arrived);

    Task Forget(IReadOnlyCollection<string> groups);

    /// <summary>Also what belongs to no group that the game still knows.</summary>
    Task ForgetAll();
}

/// <summary>Everything came with the game.</summary>
internal sealed class ShippedAssets : IAssetDelivery
{
    public Task<long> MissingBytes(IReadOnlyCollection<string> groups) => Task.FromResult(0L);

    public Task Fetch(IReadOnlyCollection<string> groups, Action<long> arrived) => Task.CompletedTask;

    public Task Forget(IReadOnlyCollection<string> groups) => Task.CompletedTask;

    public Task ForgetAll() => Task.CompletedTask;
}
