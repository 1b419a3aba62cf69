namespace LadleLane.Game;

/// <summary>A cat from the belly up, since its face says who it is.</summary>
public sealed class Portrait : Widget
{
    private const float Closeness = 1.5f, Face = 0.1f;

    private readonly Picture photo;

    public Portrait(string name, float size) : base(name)
    {
        (Size, Masks, MaskRadius) = (new Vector2(size), true, size * 0.24f);
        Add(new Panel("ground", new PanelLook(Tone.Of("sand"), 0)) { Anchor = Anchor.Fill, BlocksPresses = false });
        photo = Add(new Picture("photo") { Size = new Vector2(size * Closeness), Offset = new Vector2(0, size * Face) });
    }

    /// <summary>The address of a photo of a whole cat.</summary>
    public string Address { set => AssetAddressUtil.LoadBundleSpriteApply(photo, value); }
}
