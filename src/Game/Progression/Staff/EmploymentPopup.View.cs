namespace LadleLane.Game;

public sealed partial class EmploymentPopup
{
    private readonly PopupCard card = new("staff_title", 1000, 1490) { Offset = new Vector2(0, 20) };
    private readonly Tabs employmentTabs = new("employmentTabs") { Anchor = Anchor.Bottom.WithPivot(0.5f, 0.5f), Offset = new Vector2(0, 20), Gap = 18, Fit = true };
    private readonly RedDot waiterRedDot = new("waiterRedDot"), chefRedDot = new("chefRedDot");
    private readonly Button guideCat = new("EmploymentGuidePopupButton") { Size = new Vector2(230), Anchor = Anchor.TopLeft };
    private readonly TargetMover guideMover;

    public EmploymentPopup() => guideMover = new TargetMover(guideCat, new Vector2(30, 40), new Vector2(30, -160));

    protected override void Build()
    {
        var behind = Popup.Container.Add(new Widget("behind") { Size = card.Size, Offset = card.Offset });
        behind.Add(guideCat).Add(new Picture("cat", "Photo_Cat_Granny") { Anchor = Anchor.Fill });
        guideCat.AddBehaviour<EmploymentGuidePopupButton>();
        AddCard(card);
        card.Add(employmentTabs);
        employmentTabs.Add(new TabButton(Servers, "tab_servers"), Page(CatCategory.Server)).Add(waiterRedDot);
        employmentTabs.Add(new TabButton(Chefs, "tab_chefs"), Page(CatCategory.Chef)).Add(chefRedDot);
        employmentTabs.Chosen += index => ChangeTab(index == 0 ? Servers : Chefs);
    }

    private Column Page(CatCategory role)
    {
        var page = card.Body.Add(new Column(role.ToString()) { Anchor = Anchor.Fill, Size = new Vector2(0, -140), Offset = new Vector2(0, 20), Gap = 10 });
        for (var food = FoodType.FRIED; food < FoodType.Max; food++) page.Add(new EmploymentCell(role, food));
        return page;
    }
}
