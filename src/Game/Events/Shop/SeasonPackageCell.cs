namespace LadleLane.Game;

/// <summary>A package of the store on the event's stall.</summary>
public sealed class SeasonPackageCell : Panel
{
    private readonly string id;
    private readonly TextButton priceText = new("buyBtn", "")
    {
        Anchor = Anchor.BottomRight, Size = new Vector2(280, 112), Offset = new Vector2(-24, -32), LetterSize = 40,
    };

    public SeasonPackageCell(Festival festival, string id) : base(id, Looks.Cell)
    {
        this.id = id;
        var package = ShopUtil.GetShopPackageInfo(id)!;
        Size = new Vector2(930, 250);
        Add(new Label("titleText") { Anchor = Anchor.TopLeft, Size = new Vector2(640, 64), Offset = new Vector2(30, 16), LetterSize = 42 })
            .Localise(package.GoodsTitleText ?? "").Align = TextAlign.Left;
        var contents = Add(new Row("contents") { Anchor = Anchor.BottomLeft, Offset = new Vector2(24, -26), Fit = true, Gap = 12 });
        foreach (var line in package.ShopRewardIdList ?? []) contents.Add(new ShopPackageItemCell(side: 134)).Init(line);
        if (package.ValueDisplay > 0) Add(Badge(festival.Theme, $"{package.ValueDisplay}%"));
        Add(priceText).Clicked += () => Buy(festival, id).Forget();
    }

    public static Task Buy(Festival festival, string packageId)
    {
        var productId = ShopUtil.GetPlatformPid(packageId);
        return ShopUtil.PurchaseByPaying(
            productId, LoadingIndicatorFlag.SeasonEvent, () => festival.Report("shop_inapp", ("pid", productId)));
    }

    /// <summary>The store may have learned its prices since the last look.</summary>
    public void Init() => priceText.Price = ShopUtil.GetPriceText(id);

    private static Panel Badge(FestivalTheme theme, string text)
    {
        var badge = new Panel("valueDisplayObject", new PanelLook(theme.Accent, 32))
        {
            Anchor = Anchor.TopRight, Size = new Vector2(160, 60), Offset = new Vector2(-24, 20),
        };
        badge.Add(new Label("valueDisplayText", text) { LetterSize = 36, Colour = Tone.White });
        return badge;
    }
}
