namespace LadleLane.Game;

public static partial class AssetAddressUtil
{
    private const string GreyScaleMaterial = "GreyScaleMaterial";

    /// <summary>Shows a picture. One that can't be found leaves the place empty until the next one arrives.</summary>
    public static void LoadBundleSpriteApply(
        Picture image, string? spriteName, bool completeSetNative = false, CancellationToken cancellationToken = default)
    {
        if (cancellationToken.IsCancellationRequested) return;
        Show(image, LoadAsset<Sprite>(spriteName).Result, completeSetNative);
    }

    /// <summary>Screens know two ways to paint a picture: in its colours and in grey.</summary>
    public static void LoadBundleMaterialApply(Widget image, string? materialName) => image.Grey = materialName == GreyScaleMaterial;

    public static ValueTask<Sprite?> LoadBundleSpriteAsync(
        Picture image, string? spriteName, bool completeSetNative = false,
        bool completeSetImage = true, CancellationToken cancellationToken = default)
    {
        if (cancellationToken.IsCancellationRequested) return default;
        var sprite = LoadAsset<Sprite>(spriteName).Result;
        if (sprite is null || completeSetImage) Show(image, sprite, completeSetNative);
        return ValueTask.FromResult(sprite);
    }

    /// <summary>The pictures of a folder by their names; none when there is no such folder.</summary>
    public static IReadOnlyDictionary<string, Sprite>? LoadBundleSpriteAtlas(
        string spriteName, bool completeSetNative = false, CancellationToken cancellationToken = default) =>
        cancellationToken.IsCancellationRequested ? null : GetArrayDataLoad<Sprite>(spriteName).Result?.ToDictionary(sprite => sprite.Name);

    private static void Show(Picture image, Sprite? sprite, bool ownSize)
    {
        image.Sprite = sprite;
        if (ownSize && sprite is not null) image.Size = sprite.Size;
    }
}
