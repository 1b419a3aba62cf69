namespace LadleLane.Game;

/// <summary>Where assets come from that don't lie beside the game.</summary>
public interface IAssetDelivery
{
    /// <summary>Bytes that are still missing for these groups, each asset counted once.</summary>
    Task<long> MissingBytes(IReadOnlyCollection<string> groups);

    /// <summary>Fetches them and tells how many bytes have arrived so far.</summary>
    Task Fetch(IReadOnlyCollection<string> groups, Action<long> arrived);

    Task Forget(IReadOnlyCollection<string> groups);
}

/// <summary>Everything came with the game.</summary>
internal sealed class ShippedAssets : IAssetDelivery
{
    public Task<long> MissingBytes(IReadOnlyCollection<string> groups) => Task.FromResult(0L);

    public Task Fetch(IReadOnlyCollection<string> groups, Action<long> arrived) => Task.CompletedTask;

    public Task Forget(IReadOnlyCollection<string> groups) => Task.CompletedTask;
}

/// <summary>How much one group still has to fetch.</summary>
public sealed record DetailDownloadableInfo(string label, long size)
{
    public bool NeedDownload => size > 0;

    public override string ToString() => $"{label}: {size}";
}

public static partial class AssetAddressUtil
{
    private static readonly List<string> labels = [];

    public static IAssetDelivery Delivery { get; set; } = new ShippedAssets();

    public static async Task<(bool needDownload, long totalSize, List<DetailDownloadableInfo> details)> GetDownloadInfo(IReadOnlyCollection<string> downloadTargetLabels)
    {
        var size = await Delivery.MissingBytes(downloadTargetLabels);
        return (size > 0, size, []);
    }

    /// <summary>Reports the share that has arrived once a frame. True only when everything is there.</summary>
    public static async Task<bool> Download(float totalSize, IReadOnlyCollection<string> labelName, CancellationTokenSource cts, Action<float>? onDownloadPercent = null)
    {
        var bytes = 0L;
        var fetching = Delivery.Fetch(labelName, arrived => Interlocked.Exchange(ref bytes, arrived));
        while (!fetching.IsCompleted)
        {
            if (cts.IsCancellationRequested) return false;
            onDownloadPercent?.Invoke(Interlocked.Read(ref bytes) / totalSize);
            await Wait.Frames();
        }
        return fetching.IsCompletedSuccessfully;
    }

    public static Task<bool> DownloadAll(float totalSize, CancellationTokenSource cts, Action<float>? onDownloadPercent = null) =>
        Download(totalSize, [.. labels], cts, onDownloadPercent);

    /// <summary>Assets in use keep their files: refusing is no failure.</summary>
    public static async Task ClearDependencyCache(string label)
    {
        try
        {
            await Delivery.Forget([label]);
        }
        catch (Exception refused)
        {
            Log.Info($"The files of '{label}' stay: {refused.Message}");
        }
    }

    public static async Task ClearDependencyCacheAll()
    {
        foreach (var label in labels.ToArray()) await ClearDependencyCache(label);
    }

    /// <summary>Fetches everything that an asset needs, and says in the log how it went.</summary>
    public static void SetDownLoad(string path) => LogDownload(path).Forget();

    public static void SetDownLoadClear(string path) => ClearDependencyCache(path).Forget();

    public static void ShowDownloadSize(string path) => LogSize(path).Forget();

    private static async Task LogDownload(string path)
    {
        var done = await Download(Math.Max(1, await Delivery.MissingBytes([path])), [path], new CancellationTokenSource());
        Log.Info($"Percent:{(done ? 1 : 0)}%");
    }

    private static async Task LogSize(string path) => Log.Info($"{await Delivery.MissingBytes([path])}byte");
}
