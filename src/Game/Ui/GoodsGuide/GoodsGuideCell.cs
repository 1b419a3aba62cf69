namespace LadleLane.Game;

/// <summary>One kind of goods, and how much of it the player has.</summary>
public sealed class GoodsGuideCell : Button
{
    private readonly Label goodsValue = new("goodsValue")
    {
        Anchor = Anchor.FillRight,
        Size = new Vector2(400, -20),
        Offset = new Vector2(-34, -3),
        LetterSize = 40,
        Align = TextAlign.Right,
        Wraps = false,
    };

    public GoodsGuideCell(GoodsType goodType) : base(goodType.ToString())
    {
        this.goodType = goodType;
        Size = new Vector2(920, 104);
        Add(new Panel("ground", Looks.Cell) { Anchor = Anchor.Fill, BlocksPresses = false });
        Add(new Picture("icon", Entry.Icon) { Anchor = Anchor.Left, Size = new Vector2(76), Offset = new Vector2(22, -3) });
        Add(new Label("title")
        {
            Anchor = Anchor.FillLeft,
            Size = new Vector2(380, -20),
            Offset = new Vector2(116, -3),
            Align = TextAlign.Left,
            LineHeight = 1,
        }).Localise(Entry.Title);
        Add(goodsValue);
    }

    public GoodsType goodType { get; }

    public (string Title, string Content, string Icon) Entry => goodType switch
    {
        GoodsType.CatPoint => ("goods_guide_cat_point_title", "goods.guide_cat_point_content", "icon_catpoint"),
        GoodsType.Gold => Named("gold", "icon_gold"),
        GoodsType.Dia => Named("gem", "icon_dia"),
        GoodsType.RecipePoint => Named("recipe", "icon_recipe"),
        GoodsType.FishingPoint => Named("fishing_point", "icon_fish"),
        GoodsType.CatLeaf => Named("cat_leaf", "icon_cat_leaf"),
        GoodsType.GoldTicket => Named("gold_ticket", "icon_gold_ticket_1"),
        GoodsType.RecipePointTicket => Named("recipe_ticket", "icon_recipe_point_ticket_1"),
        GoodsType.AdTicket => Named("ads_ticket", "icon_ads_ticket"),
        GoodsType.RiceBall_Heart => Named("heart", "icon_heart"),
        GoodsType.RiceBall_GachaCoin => Named("gachaCoin", "icon_CatCoin"),
        _ => throw new ArgumentOutOfRangeException(nameof(goodType), goodType, null),
    };

    public void ShowAmount() => goodsValue.SetCatText(goodType switch
    {
        GoodsType.Dia => GoodsDetector.Convertor_Gem(UserData.Info.Gem),
        GoodsType.GoldTicket => Tickets("gold_ticket"),
        GoodsType.RecipePointTicket => Tickets("recipe_point_ticket"),
        GoodsType.AdTicket => CountOf("ads_ticket"),
        GoodsType.RiceBall_Heart => TextUtil.ToCurrencyString(UserData.Info.riceballGameGameCoin),
        GoodsType.RiceBall_GachaCoin => TextUtil.ToCurrencyString(UserData.Info.riceballGameGachaCoin),
        _ => TextUtil.ToCurrencyString(GoodsDetector.ValueOf(goodType)),
    });

    private static (string, string, string) Named(string name, string icon) =>
        ($"goods_guide_{name}_title", $"goods_guide_{name}_content", icon);

    private static string Tickets(string kind) => $"1h:{CountOf(kind + "_1")} / 3h:{CountOf(kind + "_3")} / 6h:{CountOf(kind + "_6")}";

    private static string CountOf(string itemId) => TextUtil.ToCurrencyString(UserData.Inventory.GetItemCount(itemId));
}
