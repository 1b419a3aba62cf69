using System.Globalization;

namespace LadleLane.Game;

/// <summary>The painter counts the player's decorations and the free places, and adds up what they do.</summary>
[Popup(CDecoGuidePopup.popupName)]
public sealed class CDecoGuidePopup : UIPopupCommon
{
    public const string popupName = "CDeco Guide Popup";

    private readonly PopupCard card = new("hud_deco", 960, 1200) { Offset = new Vector2(0, 40) };
    private readonly TalkBubble tipText = new("tipText", CustomDecoPopup.GuidePortrait, 860);
    private readonly Label countText = FactField.Words("countText");

    /// <summary>Small, so that each effect keeps to its own line in every language.</summary>
    private readonly Label effectText = FactField.Words("effectText", 33);

    private FactField effectField = null!;
    private Column page = null!;

    [Shown(popupName)]
    public static async Task Show()
    {
        var (guide, popup) = await UIPopupCommonExtensions.Show<CDecoGuidePopup>(popupName);
        guide.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        Refresh();
        tipText.Say("cdeco_guide_talk");
    }

    public void OnClick() => Refresh();

    public void Refresh()
    {
        countText.SetCatText(DecoCounts.Describe(count => count));
        var effects = DecoUtil.GetHaveDecos().GroupBy(have => have.Row.AbilityText)
            .Select(same => TextUtil.Format(same.Key, Stressed(same.Sum(have => have.Row.Value * have.Item.itemCount))));
        effectText.SetCatText(string.Join('\n', effects));
        effectField.SetActive(effectText.Text != "");
        card.FitTo(page);
    }

    protected override void Build()
    {
        page = AddCard(card).AddPage();
        page.Add(tipText);
        page.Add(new FactField("hud_deco", countText));
        effectField = page.Add(new FactField("star", effectText));
    }

    protected override void OnHide()
    {
        base.OnHide();
        CustomDecoPopup.SetAnim(true).Forget();
    }

    private static string Stressed(float total) => total.ToString(CultureInfo.InvariantCulture).Color("ember");
}

public sealed class CDecoGuidePopupButton : PopupOpenButton
{
    protected override Task Open()
    {
        CustomDecoPopup.SetAnim(false).Forget();
        return CDecoGuidePopup.Show();
    }
}
