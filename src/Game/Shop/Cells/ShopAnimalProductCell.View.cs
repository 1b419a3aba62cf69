namespace LadleLane.Game;

public sealed partial class ShopAnimalProductCell
{
    public const float Height = 300;

    private readonly Exhibit icon = new("icon", 236);
    private readonly Label title = new("name") { LetterSize = 42, Align = TextAlign.Left, Wraps = false };
    private readonly Label content = new("content")
    {
        LetterSize = 31,
        Align = TextAlign.Left,
        Colour = Tone.Of("soil"),
        LineHeight = 1.15f,
    };
    private readonly Label content2 = new("content2")
    {
        LetterSize = 32,
        Align = TextAlign.Left,
        Colour = Tone.Of("seaweed"),
        LineHeight = 1.15f,
    };
    private readonly Label count = new("count") { LetterSize = 36 };
    private readonly TextButton buyBtn = new("buyBtn", "") { Size = new Vector2(230, 104), LetterSize = 40 };
    private readonly TextButton inviteBtn = new("inviteBtn", "invite", ButtonColour.Blue)
    {
        Size = new Vector2(230, 104),
        LetterSize = 40,
    };

    private void Build()
    {
        var lawn = new PanelLook(Tone.Of("grass").Shade(0.4f), 28);
        Add(new Panel("lawn", lawn) { Anchor = Anchor.Left, Size = new Vector2(236, 260), Offset = new Vector2(16, -3) }).Add(icon);
        var words = Add(new Column("words") { Anchor = Anchor.Fill, Size = new Vector2(-530, -30), Offset = new Vector2(9, -3), Gap = 8 });
        words.Stretch = true;
        words.AddAll(title, content, content2);
        var deal = Add(new Column("deal")
        {
            Anchor = Anchor.FillRight,
            Size = new Vector2(230, 0),
            Offset = new Vector2(-18, -3),
            Gap = 10,
        });
        deal.Add(count);
        deal.Add(buyBtn).Clicked += OnClick;
        deal.Add(inviteBtn).Clicked += OnClick;
    }

    private void Describe(int owned)
    {
        icon.Address = shopInfo.PackageImage;
        title.Say(shopInfo.GoodsTitleText);
        content.Say(shopInfo.GoodsContent1_Text);
        content2.SetCatText(TextUtil.Format(shopInfo.GoodsContent2_Text ?? "", Friend.Value));
        count.SetCatText($"({owned}/{shopInfo.BuyLimit})");
    }

    private void ShowPrice()
    {
        buyBtn.Interactable = CanBuy;
        buyBtn.Colour = CanBuy && CanPay ? ButtonColour.Green : ButtonColour.Grey;
        buyBtn.Text = !CanBuy ? "purchased"
            : Payment == PaymentType.Gems ? TextSpriteUtil.ToSpriteText(TextSpriteId.icon_dia, shopInfo.PaymentAmount, true)
            : "FREE";
    }
}
