namespace LadleLane.Game;

/// <summary>Stars fly, and no finger gets in the way, while a closed part of the street is cleared.</summary>
[InstantPopup("ShinePopup")]
[Popup(ShinePopup.popupName)]
public sealed class ShinePopup : UIPopupCommon
{
    public const string popupName = "Shine Popup";

    private const float ShineTime = 1.2f;

    private readonly Burst stars = new("stars", "star", 14, 760, 130);

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<ShinePopup>(popupName);
        popup.Show();
    }

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        Popup.HidesAfter = ShineTime;
        Popup.Swells = false;
        Popup.HidesOnBackButton = false;
        Popup.Overlay.Find("Dark")!.SetActive(false);
        Popup.Container.Add(stars);
    }

    protected override void OnShow() => stars.Play(ShineTime);

    [Shown("ShinePopup")]
    private static void ShowAtHand() => Popups.Get("ShinePopup")!.Show();
}
