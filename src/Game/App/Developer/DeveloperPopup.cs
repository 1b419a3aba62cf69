using static LadleLane.Game.DevWidgets;

namespace LadleLane.Game;

/// <summary>The developers' desk: the console, the log, buttons for what is hard to bring about, and the stress test.</summary>
[Popup(DeveloperPopup.popupName)]
public sealed class DeveloperPopup : UIPopupCommon
{
    public const string popupName = "Developer Popup";

    private readonly FootTabs tabs = new();

    public enum Page { Console, Log, Buttons, Stress }

    public static async Task Show(Page page)
    {
        if (!DevFunctionController.isDevCheck()) return;
        var (desk, popup) = await UIPopupCommonExtensions.Show<DeveloperPopup>(popupName);
        desk.tabs.Choose((int)page);
        popup.Show();
    }

    protected override void Build()
    {
        var card = AddCard("hud_developer", 1000, 1540);
        card.Add(tabs);
        Widget[] pages =
            [new CommandConsole(), new LogConsole(DevFunctionController.Instance?.Actions ?? []), Buttons(), new PerformanceTest()];
        foreach (var page in Enum.GetValues<Page>())
        {
            var content = card.Body.Add(pages[(int)page]);
            content.Anchor = Anchor.Fill;
            content.Size = new Vector2(-60, -130);
            content.Offset = new Vector2(0, 15);
            tabs.Add(new TabButton(page.ToString(), page.ToString(), 232), content);
        }
    }

#if DEVELOPER
    [Shown(popupName)]
    private static Task ShowConsole() => Show(Page.Console);
#endif

    private static Column Buttons()
    {
        var page = new Column("buttons") { Gap = 14, Align = 0 };
        page.Add(Keys([.. DevBtn.Labels.Select(button => Key(button.Label, () => DevBtn.OnClick(button.Idx))), .. OtherKeys()]));
        page.Add(Setting("Line around everything", DevFunctionController.ChangeAllMaterialOutLine));
        page.Add(Setting("Line around cats", DevFunctionController.ChangeAllObjectMaterialOutLine));
        page.Add(Setting("Unevenness of lines", DevFunctionController.ChangeAllMaterialNoise));
        return page;
    }

    private static IEnumerable<Widget> OtherKeys() =>
    [
        Key("Draw 10, listed", () => GachaButton.OnClaim(10)),
        Key("Test purchase", DevPurchaseTest.PurchaseTest),
        Key("Floor and trees", ChooseColours),
        Key("Hide screens", DevFunctionController.HideCanvasMode),
        Key("Show screens", DevFunctionController.ShowCanvasMode),
        Key("Hurry on / off", () => DevFunctionController.ChefSpeedBuffSec = DevFunctionController.ChefSpeedBuffSec > 1 ? 0 : 2),
        Key("Hire a cook", () => Hire(CatCategory.Chef)),
        Key("Hire a server", () => Hire(CatCategory.Server)),
    ];

    private static void ChooseColours()
    {
        Popups.Hide(popupName).Forget();
        SkinPopupButton.OnClick();
    }

    private static void Hire(CatCategory role)
    {
        var next = StaffOffer.FirstOfEachKind(role).FirstOrDefault(offer => CatUtil.CanPurchase(role, offer.FoodType) == StatusCode.OK);
        if (next is not null) DevFunctionController.AddServer(role, next.FoodType);
    }

    private static Column Setting(string caption, Action<float> set)
    {
        var setting = new Column(caption) { Fit = true };
        setting.Add(Line("caption", caption));
        setting.Add(Keys([Key("None", () => set(0)), Key("Half", () => set(0.5f)), Key("Full", () => set(1))]));
        return setting;
    }
}

#if DEVELOPER
[OnHud(HudPlace.Developer)]
#endif
public sealed class DeveloperDeskButton() : DeveloperPopupButton("hud_developer")
{
    protected override Task Open() => DeveloperPopup.Show(DeveloperPopup.Page.Console);
}
