namespace LadleLane.Game;

/// <summary>A cat that knows everybody offers help, and counts who works here.</summary>
[Popup(EmploymentGuidePopup.popupName)]
public sealed class EmploymentGuidePopup : UIPopupCommon
{
    public const string popupName = "Employment Guide Popup";

    private readonly TalkBubble tipText = new("tipText", "Photo_Cat_Granny", 840);
    private readonly Label countText = new("countText") { Anchor = Anchor.Fill, Size = new Vector2(-60, -20), LetterSize = 46 };

    [Shown(popupName)]
    public static async Task Show()
    {
        var (guide, popup) = await UIPopupCommonExtensions.Show<EmploymentGuidePopup>(popupName);
        guide.Init();
        popup.Show();
    }

    public static Task Hide() => Popups.Hide(popupName);

    public void Init()
    {
        Refresh();
        tipText.Say("employment_guide_talk");
    }

    public void Refresh() => countText.SetCatText(
        $"{Count("employment_guide_alba_count", CatCategory.Server)}\n{Count("employment_guide_chef_count", CatCategory.Chef)}");

    public void OnClick() => Refresh();

    protected override void Build()
    {
        var card = AddCard("staff_title", 940, 560);
        var page = card.Body.Add(new Column("page")
        {
            Anchor = Anchor.Fill,
            Size = new Vector2(-40, -90),
            Offset = new Vector2(0, 30),
            Gap = 30,
        });
        page.Add(tipText);
        var counts = page.Add(new Button("counts") { Size = new Vector2(840, 170) });
        counts.Add(new Panel("field", Looks.Field) { Anchor = Anchor.Fill, BlocksPresses = false }).Add(countText);
        counts.Clicked += OnClick;
    }

    protected override void OnHide()
    {
        base.OnHide();
        EmploymentPopup.SetAnim(true).Forget();
    }

    private static string Count(string id, CatCategory role) =>
        TextUtil.Format(id, UserData.Cat.GetCatWithType(role).Count);
}

public sealed class EmploymentGuidePopupButton : PopupOpenButton
{
    protected override Task Open()
    {
        EmploymentPopup.SetAnim(false).Forget();
        return EmploymentGuidePopup.Show();
    }
}
