namespace LadleLane.Game;

[OnHud(HudPlace.Shop)]
public sealed class ShopPopupButton : PopupOpenButton
{
    private TutorialLockMainContents Contents => Object.Get<TutorialLockMainContents>()!;

    protected override Task Open() => ShopPopup.Show();

    protected override void Start()
    {
        Object.AddBehaviour(new OwnedTicketDot(Object.Children.OfType<RedDot>().First(), Contents));
        TakePicturesAhead().Forget();
    }

    private async Task TakePicturesAhead()
    {
        while (Contents.IsLockedContents) await Wait.Unscaled(5, Alive);
        var onOffer = TableDataManager.dicShopPackageInfo.Values
            .Where(package => package.ShopInfoId != "shop_no_tab" && ShopUtil.CanPurchase(package.Id).canPurchase);
        await ThingPhotos.TakeAhead(onOffer.Select(package => package.PackageImage).OfType<string>(), Alive);
    }
}

/// <summary>Shows a dot while the player owns a ticket that can be used in the shop.</summary>
internal sealed class OwnedTicketDot(RedDot dot, TutorialContents? contents = null) : Behaviour
{
    protected override void OnEnabled()
    {
        UserData.Inventory.OnAddItem += OnAddItem;
        contents?.OnChangedEvent += Refresh;
        Refresh();
    }

    protected override void OnDisabled()
    {
        UserData.Inventory.OnAddItem -= OnAddItem;
        contents?.OnChangedEvent -= Refresh;
    }

    private void OnAddItem(string itemId, int count)
    {
        if (ShopTicketCell.ItemIds.Contains(itemId)) Refresh();
    }

    private void Refresh() =>
        dot.SetActive(contents?.IsUnlockedContents != false && ShopTicketCell.ItemIds.Any(id => UserData.Inventory.GetItemCount(id) > 0));
}
