namespace LadleLane.Game;

/// <summary>The next cat that would like to be a regular. It is filled when it opens, and a press checks again.</summary>
[Popup(CustomerPopup.popupName)]
public sealed partial class CustomerPopup : UIPopupCommon, IUI_Popup_ShortCut
{
    public const string popupName = "Customer Popup";

    /// <summary>The player sees the button answer before the screen goes.</summary>
    private const float Farewell = 0.2f;

    /// <summary>The button takes no press meanwhile, so a second one neither pays nor complains.</summary>
    private bool isBuying { set => goBtn.Interactable = !value; }

    [Shown(popupName)]
    public static async Task Show()
    {
        var (customer, popup) = await UIPopupCommonExtensions.Show<CustomerPopup>(popupName);
        customer.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        isBuying = false;
        Refresh();
    }

    private static StatusCode CanPurchase() => CatUtil.CanPurchase(CatCategory.Customer, FoodType.NONE);

    private void OnClick() => Buy().Forget();

    private async Task Buy()
    {
        if (CatUtil.CustomerPurchase() is not { } cat) return;
        isBuying = true;
        await Wait.Unscaled(Farewell);
        Popup.Hide();
        G.Msg.Publish(new GlobalMsg.OnPurchaseNewCat(CatCategory.Customer, cat.idx));
        SoundController.PlaySfx(eSFX.SFX_Summon_Customer, true);
        isBuying = false;
    }
}
