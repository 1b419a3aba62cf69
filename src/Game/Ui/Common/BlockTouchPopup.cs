namespace LadleLane.Game;

/// <summary>Keeps every press from the screens and shows nothing.</summary>
[Popup(BlockTouchPopup.popupName)]
public sealed class BlockTouchPopup : UIPopupCommon
{
    public const string popupName = "Block Touch Popup";

    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<BlockTouchPopup>(popupName);
        popup.ShowInstantly();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Wait;
        Popup.BlocksBackButton = false;
        Popup.Overlay.Find("Dark")!.SetActive(false);
    }

    [Shown(popupName)]
    private static Task ShowSample() => ScreenList.Briefly(Show, Hide);
}
