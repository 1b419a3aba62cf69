namespace LadleLane.Game;

/// <summary>A shop window of decorations, with the way to the catalogue. Nothing in the street leads to it.</summary>
[Popup(DecoPopup.popupName)]
public sealed class DecoPopup : UIPopupCommon
{
    public const string popupName = "Deco Popup";

    private const int Samples = 3;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (_, popup) = await UIPopupCommonExtensions.Show<DecoPopup>(popupName);
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    protected override void Build()
    {
        var card = AddCard("hud_deco", 940, 860);
        var window = card.AddStage(440).Add(new Row("window") { Anchor = Anchor.Fill, Offset = new Vector2(0, 30) });
        foreach (var row in DecoUtil.GetDecoDataWithCategoryId(CustomDecoPopup.FirstTab).Take(Samples))
            window.Add(new Exhibit("sample", 280) { Address = DecoUtil.ShapeOf(row).ShapeIconName });
        var page = card.Body.Add(new Column("page") { Anchor = Anchor.Bottom, Offset = new Vector2(0, -50), Gap = 24, Fit = true });
        page.Add(new Label("words") { Size = new Vector2(820, 150), LetterSize = 40 }).Localise("cdeco_guide_talk");
        page.Add(new TextButton("catalogueBtn", "hud_deco")).Clicked += OpenCatalogue;
    }

    private void OpenCatalogue()
    {
        Popup.Hide();
        CustomDecoPopup.Show().Forget();
    }
}
