namespace LadleLane.Game;

/// <summary>A great light over the whole screen while a new part of the street opens behind it.</summary>
public sealed class ShinePopup : UIPopupCommon
{
    public const string popupName = "Shine Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<ShinePopup>(popupName);
        popup.Show();
    }

    protected override void Build()
    {
        Popup.Rank = PopupLayer.Question;
        Popup.HidesAfter = 1.4f;
        Popup.HidesOnBackButton = false;
        Popup.Overlay.Find("Dark")!.SetActive(false);
        Popup.Container.Add(new Panel("light", new PanelLook(Tone.Cream, 0)) { Anchor = Anchor.Fill, BlocksPresses = false });
        Popup.Container.Add(new Picture("rays") { Anchor = Anchor.Fill, Sprite = Rays.Warm });
        Popup.Container.Add(new Picture("star", "star") { Size = new Vector2(420) });
    }

    [Shown("ShinePopup")]
    private static void ShowAtHand() => Popups.Get("ShinePopup")!.Show();
}
