namespace LadleLane.Game;

public sealed partial class CustomerPopup
{
    private const float Width = 900, Height = 1270, HeightWhenFull = 860, StageHeight = 500;

    private readonly PopupCard card = new("guests_title", Width, Height);
    private readonly Exhibit icon = new("icon", 400) { Offset = new Vector2(0, 34) };
    private readonly Label title = new("title") { LetterSize = 60 };
    private readonly Label content = new("content")
    {
        Size = new Vector2(780, 120),
        LetterSize = 42,
        Colour = Tone.Of("cocoa"),
    };

    private readonly Row goRequiredCatPoint = new("goRequiredCatPoint") { Size = new Vector2(780, 70), Gap = 14 };
    private readonly Picture tooUnknown = new("tooUnknown", "lock") { Size = new Vector2(52) };
    private readonly Label requiredCatPoint = new("requiredCatPoint") { LetterSize = 48 };
    private readonly Label currentCustomerCountText = Fact("currentCustomerCountText"), maxCustomerCountText = Fact("maxCustomerCountText");
    private readonly BuyButton goBtn;

    public CustomerPopup() =>
        goBtn = new BuyButton("goBtn", "invite", CanPurchase, OnClick)
        {
            Size = new Vector2(640, 156),
            PartNames = ("btnImg", "requiredPrice"),
        };

    public void Refresh()
    {
        var next = CatUtil.GetNextCustomerData();
        var isFull = CanPurchase() == StatusCode.IS_MAX;
        card.Size = new Vector2(Width, isFull ? HeightWhenFull : Height);
        foreach (var part in (Widget[])[goBtn, goRequiredCatPoint, title]) part.SetActive(!isFull);
        icon.Address = next?.IconName;
        if (isFull) content.Localise("customer_full_message");
        else Introduce(next!);
        maxCustomerCountText.SetCatText(TextUtil.Format("text_customer_count", CatUtil.GetBalanceCustomerCount() - 1));
        var guests = UserData.Cat.GetCatWithType(CatCategory.Customer).Count;
        currentCustomerCountText.SetCatText(TextUtil.Format("text_cur_customer_count", guests));
    }

    protected override void Build()
    {
        AddCard(card).AddStage(StageHeight).Add(icon);
        var page = card.Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-40, -StageHeight - 20),
            Offset = new Vector2(0, StageHeight / 2 - 6),
            Gap = 22,
        });
        page.AddAll(title, content, Counts(), Needs(), goBtn);
    }

    private void Introduce(CustomerInfo next)
    {
        title.Localise(next.NameText);
        content.Localise(next.ExplainText);
        requiredCatPoint.SetCatText(TextUtil.ToCurrencyString(next.RequiredStarCount));
        tooUnknown.SetActive(UserData.Info.CatPoint < next.RequiredStarCount);
        goBtn.Gold = next.RecruitCost;
        goBtn.ShowIfAffordable();
    }

    private Panel Counts()
    {
        var field = new Panel("counts", Looks.Field) { Size = new Vector2(780, 100) };
        var row = field.Add(new Row("row") { Anchor = Anchor.Fill, Size = new Vector2(-50, 0), Gap = 14 });
        row.Add(currentCustomerCountText);
        row.Add(maxCustomerCountText);
        return field;
    }

    private Row Needs()
    {
        goRequiredCatPoint.Add(tooUnknown);
        goRequiredCatPoint.Add(Fact("caption")).Localise("cat_points_needed");
        goRequiredCatPoint.Add(new Picture("catPoint", "icon_catpoint") { Size = new Vector2(60) });
        goRequiredCatPoint.Add(requiredCatPoint);
        return goRequiredCatPoint;
    }

    private static Label Fact(string name) => new(name) { LetterSize = 38, Wraps = false };
}
