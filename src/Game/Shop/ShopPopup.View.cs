namespace LadleLane.Game;

public sealed partial class ShopPopup
{
    private const float TabWidth = 232, Gap = 16;
    private const string MonthlyPackage = "gem_monthly";

    private readonly PopupCard card = new("hud_shop", 1000, 1540) { Offset = new Vector2(0, 40) };
    private readonly FootTabs shopTabs = new();

    private readonly ScrollList packages = new("packages") { Gap = Gap }, animals = new("animals") { Gap = Gap };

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
        page.Add(Keeper("shop_friend_talk"));
        page.Add(animals).Grow = 1;
        return page;
    }

    private static Column GemPage()
    {
        var page = new Column("gems") { Gap = Gap, Align = 0 };
        page.Add(new ShopRegularPackageCell(MonthlyPackage));
        var shelf = page.Add(Shelf("shelf", 440));
        foreach (var package in ShopUtil.GetAllShopIdxesOpen("shop_gem_tab").Except([MonthlyPackage])) shelf.Add(new ShopGemCell(package));
        return page;
    }

    private static Column TicketPage()
    {
        var page = new Column("tickets") { Gap = 26 };
        page.Add(Keeper("shop_ticket_talk"));
        var shelf = page.Add(Shelf("shelf", 540));
        foreach (var hours in ShopTicketCell.Hours) shelf.Add(new ShopGoldItemCell(hours));
        foreach (var hours in ShopTicketCell.Hours) shelf.Add(new ShopRecipeItemCell(hours));
        return page;
    }

    private static Grid Shelf(string name, float cellHeight) =>
        new(name) { Columns = 3, Cell = new Vector2(302, cellHeight), Gap = new Vector2(Gap), Fit = true };

    private static TalkBubble Keeper(string textId)
    {
        var keeper = new TalkBubble("talk", "Photo_Cat_Captain", 920);
        keeper.AddBehaviour(new Greeting(textId));
        return keeper;
    }

    private sealed class Greeting(string textId) : Behaviour
    {
        protected override void OnEnabled() => ((TalkBubble)Object).Say(textId, 1);
    }
}
