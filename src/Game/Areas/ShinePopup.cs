namespace LadleLane.Game;

/// <summary>A great light over the whole screen while a new part of the street opens behind it.</summary>
public sealed class ShinePopup : UIPopupCommon
{
    public const string popupName = "Shine Popup";

    private const float ShineTime = 1.4f;

    private readonly Picture star = new("star", "star") { Size = new Vector2(420) };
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
        Popup.Container.Add(new Panel("light", new PanelLook(Tone.Cream, 0)) { Anchor = Anchor.Fill, BlocksPresses = false });
        Popup.Container.Add(new Picture("rays") { Anchor = Anchor.Fill, Sprite = Rays.Warm });
        Popup.Container.Add(stars);
        Popup.Container.Add(star);
    }

    protected override void OnShow()
    {
        star.LocalScale = new Vector3(0.2f);
        star.TweenScale(Vector3.One, ShineTime / 2).Ease(Ease.OutBack).Unscaled();
        stars.Play(ShineTime);
    }

    [Shown("ShinePopup")]
    private static void ShowAtHand() => Popups.Get("ShinePopup")!.Show();
}
