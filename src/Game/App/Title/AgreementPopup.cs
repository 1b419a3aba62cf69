namespace LadleLane.Game;

/// <summary>Before the first game the player agrees to the terms and to the privacy notice. There is no way round it.</summary>
[Popup(AgreementPopup.popupName)]
public sealed partial class AgreementPopup : UIPopupCommon
{
    public const string popupName = "Agreement Popup";

    /// <summary>Gives the popup, so that the caller can see when it has gone.</summary>
    [Shown(popupName)]
    public static async Task<UIPopup> Show()
    {
        var (page, popup) = await UIPopupCommonExtensions.Show<AgreementPopup>(popupName);
        page.Init();
        popup.Show();
        return popup;
    }

    public void Init() => RefreshBtn();

    public void RefreshBtn() => startBtn.Colour = IsComplete ? ButtonColour.Green : ButtonColour.Grey;

    public void AgreementChange() => agreementIsOn.Click();

    public void PrivacyChange() => privacyIsOn.Click();

    public void OpenAgreementURL() => Open(DocumentPopup.OpenTerms, agreementIsOn);

    public void OpenPrivacyPolicyURL() => Open(DocumentPopup.OpenPrivacy, privacyIsOn);

    public void AgreementStart()
    {
        if (IsComplete) Agree();
        else MessagePopup.Show("agreement_toast_message");
    }

    private bool IsComplete => agreementIsOn.IsOn && privacyIsOn.IsOn;

    private void Agree()
    {
        LoadingIndicator.Show(LoadingIndicatorFlag.Agreement);
        try
        {
            Crypto.SetInt("Agreement", 1);
            Crypto.Save();
            Popup.Hide();
        }
        finally
        {
            LoadingIndicator.Hide(LoadingIndicatorFlag.Agreement);
        }
    }

    /// <summary>Who opens a document has seen it.</summary>
    private void Open(Action document, Toggle mark)
    {
        document();
        mark.IsOn = true;
        RefreshBtn();
    }
}
