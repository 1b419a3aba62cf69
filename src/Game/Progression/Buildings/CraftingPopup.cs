namespace LadleLane.Game;

/// <summary>Floats over a place on the street and offers what can be built there.</summary>
public abstract class CraftingPopup : UIPopupCommon
{
    private readonly PlaceCard card = new("card");
    private readonly WorldUISizeController worldUISizeController = new() { useOffSet = true };
    private BuyButton purchaseButton = null!;

    protected int id { get; private set; }

    protected abstract bool FollowsBalance { get; }

    public void Init(SceneObject target, int id)
    {
        worldUISizeController.targetPos = target;
        this.id = id;
        Refresh();
    }

    public abstract void Refresh();

    protected abstract StatusCode CanPurchase();

    /// <summary>The popup has gone.</summary>
    protected abstract void Purchase(int id);

    protected void Offer(string title, string picture, double price, bool isLow = false)
    {
        card.Title.Localise(title);
        card.Icon.Address = picture;
        card.Icon.IsLow = isLow;
        purchaseButton.Gold = price;
        purchaseButton.ShowIfAffordable();
    }

    protected override void Build()
    {
        Popup.HidesOnOverlay = true;
        Popup.SwellsAsPicture = false;
        Popup.Overlay.Find("Dark")!.SetActive(false);
        Popup.Container.Add(new Widget("spot") { Anchor = Anchor.TopLeft }).AddBehaviour(worldUISizeController);
        AddSheet(card);
        purchaseButton = card.Add(new BuyButton(nameof(purchaseButton), "build", CanPurchase, OnClick)
        {
            Anchor = Anchor.Bottom,
            Size = new Vector2(436, 130),
            Offset = new Vector2(0, -26),
            LetterSize = 44,
            FollowsBalance = FollowsBalance,
            // It comes up where the sign was, and whoever taps on at a sign wants what it offers.
            IsWeighty = false,
            PartNames = ("buttonImage", "price"),
        }).Mark(this is TableCraftingPopup ? "build_TABLE" : "build_COOK");
    }

    /// <summary>The camera may still be on its way.</summary>
    protected override void LateUpdate()
    {
        worldUISizeController.SetPos();
        var spot = worldUISizeController.Object.Position;
        card.PointAt(new Vector2(spot.X, spot.Y));
    }

    private void OnClick() => BuildInView(id).Forget();

    /// <summary>Nothing lies over the place any more when the building comes down on it.</summary>
    private async Task BuildInView(int id)
    {
        await Popup.HideAsync();
        Purchase(id);
    }
}
