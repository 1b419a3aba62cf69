namespace LadleLane.Game;

/// <summary>One end of a package's cell: its picture in a glow, what it is worth and its price.</summary>
public sealed class PackageDisplay : Widget
{
    public const float Width = 330;

    public PackageDisplay(string buttonName) : base("display")
    {
        Anchor = Anchor.FillLeft;
        Size = new Vector2(Width, 0);
        Add(CellParts.Glow(320)).Offset = new Vector2(0, -40);
        Picture = Add(new PackagePicture(250) { Offset = new Vector2(0, -52) });
        Button = Add(CellParts.BottomButton(buttonName));
        Badge = Add(new ValueBadge());
    }

    public PackagePicture Picture { get; }

    public TextButton Button { get; }

    public ValueBadge Badge { get; }

    public void Show(ShopPackageInfo package)
    {
        Picture.Show(package);
        Badge.Show(package.ValueDisplay, TextUtil.Format("shop_x_value", package.ValueDisplay));
        Button.Price = ShopUtil.GetPriceOrBuy(package.Id);
    }
}
