namespace LadleLane.Game;

public abstract partial class ShopPackageCell
{
    public const float Height = 390;

    private const float DisplayWidth = 330;

    private static readonly string[] colourOfVariant = ["gold", "sky", "blossom", "lilac", "orange"];

    private readonly Panel ground = new("ground", Looks.Cell) { Anchor = Anchor.Fill, BlocksPresses = false };
    private readonly Widget display = new("display") { Size = new Vector2(DisplayWidth, 0) };
    private readonly Column words = new("words")
    {
        Anchor = Anchor.Fill, Size = new Vector2(-DisplayWidth - 56, -50), Gap = 8, Stretch = true,
    };
    private readonly PackagePicture picture = new(250) { Offset = new Vector2(0, -52) };
    private readonly Label titleText = new("titleText") { LetterSize = 48, Align = TextAlign.Left, Wraps = false };
    private readonly Label content1Text = Description("content1Text"), content2Text = Description("content2Text");
    private readonly Row contents = new("contents") { Fit = true, Gap = 12 };
    private readonly TextButton priceText = CellParts.BottomButton("priceText");
    private readonly ValueBadge badge = new();

    protected ShopPackageCell()
    {
        Add(ground);
        Add(display).Add(CellParts.Glow(320)).Offset = new Vector2(0, -40);
        display.Add(picture);
        display.Add(priceText).Touchable = false;
        display.Add(badge);
        Add(words).Add(titleText);
        words.Add(content1Text);
        words.Add(content2Text);
        words.Add(Goods).Add(contents);
    }

    protected Row Goods { get; } = new("goods") { Size = new Vector2(0, 140), Gap = 10, Align = 0 };

    private static Label Description(string name) => new(name) { LetterSize = 33, Align = TextAlign.Left, Colour = Tone.Of("soil") };

    /// <summary>The variants differ in colour, and every other one has its picture on the right.</summary>
    private void Dress(int variant)
    {
        var isLeft = variant % 2 == 1;
        ground.Look = CellParts.Tinted(colourOfVariant[variant - 1]);
        display.Anchor = isLeft ? Anchor.FillLeft : Anchor.FillRight;
        words.Offset = new Vector2(isLeft ? DisplayWidth / 2 - 10 : -DisplayWidth / 2 + 10, -4);
    }
}
