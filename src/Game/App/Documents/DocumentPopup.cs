namespace LadleLane.Game;

/// <summary>
/// The terms and the privacy notice. The game carries both, so that they can be read without a network;
/// whoever publishes it with pages of their own adds their addresses to the texts, and those open instead.
/// </summary>
[Popup(DocumentPopup.popupName)]
public sealed partial class DocumentPopup : UIPopupCommon
{
    public const string popupName = "Document Popup";

    public static void OpenTerms() => Open("NOT_UI_tou", "options_terms", "document_terms");

    public static void OpenPrivacy() =>
        Open("NOT_UI_privacy_statement", "options_privacy", ServerAPI.IsSet ? "document_privacy_server" : "document_privacy");

    private static void Open(string addressId, string titleId, string textId)
    {
        if (TextUtil.HasText(addressId) && TextUtil.GetLocalizingText(addressId) is { Length: > 0 } address) Device.OpenAddress(address);
        else Show(titleId, textId).Forget();
    }

    private static async Task Show(string titleId, string textId)
    {
        var (document, popup) = await UIPopupCommonExtensions.Show<DocumentPopup>(popupName);
        document.card.Title = titleId;
        document.Write(TextUtil.GetLocalizingText(textId).Split('\n'));
        popup.Show();
    }

    [Shown(popupName)]
    private static void ShowSample() => OpenPrivacy();
}
