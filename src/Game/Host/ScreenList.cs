namespace LadleLane.Game;

/// <param name="Name">The popup that is up after <paramref name="Open"/>.</param>
public sealed record ListedScreen(string Name, Action Open);

/// <summary>The game's screens, each with a way to open it on a full street, so that all can be timed and looked at.</summary>
public static class ScreenList
{
    private const double Patience = 10;

    public static IEnumerable<ListedScreen> All =>
    [
        new("Ok", () => OkPopup.Show("single_version_notice", "OK")),
        new("YesorNo", () => YesOrNoPopupAsync.Show("ask_for_purchase_title", "not_enough_dia", "move_to_shop", "Cancel")),
        new("Message", () => MessagePopup.Show("Insufficient_Gold")),
        new(GameExitPopup.popupName, () => GameExitPopup.Show().Forget()),
        new(AgreementPopup.popupName, () => AgreementPopup.Show().Forget()),
        new(DocumentPopup.popupName, DocumentPopup.OpenPrivacy),
        new(OptionPopup.popupName, () => OptionPopup.Show().Forget()),
        new(StatusBoardPopup.popupName, () => StatusBoardPopup.Show().Forget()),
        new(CookingCraftingPopup.popupName, () => CookingCraftingPopup.Show(Scenes.Current, 1).Forget()),
        new(CookingInfoPopup.popupName, () => CookingInfoPopup.Show(1, TabType.Level).Forget()),
        new(TableCraftingPopup.popupName, () => TableCraftingPopup.Show(Scenes.Current, 1).Forget()),
        new(TableInfoPopup.popupName, () => TableInfoPopup.Show(1).Forget()),
        new(KitchenIslandSkinInfoPopup.popupName, () => KitchenIslandSkinInfoPopup.Show(CraftBuildType.COOK, 1, 1001, null)),
        new(KitchenIslandSkinPurchaseConfirmYesOrNo.popupName, () => KitchenIslandSkinPurchaseConfirmYesOrNo.Show(CraftBuildType.COOK, 1, 1001, null, null)),
        new(EmploymentPopup.popupName, () => EmploymentPopup.Show().Forget()),
        new(EmploymentGuidePopup.popupName, () => EmploymentGuidePopup.Show().Forget()),
        new(CustomerPopup.popupName, () => CustomerPopup.Show().Forget()),
        new(NewCustomerPopup.popupName, () => NewCustomerPopup.Show().Forget()),
        new(NewAreaPopup.popupName, () => NewAreaPopup.Show().Forget()),
        new(OfflinePopup.popupName, () => OfflinePopup.Show().Forget()),
        new(ItemGetAnimPopup.popupName, () => ItemGetAnimPopup.Show("skin004").Forget()),
        new(SleepPopup.popupName, () => SleepPopup.Show().Forget()),
    ];

    /// <summary>Done when the screen is on its way in.</summary>
    public static async Task Show(string name)
    {
        var late = Clocks.Unscaled + Patience;
        (All.FirstOrDefault(screen => screen.Name == name) ?? throw new ScriptException("there is no such screen")).Open();
        await Wait.Until(() => Popups.IsUp(name) || Clocks.Unscaled > late);
        if (!Popups.IsUp(name)) throw new ScriptException($"'{name}' did not open");
    }
}
