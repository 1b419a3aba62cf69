namespace LadleLane.Game;

/// <summary>Gives a picture one of two materials.</summary>
public sealed class ImageMaterialSwapper : Behaviour
{
    public Picture? image;
    public string? on, off;

    public void Init(bool isOn) => AssetAddressUtil.LoadBundleMaterialApply(image ??= (Picture)Object, isOn ? on : off);
}

/// <summary>Shows one of two sprites.</summary>
public sealed class ImageSpriteSwapper : Behaviour
{
    public string? on, off;
    public Picture? image;

    public void Init(bool isOn, bool setNativeSize) =>
        AssetAddressUtil.LoadBundleSpriteApply(image ??= (Picture)Object, isOn ? on : off, setNativeSize);
}
