namespace LadleLane.Game;

/// <summary>A card that only says where decorations are found. Nothing leads to it.</summary>
public sealed class DecoPopup : UIPopupCommon
{
    public const string popupName = "Deco Popup";

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<DecoPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build() => AddCard("hud_deco", 800, 520).Body.Add(new Picture("sign", "hud_deco") { Size = new Vector2(260) });
}
