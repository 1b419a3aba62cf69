namespace LadleLane.Gallery;

/// <summary>The game's own screens in a few languages, opened as the game opens them.</summary>
internal static class GameScreens
{
    private static readonly string[] languages = ["en", "de", "th", "hi"];

    private static readonly (string Name, Action Open)[] all =
    [
        ("hud", () => Scenes.Current.Add(new SceneObject("Main Canvas")).AddBehaviour<MainCanvasController>()),
        ("ok", () => OkPopup.Show("single_version_notice", "OK")),
        ("question", () => YesOrNoPopupAsync.Show("ask_for_purchase_title", "not_enough_dia", "move_to_shop", "Cancel")),
        ("exit", () => GameExitPopup.Show().Forget()),
        ("toast", () => MessagePopup.Show("Insufficient_Gold")),
        ("status", () => StatusBoardPopup.Show().Forget()),
        ("staff", () => EmploymentPopup.Show().Forget()),
        ("guest", () => CustomerPopup.Show().Forget()),
        ("station", () => CookingInfoPopup.Show(1, TabType.Level).Forget()),
        ("look", () => KitchenIslandSkinInfoPopup.Show(CraftBuildType.COOK, 1, 1001, null)),
        ("item", () => ItemGetAnimPopup.Show("skin004").Forget()),
        ("sleep", () => SleepPopup.Show().Forget()),
        ("consent", () => AgreementPopup.Show().Forget()),
        ("options", () => OptionPopup.Show().Forget()),
        ("wait", () => LoadingIndicator.Show(LoadingIndicatorFlag.Shop)),
    ];

    public static async Task Load()
    {
        await TableDataManager.LoadAllAsync();
        UserData.InitAllUserBase();
        await UserData.LoadAll();
        UserData.Cooking.Create(1);
        (UserData.Info.Gold, UserData.Info.Gem, UserData.Info.RecipePoint, UserData.Info.CatLeaf) = (12_450_000, 1320, 842, 58);
    }

    /// <summary>Shows each one in turn and calls back with its name while it can be seen.</summary>
    public static void Each(Action<string> show)
    {
        foreach (var language in languages)
        {
            AccountUtil.Language = language;
            foreach (var (name, open) in all)
            {
                open();
                Run(name is "wait" or "status" or "item" ? 2.2 : 1);
                show($"{name}-{language}");
                MainCanvasController.Instance?.Object.Destroy();
                LoadingIndicator.Hide(LoadingIndicatorFlag.Shop);
                foreach (var canvas in Screens.Canvases.OfType<UIPopup>().ToArray()) canvas.Hide();
                Run(0.5);
            }
        }
    }

    public static void Run(double seconds)
    {
        for (; seconds > 0; seconds -= 0.05) GameLoop.Step(0.05, Clocks.UtcNow.AddSeconds(0.05));
    }
}
