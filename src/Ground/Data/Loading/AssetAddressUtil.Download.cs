/*
 * Measures, fetches and forgets groups of assets through Delivery, which does the actual work.
 * GetDownloadInfo gives the size that Download needs to turn arrived bytes into a share. Download
 * and ClearDependencyCache log a failure of the delivery instead of throwing it, and the void
 * methods start their work without waiting for it.
 */
namespace LadleLane.Game;

/// <summary>How much one group still has to fetch.</summary>
public sealed record DetailDownloadableInfo(string label, long size)
{
    public bool NeedDownload => size > 0;

    public override string ToString() => $"{label}: {size}";
}

public static partial class AssetAddressUtil
{
    private static readonly List<string> labels = [];

    /// <summary>
    /// Reset puts ShippedAssets back, so another delivery must be set again after it. With
    /// ShippedAssets nothing is missing and a fetch is complete at once.
    /// </summary>
    public static IAssetDelivery Delivery { get; set; } = new ShippedAssets();

    public static List<string> AllKey => [];
    public static List<string> AllKey_Effect => GetKeys("Effect");
    public static List<string> AllKey_GameUnit => GetKeys("GameUnit");
    public static List<string> AllKey_Audio => GetKeys("Audio");

    /// <summary>Empty: a group is fetched as a whole, and nobody lists what is in it.</summary>
    public static List<string> GetKeys(string label) => [];

    /// <summary>
    /// The size covers all the labels together; the list of details stays empty.
    /// </summary>
    public static async Task<(bool needDownload, long totalSize, List<DetailDownloadableInfo> details)> GetDownloadInfo(
        IReadOnlyCollection<string> downloadTargetLabels)
    {
        var size = await Delivery.MissingBytes(downloadTargetLabels);
        return (size > 0, size, []);
    }

    /// <summary>Reports the share that has arrived once a frame. True only when everything is there.</summary>
    public static async Task<bool> Download(
        float totalSize, IReadOnlyCollection<string> labelName, CancellationTokenSource cts, Action<float>? onDownloadPercent = null)
    {
        try
        {
            var bytes = 0L;
            // The delivery may report from another thread, so the count is swapped and read
            // atomically. It replaces the old value because Fetch tells the sum so far, not the
            // latest piece.
            var fetching = Delivery.Fetch(labelName, arrived => Interlocked.Exchange(ref bytes, arrived));
            while (!fetching.IsCompleted)
            {
                // Looked at once a frame, before the report, so a cancelled caller hears of no
                // more progress. If the fetch has completed by the next check of the loop, the
                // result is still true.
                if (cts.IsCancellationRequested) return false;
                // 512 bytes of 2048 give 0.25. The loop stops with the fetch, so a final 1 may not
                // be reported; the returned value tells the end.
                onDownloadPercent?.Invoke(Interlocked.Read(ref bytes) / totalSize);
                await Wait.Frames();
            }
            // Already completed here; awaiting it rethrows a failed fetch, which the catch turns
            // into false.
            await fetching;
            return true;
        }
        catch (Exception failed)
        {
            Log.Warn($"The download failed: {failed.Message}");
            return false;
        }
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
        await Delivery.ForgetAll();
        // Runs over a copy, because labels may change during the awaits. A refusal for one label
        // is logged and the next one follows, whereas a failure of ForgetAll reaches the caller.
        foreach (var label in labels.ToArray()) await ClearDependencyCache(label);
    }

    /// <summary>Fetches everything that an asset needs, and says in the log how it went.</summary>
    public static void SetDownLoad(string path) => LogDownload(path).Forget();

    public static void SetDownLoadClear(string path) => ClearDependencyCache(path).Forget();

    public static void ShowDownloadSize(string path) => LogSize(path).Forget();

    private static async Task LogDownload(string path)
    {
        // The path serves as the group's label. At least 1 is passed as the size, even when no
        // bytes are missing.
        var done = await Download(Math.Max(1, await Delivery.MissingBytes([path])), [path], new CancellationTokenSource());
        Log.Info($"Percent:{(done ? 1 : 0)}%");
    }

    private static async Task LogSize(string path) => Log.Info($"{await Delivery.MissingBytes([path])}byte");
}
