namespace LadleLane.Game;

/// <summary>Sits on a button that leads to a film and shows whether the player may do without it.</summary>
public abstract class AdsSkipSign : Widget
{
    protected AdsSkipSign(string name) : base(name) => Touchable = false;

    public void RefreshTicket()
    {
        var (canSkip, adsRemoved, tickets) = UserData.Inventory.CanAdsSkip();
        Show(canSkip, adsRemoved, "X" + TextUtil.ToCurrencyString(tickets));
    }

    public void RefreshTicket(string itemId, int count)
    {
        if (itemId == "ads_ticket") RefreshTicket();
    }

    protected abstract void Show(bool canSkip, bool adsRemoved, string tickets);

    protected static Label Count(string name) => new(name)
    {
        Anchor = Anchor.Bottom.WithPivot(0.5f, 0.8f),
        LetterSize = 30,
        Colour = Tone.White,
        Edge = Tone.Ink,
        Wraps = false,
    };

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Shop.OnChangedSkipAds -= RefreshTicket;
        UserData.Inventory.OnChangedInventory -= RefreshTicket;
        if (!IsActive) return;
        UserData.Shop.OnChangedSkipAds += RefreshTicket;
        UserData.Inventory.OnChangedInventory += RefreshTicket;
        RefreshTicket();
    }
}

/// <summary>A ticket on the button's upper left corner, while the player has some or needs none any more.</summary>
public sealed class AdsTicket : AdsSkipSign
{
    private readonly Picture ticketObject = new("ticketObject", "icon_ads_ticket") { Anchor = Anchor.Fill };
    private readonly Label ticketText = Count("ticketText");

    public AdsTicket(string name = "AdsTicket") : base(name)
    {
        Anchor = Anchor.TopLeft.WithPivot(0.5f, 0.5f);
        Size = new Vector2(84);
        Offset = new Vector2(26, 6);
        Add(ticketObject).Add(ticketText);
    }

    protected override void Show(bool canSkip, bool adsRemoved, string tickets)
    {
        ticketObject.SetActive(canSkip);
        ticketText.SetCatText(adsRemoved ? "∞" : tickets);
    }
}

/// <summary>The film's sign, or the ticket that takes its place, or the mark of those who need neither.</summary>
public sealed class AdsTicketCollection : AdsSkipSign
{
    private readonly Picture goAdIcon = new("goAdIcon", "icon_ads") { Anchor = Anchor.Fill };
    private readonly Picture goAdTicket = new("goAdTicket", "icon_ads_ticket") { Anchor = Anchor.Fill };
    private readonly Picture goAdMonthly = new("goAdMonthly", "icon_ads_ticket") { Anchor = Anchor.Fill };
    private readonly Label tmpTicketCount = Count("tmpTicketCount");

    public AdsTicketCollection(float size = 76) : base(nameof(AdsTicketCollection))
    {
        Size = new Vector2(size);
        Add(goAdIcon);
        Add(goAdTicket).Add(tmpTicketCount);
        Add(goAdMonthly).Add(Count("forGood")).Text = "∞";
    }

    /// <summary>For a button whose words don't show the film's sign.</summary>
    public static AdsTicketCollection OnCorner(float size = 92) =>
        new(size) { Anchor = Anchor.TopLeft.WithPivot(0.5f, 0.5f), Offset = new Vector2(size * 0.3f, -size * 0.1f) };

    protected override void Show(bool canSkip, bool adsRemoved, string tickets)
    {
        goAdIcon.SetActive(!canSkip);
        goAdTicket.SetActive(canSkip && !adsRemoved);
        goAdMonthly.SetActive(adsRemoved);
        tmpTicketCount.SetCatText(tickets);
    }
}
