namespace LadleLane.Game;

public sealed partial class ShopPopup
{
    private const float TabWidth = 232, CellWidth = 920, Gap = 16;
    private const string MonthlyPackage = "gem_monthly";

    private readonly PopupCard card = new("hud_shop", 1000, 1540) { Offset = new Vector2(0, 40), WideSize = new Vector2(1960, 1100) };
    private readonly FootTabs shopTabs = new();

    private readonly ScrollList packages = new("packages") { Gap = Gap, CellWidth = CellWidth };
    private readonly ScrollList animals = new("animals") { Gap = Gap, CellWidth = CellWidth };

    protected override void Build()
    {
        AddCard(card).CloseButton.Mark("shop_close");
        card.Ribbon.Width = 440;
        card.Add(new GemPurse());
        card.Add(shopTabs);
        AddTab(ShopTabCategory.LIMIT, "shop_tab_limit", packages);
        AddTab(ShopTabCategory.FRIEND, "shop_tab_friend", AnimalPage()).Mark("shop_friend_tab");
        AddTab(ShopTabCategory.GEM, "shop_tab_gem", GemPage());
        var items = AddTab(ShopTabCategory.ITEM, "shop_tab_item", TicketPage()).Mark("shop_item_tab");
        items.AddBehaviour(new OwnedTicketDot(items.Add(new RedDot())));
        card.Body.Add(new Picture("awning") { Anchor = Anchor.FillTop, Size = new Vector2(0, Awning.Height), Sprite = Awning.Striped });
        shopTabs.Chosen += ChangeTab;
    }

    private Toggle AddTab(ShopTabCategory category, string text, Widget page)
    {
        page.Anchor = Anchor.Fill;
        page.Size = new Vector2(-40, -Awning.Height - 50);
        page.Offset = new Vector2(0, Awning.Height / 2 - 17);
        return shopTabs.Add(new TabButton(category.ToString(), text, TabWidth), card.Body.Add(page));
    }

    private Column AnimalPage()
    {
        var page = new Column("friends") { Gap = 20, Padding = 8, Stretch = true };
        page.Add(Centred(Keeper("shop_friend_talk")));
        page.Add(animals).Grow = 1;
        return page;
    }

    private static Column GemPage()
    {
        var page = new Column("gems") { Gap = Gap, Align = 0, Stretch = true };
        page.Add(Centred(new ShopRegularPackageCell(MonthlyPackage)));
        var offers = ShopUtil.GetAllShopIdxesOpen("shop_gem_tab").Except([MonthlyPackage]);
        page.Add(Shelf(440, offers.Select(package => new ShopGemCell(package))));
        return page;
    }

    private static Column TicketPage()
    {
        var page = new Column("tickets") { Gap = 26 };
        page.Add(Keeper("shop_ticket_talk"));
        var gold = ShopTicketCell.Hours.Select(hours => new ShopGoldItemCell(hours));
        var recipes = ShopTicketCell.Hours.Select(hours => new ShopRecipeItemCell(hours));
        page.Add(Shelf(540, [.. gold, .. recipes]));
        return page;
    }

    private static WrappedColumn Shelf(float cellHeight, IEnumerable<Panel> cells)
    {
        var shelf = new WrappedColumn("shelf") { Gap = Gap, Fit = true };
        foreach (var cell in cells) shelf.Add(cell).Size = new Vector2(302, cellHeight);
        return shelf;
    }

    private static TalkBubble Keeper(string textId)
    {
        var keeper = new TalkBubble("talk", "Photo_Cat_Captain", 920);
        keeper.AddBehaviour(new Greeting(textId));
        return keeper;
    }

    /// <summary>Keeps its width on a page that stretches all else.</summary>
    private static Widget Centred(Widget thing)
    {
        var row = new Widget("middle") { Size = thing.Size };
        row.Add(thing);
        return row;
    }

    private sealed class Greeting(string textId) : Behaviour
    {
        protected override void OnEnabled() => ((TalkBubble)Object).Say(textId, 1);
    }
}
