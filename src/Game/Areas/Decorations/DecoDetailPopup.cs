namespace LadleLane.Game;

/// <summary>One decoration: what it does, and the ways to get a copy and to set one down.</summary>
[Popup(DecoDetailPopup.popupName)]
public sealed partial class DecoDetailPopup : UIPopupCommon
{
    public const string popupName = "CDeco Detail Popup";

    public int decoId;

    private DecoInfo Decoration => DecoUtil.GetDecoData(decoId)!;

    private ShapeInfo Shape => DecoUtil.ShapeOf(Decoration);

    private string ItemName => TextUtil.GetLocalizingText(NItemUtil.GetItemInfo(Decoration.ItemId)?.ItemLocalName);

    private bool IsSoldInShop => (ShapeBuyType)Shape.ShapeBuyType == ShapeBuyType.Iap;

    public static async Task Show(int id)
    {
        var (detail, popup) = await UIPopupCommonExtensions.Show<DecoDetailPopup>(popupName);
        detail.Init(id);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init(int id)
    {
        decoId = id;
        Refresh();
    }

    /// <summary>What costs real money is never handed out here: its button leads to the shop.</summary>
    public void OnClickPurchase()
    {
        if (DecoUtil.CanPurchase(decoId) is var status and not StatusCode.OK) Refuse(status);
        else if (IsSoldInShop) GoToShop();
        else
        {
            var question = TextUtil.Format("noty_purchase_item_message", ItemName);
            YesOrNoPopupAsync.ShowWithString("Purchase_Message", question, "Yes", "No", Buy);
        }
    }

    public void OnClickEquip()
    {
        var copies = DecoUtil.CopiesOf(Decoration);
        if (copies < 1) MessagePopup.Show("noty_not_purchased");
        else if (copies <= UserData.CustomDeco.GetEquipDecoCount(decoId)) MessagePopup.Show("noty_already_decoration_installed");
        else if (CustomDecoController.Instance?.CanSpawnCheck(decoId).found != true)
            OkPopup.Show(AreaUtil.IsAllOpen ? "noty_street_is_full" : "noty_no_space_install", "OK");
        else
        {
            CloseCatalogue();
            G.Msg.Publish(new OnStartDecoMode(decoId));
        }
    }

    public void OnClickEvent() => EventLooks.GoToEvent(Shape, isLeft: DecoUtil.GetCanPurchaseCount(decoId) > 0);

    private static void Refuse(StatusCode status) => MessagePopup.ShowString(StatusCodeUtil.GetStatusMessage(status));

    private static void CloseCatalogue()
    {
        Hide().Forget();
        CustomDecoPopup.Hide().Forget();
    }

    private static void GoToShop()
    {
        CloseCatalogue();
        ScreenList.Open("Shop Popup");
    }

    private Task Buy()
    {
        if (DecoUtil.Purchase(decoId) is var status and not StatusCode.OK) Refuse(status);
        else Celebrate();
        Refresh();
        return Task.CompletedTask;
    }

    private void Celebrate()
    {
        MessagePopup.ShowString(TextUtil.Format("decoration_purchase", ItemName));
        Cheer.Over(icon, eSFX.SFX_Shop_Purchase);
    }

    [Shown(popupName)]
    private static Task ShowSample() => Show(DecoUtil.FirstDecoration);
}
