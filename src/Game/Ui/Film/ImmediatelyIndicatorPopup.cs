namespace LadleLane.Game;

/// <summary>Something is being prepared: the player can see it at once and has to wait.</summary>
[Popup(ImmediatelyIndicatorPopup.popupName)]
public sealed class ImmediatelyIndicatorPopup : UIPopupCommon
{
    public const string popupName = "Immediately Indicator";

    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<ImmediatelyIndicatorPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        (Popup.Rank, Popup.BlocksBackButton) = (PopupLayer.Wait, false);
        Popup.Container.Add(new HoppingPaws("loading"));
    }

    [Shown(popupName)]
    private static Task ShowSample() => ScreenList.Briefly(Show, Hide);
}

public sealed class ImmediatelyIndicatorPopupButton : PopupOpenButton
{
    protected override Task Open() => ImmediatelyIndicatorPopup.Show();
}
