namespace LadleLane.Game;

/// <summary>Names an asset by its address.</summary>
public sealed record AssetReference(string RuntimeKey);

/// <summary>Loads pictures, coats, objects and scenes by their addresses. What was loaded is kept and shared.</summary>
public static partial class AssetAddressUtil
{
    private static readonly Dictionary<string, object> loaded = [];
    private static readonly HashSet<string> dontReleaseAssets = [];

    public static bool IsReleasingAll { get; private set; }

    [FreshStart]
    public static void Reset()
    {
        loaded.Clear();
        dontReleaseAssets.Clear();
        loadedScene.Clear();
        labels.Clear();
        Delivery = new ShippedAssets();
        IsReleasingAll = false;
    }

    /// <summary>Never fails: what can't be loaded is nothing, and then <paramref name="onLoaded"/> is not called.</summary>
    public static ValueTask<T?> LoadAsset<T>(string? address, Action<T?>? onLoaded = null, bool dontRelease = false) where T : class
    {
        var named = !string.IsNullOrEmpty(address);
        if (named && !Keep<T>(address!, dontRelease)) return default;
        var asset = named ? loaded[address!] as T : null;
        try
        {
            onLoaded?.Invoke(asset);
            return ValueTask.FromResult(asset);
        }
        catch (Exception failed)
        {
            Log.Error($"'{address}' could not be put to use", failed);
            return default;
        }
    }

    public static ValueTask<T?> LoadAsset<T>(AssetReference reference, Action<T?>? onLoaded = null, bool dontRelease = false)
        where T : class => LoadAsset(reference.RuntimeKey, onLoaded, dontRelease);

    public static bool TryGetAsset<T>(string address, out T? asset) where T : class
    {
        var known = loaded.TryGetValue(address, out var found);
        asset = found as T;
        return known;
    }

    public static bool AlreadyLoaded(string address) => loaded.ContainsKey(address);

    public static bool AlreadyLoaded(AssetReference reference) => AlreadyLoaded(reference.RuntimeKey);

    public static void ReleaseAsset(string address)
    {
        if (loaded.Remove(address, out var asset)) Assets.Release(asset);
    }

    public static void ReleaseAsset<T>(T asset) where T : class => Assets.Release(asset);

    /// <summary>Lets go of everything but what is marked to stay; forced, of that too.</summary>
    public static async ValueTask ReleaseAll(bool forceClear = false)
    {
        IsReleasingAll = true;
        foreach (var address in loaded.Keys.Where(address => forceClear || !dontReleaseAssets.Contains(address)).ToList())
            ReleaseAsset(address);
        if (forceClear) dontReleaseAssets.Clear();
        await Wait.Frames();
        IsReleasingAll = false;
    }

    /// <summary>False when there is no asset of that kind at the address.</summary>
    private static bool Keep<T>(string address, bool dontRelease) where T : class
    {
        if (loaded.ContainsKey(address)) return true;
        if (Assets.Load<T>(address) is not { } asset) return false;
        loaded[address] = asset;
        if (dontRelease) dontReleaseAssets.Add(address);
        return true;
    }
}
