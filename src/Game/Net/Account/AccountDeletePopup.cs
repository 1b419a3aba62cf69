namespace LadleLane.Game;

/// <summary>Who wants to close the restaurant for good types its number first, and is asked once more.</summary>
[Popup(AccountDeletePopup.popupName)]
public sealed partial class AccountDeletePopup : UIPopupCommon
{
    public const string popupName = "Options Account Delete Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<AccountDeletePopup>(popupName);
        page.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init() => Refresh();

    public void Refresh()
    {
        textInputField.Text = "";
        numberText.SetCatText(TextUtil.Format("account_number_is", AccountUtil.AccountId));
    }

    public void OnClick()
    {
        if (textInputField.Text != AccountUtil.AccountId) MessagePopup.Show("account_number_mismatch");
        else YesOrNoPopupAsync.Show("notice", "withdrawal_sure_check", "OK", "Cancel", AccountDeletion.Run);
    }
}

public sealed class AccountDeletePopupButton : PopupOpenButton
{
    protected override Task Open() => AccountDeletePopup.Show();
}
