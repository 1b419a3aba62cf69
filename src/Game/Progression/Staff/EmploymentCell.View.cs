namespace LadleLane.Game;

public sealed partial class EmploymentCell
{
    private const float ButtonWidth = 286, Side = 144;

    private readonly Picture cellBgImage, employmentDisabledImage;
    private readonly Portrait image;
    private readonly Label title, content, employeeCount, catPoint;
    private readonly Row needs;
    private readonly BuyButton employmentBtn;
    private readonly RedDot redDot;

    /// <summary>Scripts and tutorials know it as "chef 1" or "waiter 1".</summary>
    public EmploymentCell(CatCategory role, FoodType foodType) : base($"{(role == CatCategory.Chef ? "chef" : "waiter")} {(int)foodType}")
    {
        (this.role, FoodType) = (role, foodType);
        Size = new Vector2(940, 184);
        cellBgImage = Add(new Picture("cellBgImage") { Anchor = Anchor.Fill });
        image = Add(new Portrait("image", Side) { Anchor = Anchor.Left, Offset = new Vector2(14, -3) });
        var words = Add(new Column("words") { Anchor = Anchor.Fill, Size = new Vector2(-Side - ButtonWidth - 60, -20), Offset = new Vector2((Side - ButtonWidth) / 2, -3), Gap = 4, Stretch = true });
        title = words.Add(new Label("title") { LetterSize = 42, Align = TextAlign.Left, Wraps = false });
        content = words.Add(new Label("content") { Size = new Vector2(0, 78), LetterSize = 30, Align = TextAlign.Left, LineHeight = 1.15f });
        var deal = Add(new Column("deal") { Anchor = Anchor.Right, Size = new Vector2(ButtonWidth, 160), Offset = new Vector2(-16, -3), Gap = 4 });
        var facts = deal.Add(new Row("facts") { Size = new Vector2(ButtonWidth - 20, 50), Gap = 26 });
        employeeCount = facts.Add(new Label("employeeCount") { LetterSize = 36 });
        needs = facts.Add(new Row("needs") { Fit = true, Gap = 8 });
        needs.Add(new Picture("catPointIcon", "icon_catpoint") { Size = new Vector2(44) });
        catPoint = needs.Add(new Label("catPoint") { LetterSize = 36 });
        employmentBtn = deal.Add(new BuyButton("employmentBtn", "", CanPurchase, Purchase) { Size = new Vector2(ButtonWidth, 104), LetterSize = 42 });
        employmentDisabledImage = deal.Add(new Picture("employmentDisabledImage", "check") { Size = new Vector2(92) });
        redDot = employmentBtn.Add(new RedDot());
        if (foodType == FoodType.FRIED) employmentBtn.AddBehaviour(new TutorialObjectPath { path = role == CatCategory.Chef ? "Chef" : "Waiter" });
    }

    private void Describe(StaffOffer first)
    {
        title.Localise(first.NameText);
        content.Localise(first.ExplainText);
        image.Address = first.IconImage;
    }

    private void Count(int owned, int all)
    {
        var text = $"<color=#44b0dd>{owned}</color>/{all}";
        employeeCount.SetCatText(owned < all ? text : text.Color().Red);
    }

    private void Offer(StaffOffer? next)
    {
        employmentBtn.SetActive(next is not null);
        employmentDisabledImage.SetActive(next is null);
        needs.SetActive(next is not null);
        catPoint.SetCatText(next is null ? "" : TextUtil.ToCurrencyString(next.RequiredCatPoints));
        if (next is not null) employmentBtn.Gold = next.EmploymentCost;
    }

    /// <summary>Who can't be met yet stays pale.</summary>
    private void Brighten(bool known)
    {
        AssetAddressUtil.LoadBundleMaterialApply(image, known ? null : "GreyScaleMaterial");
        title.Colour = Tone.Of(known ? "583A2B" : "a68f71");
        content.Colour = Tone.Of(known ? "846946" : "c1a888");
    }
}
