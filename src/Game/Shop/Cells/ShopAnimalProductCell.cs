namespace LadleLane.Game;

/// <summary>An animal friend on offer: free, for gems, or for inviting somebody.</summary>
public sealed partial class ShopAnimalProductCell() : Panel("animal", Looks.Cell)
{
    private const int ChickenTutorial = 37000;

    private ShopPackageInfo shopInfo = null!;
    private string itemId = "";

    private PaymentType Payment => (PaymentType)shopInfo.PaymentType;

    private bool CanBuy => AnimalFriendUtil.CanPurchaseWithShop(shopInfo.Id);

    private bool CanPay => Payment != PaymentType.Gems || UserData.Info.Gem >= shopInfo.PaymentAmount;

    private FriendsInfo Friend => UserAnimalFriend.RowOf(itemId)!;

    public void InitData(string packageIdx)
    {
        if (Children.Count == 0) Build();
        Name = packageIdx;
        shopInfo = ShopUtil.GetShopPackageInfo(packageIdx)!;
        itemId = ShopUtil.GetContents(shopInfo.ShopRewardIdList).First().AllItemId;
        Redraw();
    }

    public void Redraw()
    {
        var isInvited = Payment == PaymentType.Invitation;
        var owned = isInvited ? UserData.AnimalFriend.GetAllCount(Friend.Id) : AnimalFriendUtil.GetPurchaseCount(false, shopInfo.Id);
        Describe(owned);
        inviteBtn.SetActive(isInvited);
        buyBtn.SetActive(!isInvited);
        ShowPrice();
        // Cells are used again for other friends, so the marker is taken off as well as put on.
        buyBtn.Mark(shopInfo.Id == "af_chicks" && TutorialProcessor.CurrTutorialInfo?.Id == ChickenTutorial ? "animal_chicken" : "");
    }

    public void OnClick()
    {
        var (package, item) = (shopInfo, itemId);
        switch (Payment)
        {
            case PaymentType.Free:
                Adopt(item);
                break;
            case PaymentType.Gems:
                GemPurse.Ask(package.PaymentAmount, new LogData("PURCHASE_ANIMAL", package.Id), () => Adopt(item));
                break;
            case PaymentType.Invitation:
                ScreenList.Open("Friends Popup");
                break;
            default:
                throw new InvalidOperationException($"'{package.Id}' can't be paid that way on this tab");
        }
    }

    protected override void OnActiveChanged()
    {
        base.OnActiveChanged();
        UserData.Info.OnChangedDia -= OnGemsChanged;
        if (!IsActive) return;
        UserData.Info.OnChangedDia += OnGemsChanged;
        OnGemsChanged(UserData.Info.Gem);
    }

    private void OnGemsChanged(double gems)
    {
        if (itemId != "") ShowPrice();
    }

    private void Adopt(string item)
    {
        UserData.AnimalFriend.Welcome(item, 1, isPackage: false);
        UserData.SaveAll().Forget();
        MessagePopup.Show("shop_buy_animal");
        Redraw();
        SoundController.PlaySfx(eSFX.SFX_Purchase_Animal, true);
    }
}
