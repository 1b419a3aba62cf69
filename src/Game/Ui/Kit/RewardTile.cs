namespace LadleLane.Game;

/// <summary>A present on a small tile: its picture, with the amount at its foot.</summary>
public class RewardTile : Widget
{
    private static readonly PanelLook look = new(Tone.Of("white"), 28) { Rim = 4, RimColour = Tone.Of("straw") };

    public RewardTile(string name, float size) : base(name)
    {
        Size = new Vector2(size);
        Add(new Panel("ground", look) { Anchor = Anchor.Fill, BlocksPresses = false });
        Icon = Add(new Picture("icon") { Size = new Vector2(size * 0.72f), Offset = new Vector2(0, -size * 0.08f), KeepsShape = true });
        Amount = Add(new Label("amount")
        {
            Anchor = Anchor.FillBottom, Size = new Vector2(-12, size * 0.36f), Offset = new Vector2(0, -2),
            LetterSize = Math.Max(32, size * 0.23f), Colour = Tone.White, Edge = Tone.Ink, Wraps = false,
        });
    }

    public Picture Icon { get; }

    public Label Amount { get; }

    public void Show(string itemId, double count) =>
        Show(NItemUtil.GetItemInfo(itemId)?.ItemIconImage, NItemUtil.Write(itemId, count));

    public void Show(string? picture, string amount)
    {
        AssetAddressUtil.LoadBundleSpriteApply(Icon, picture);
        Amount.SetCatText(amount);
    }
}
