namespace LadleLane.Game;

/// <summary>The painter counts the player's decorations and the free places, and adds up what they do.</summary>
public sealed class CDecoGuidePopup : UIPopupCommon
{
    public const string popupName = "CDeco Guide Popup";

    private readonly TalkBubble tipText = new("tipText", CustomDecoPopup.GuidePortrait, 860);
    private readonly Label countText = Block("countText"), effectText = Block("effectText");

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
        countText.SetCatText(string.Join('\n', Counts().Select(line => TextUtil.Format(line.Text, line.Count))));
        var effects = DecoUtil.GetHaveDecos().GroupBy(have => have.Row.AbilityText)
            .Select(same => TextUtil.Format(same.Key, same.Sum(have => have.Row.Value * have.Item.itemCount)));
        effectText.SetCatText(string.Join('\n', effects).Replace($"#{Palette.Of("stress"):x6}", $"#{Palette.Of("ember"):x6}"));
        effectText.Parent!.SetActive(effectText.Text != "");
    }

    protected override void Build()
    {
        var card = AddCard(new PopupCard("hud_deco", 960, 1200) { Offset = new Vector2(0, 80) });
        var page = card.Body.Add(new Column("page") { Offset = new Vector2(0, 24), Gap = 26, Fit = true });
        page.Add(tipText);
        page.Add(new Panel("counts", Looks.Field) { Size = new Vector2(860, 390) }).Add(countText);
        page.Add(new Panel("effects", Looks.Field) { Size = new Vector2(860, 440) }).Add(effectText);
    }

    protected override void OnHide()
    {
        base.OnHide();
        CustomDecoPopup.SetAnim(true).Forget();
    }

    private static Label Block(string name) => new(name) { Anchor = Anchor.Fill, Size = new Vector2(-60, -30), LetterSize = 40 };

    private static (string Text, int Count)[] Counts()
    {
        var places = CustomDecoController.Instance;
        return
        [
            ("cdeco_guide_have", DecoUtil.GetHaveDecos().Sum(have => have.Item.itemCount)),
            ("cdeco_guide_install", UserData.CustomDeco.GetAll().Count),
            ("cdeco_guide_empty_small", Free(places?.GetCustomDecoListByType(CustomDecoAreaType.type1x1))),
            ("cdeco_guide_empty_medium", Free(places?.GetCustomDecoListByType(CustomDecoAreaType.type2x2))),
            ("cdeco_guide_empty_large", Free(places?.GetCustomDecoListByType(CustomDecoAreaType.type3x3))),
            ("cdeco_guide_empty_special", Free(places?.GetCustomDecoSpecialType())),
        ];

        static int Free(List<CustomDeco>? slots) => slots?.Count(slot => slot.IsEmptyDeco && slot.IsRunning) ?? 0;
    }
}

public sealed class CDecoGuidePopupButton : PopupOpenButton
{
    protected override Task Open()
    {
        CustomDecoPopup.SetAnim(false).Forget();
        return CDecoGuidePopup.Show();
    }
}
