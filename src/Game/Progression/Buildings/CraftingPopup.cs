namespace LadleLane.Game;

/// <summary>Floats over a place on the street and offers what can be built there.</summary>
public abstract class CraftingPopup : UIPopupCommon
{
    private readonly PlaceCard card = new("card");

    protected int id { get; private set; }

    protected BuyButton buttonImage { get; private set; } = null!;

    protected abstract bool FollowsBalance { get; }

    protected void Init(SceneObject target, int id)
    {
        this.id = id;
        card.Target = target;
        Refresh();
    }

    protected abstract void Refresh();

    protected abstract StatusCode CanPurchase();

    /// <summary>The popup is on its way out.</summary>
    protected abstract void Purchase();

    protected void Refresh(string title, string picture, double price)
    {
        card.Title.Localise(title);
        AssetAddressUtil.LoadBundleSpriteApply(card.Icon, picture);
        buttonImage.Gold = price;
        buttonImage.ShowIfAffordable();
    }

    protected override void Build()
    {
        Popup.HidesOnOverlay = true;
        Popup.Overlay.Find("Dark")!.SetActive(false);
        Popup.Container.Add(card);
        buttonImage = card.Add(new BuyButton("buttonImage", "build", CanPurchase, OnClick)
        {
            Anchor = Anchor.Bottom, Size = new Vector2(380, 124), Offset = new Vector2(0, -24), LetterSize = 44, FollowsBalance = FollowsBalance,
        });
    }

    private void OnClick()
    {
        Popup.Hide();
        Purchase();
    }
}
