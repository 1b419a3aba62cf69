namespace LadleLane.Game;

public sealed partial class CustomerPopup
{
    private readonly PopupCard card = new("guests_title", 900, 1230);
    private readonly Exhibit icon = new("icon", 420) { Offset = new Vector2(0, 40) };
    private readonly Label title = new("title") { LetterSize = 60 };
    private readonly Label content = new("content") { Size = new Vector2(760, 130), LetterSize = 42, Colour = Tone.Of("8A5A3C") };
    private readonly Row goRequiredCatPoint = new("goRequiredCatPoint") { Fit = true, Gap = 14 };
    private readonly Label requiredCatPoint = new("requiredCatPoint") { LetterSize = 52 };
    private readonly BuyButton goBtn;
    private readonly Label currentCustomerCountText = Count("currentCustomerCountText"), maxCustomerCountText = Count("maxCustomerCountText");

    public CustomerPopup() => goBtn = new BuyButton("goBtn", "invite", CanPurchase, OnClick) { Size = new Vector2(620, 156) };

    public void Refresh()
    {
        var isFull = CanPurchase() == StatusCode.IS_MAX;
        foreach (var part in new Widget[] { goBtn, goRequiredCatPoint, title }) part.SetActive(!isFull);
        var next = CatUtil.GetNextCustomerData();
        content.Localise(isFull ? "customer_full_message" : next?.ExplainText ?? "");
        maxCustomerCountText.SetCatText(TextUtil.GetFormatTextForSb("text_customer_count", CatUtil.GetBalanceCustomerCount() - 1).ToString());
        currentCustomerCountText.SetCatText(TextUtil.GetFormatTextForSb("text_cur_customer_count", UserData.Cat.GetCatWithType(CatCategory.Customer).Count).ToString());
        icon.Address = next?.IconName;
        if (next is null) return;
        title.Localise(next.NameText);
        requiredCatPoint.SetCatText(TextUtil.ToCurrencyString(next.RequiredStarCount));
        goBtn.Gold = next.RecruitCost;
        goBtn.ShowIfAffordable();
    }

    protected override void Build()
    {
        AddCard(card);
        card.AddStage(500).Add(icon);
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.Fill, Size = new Vector2(-40, -530), Offset = new Vector2(0, 245), Gap = 18 });
        page.Add(title);
        page.Add(content);
        goRequiredCatPoint.Add(new Picture("catPoint", "icon_catpoint") { Size = new Vector2(64) });
        goRequiredCatPoint.Add(requiredCatPoint);
        page.Add(goRequiredCatPoint);
        page.Add(goBtn);
        var counts = page.Add(new Row("counts") { Fit = true, Gap = 50 });
        counts.Add(currentCustomerCountText);
        counts.Add(maxCustomerCountText);
    }

    private static Label Count(string name) => new(name) { LetterSize = 36, Colour = Tone.Of("8A5A3C") };
}
