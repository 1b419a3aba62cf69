namespace LadleLane.Game;

public sealed partial class DealerShopSlot : Panel
{
    public static readonly Vector2 CellSize = new(230, 330);

    private static readonly PanelLook badge = new(Tone.Of("brick"), 26) { Rim = 4, RimColour = Tone.White };

    private readonly Picture icon = new("icon") { Size = new Vector2(156), Offset = new Vector2(0, -6) };
    private readonly AdsTicket _adsTicket = new() { Size = new Vector2(64) };
    private readonly Panel discountObject = new("discountObject", badge) { Anchor = Anchor.TopLeft, Size = new Vector2(88, 78) };
    private readonly Panel purchased = new("purchased", badge) { Size = new Vector2(212, 62), Offset = new Vector2(0, -50) };
    private readonly Label discount = OnBadge("discount", 28);

    private readonly Label count = new("count")
    {
        Anchor = Anchor.BottomRight,
        Offset = new Vector2(-14, 4),
        LetterSize = 42,
        Colour = Tone.White,
        Edge = Tone.Ink,
        Wraps = false,
    };

    private readonly TextButton purchaseButton = new("purchaseButton", "")
    {
        Anchor = Anchor.Bottom,
        Size = new Vector2(208, 104),
        Offset = new Vector2(0, -16),
        LetterSize = 40,
    };

    public DealerShopSlot(string name) : base(name, Looks.Cell)
    {
        var info = Add(new Button("infoBtn") { Anchor = Anchor.FillTop, Size = new Vector2(0, 206) });
        info.Add(icon);
        info.Add(count);
        info.Add(new Picture("sign", "info") { Anchor = Anchor.TopRight, Size = new Vector2(46), Offset = new Vector2(-10, 10) });
        info.Clicked += OnClickInfoBtn;
        Add(discountObject).Add(discount);
        Add(purchased).Add(OnBadge("text", 32)).Localise("purchased");
        discountObject.Touchable = purchased.Touchable = false;
        Add(purchaseButton).Add(_adsTicket);
        purchaseButton.Clicked += OnClick;
    }

    private static Label OnBadge(string name, float letterSize) =>
        new(name) { Anchor = Anchor.Fill, Size = new Vector2(-12, -8), LetterSize = letterSize, LineHeight = 1, Colour = Tone.White };
}
