namespace LadleLane.Game;

/// <summary>
/// Loads that are not kept here: what they give belongs to whoever asked. A folder's name stands for all that lies in it.
/// </summary>
public static partial class AssetAddressUtil
{
    public static ValueTask<T> GetDataLoad<T>(string path) where T : class =>
        Assets.Load<T>(path) is { } asset
            ? ValueTask.FromResult(asset)
            : throw new FileNotFoundException($"There is no {typeof(T).Name} called '{path}'");

    /// <summary>All assets of a folder, or the one at an address; nothing when there is neither.</summary>
    public static ValueTask<T[]?> GetArrayDataLoad<T>(string path) where T : class
    {
        var addresses = Assets.Has<T>(path) ? [path] : Assets.AddressesIn<T>(path);
        var assets = addresses.Select(Assets.Load<T>).OfType<T>().ToArray();
        return ValueTask.FromResult(assets.Length > 0 ? assets : null);
    }

    public static ValueTask<Sprite?> GetLoadSprite(string path) => ValueTask.FromResult(Sprite.Find(path));

    public static async ValueTask<List<Sprite>?> GetLoadSpriteListAsync(string label) =>
        await GetArrayDataLoad<Sprite>(label) is { } sprites ? [.. sprites] : null;

    /// <summary>Has a picture ready before it is needed. One that is missing empties the place where it was to be shown.</summary>
    public static ValueTask<Sprite?> PreloadLoadBundleAsync(Picture image, string spriteName)
    {
        var sprite = Sprite.Find(spriteName);
        if (sprite is null) image.Sprite = null;
        return ValueTask.FromResult(sprite);
    }
}
