/*
 * Keeps the profiler overlay and the runtime inspector, listens for F1, and offers the static
 * helpers behind the buttons of the developers' popup. Awake decides whether this object lives on;
 * only the one that is Instance makes the tools and subscribes to the keys. F1 leads through
 * ShowConsole to DeveloperPopup.Show, which asks isDevCheck again, so the key opens nothing until
 * the user data is loaded.
 */
namespace LadleLane.Game;

/// <summary>Holds the developers' tools and opens them on F1. In a player's build it removes itself.</summary>
public sealed partial class DevFunctionController : SceneSingletonPersistent<DevFunctionController>
{
    /// <summary>
    /// Set in Awake. The actions below read them when pressed, not when the list is made.
    /// </summary>
    private SceneObject profiler = null!, inspector = null!;

    /// <summary>The buttons under the log.</summary>
    public IEnumerable<(string Label, Action Press)> Actions =>
    [
        ("Films", ShowFilms),
        ("Save files", ShowSaveFile),
        ("Profiler ON", () => profiler.SetActive(true)),
        ("Profiler OFF", () => profiler.SetActive(false)),
        ("런타임 인스펙터 ON", () => inspector.SetActive(true)),
        ("런타임 인스펙터 OFF", () => inspector.SetActive(false)),
    ];

    /// <summary>Above 1, every cat walks twice as fast.</summary>
    public static float ChefSpeedBuffSec
    {
        get => GameEtcController.devChefSpeedBuffSec;
        set => GameEtcController.devChefSpeedBuffSec = value;
    }

    public static bool isDevCheck() => PlatformUtil.IsDev && UserData._isLoaded;

    /// <summary>
    /// The flag is lowered for the call and raised after it. It stays up until ShowCanvasMode
    /// lowers it for good.
    /// </summary>
    public static void HideCanvasMode()
    {
        GameController.devDoNotActiveCanvasMode = false;
        GameController.Instance?.ControlAllSceneCanvas(MainCanvasController.eUIFilterType.None);
        GameController.devDoNotActiveCanvasMode = true;
    }

    public static void ShowCanvasMode()
    {
        GameController.devDoNotActiveCanvasMode = false;
        GameController.Instance?.ControlAllSceneCanvas(MainCanvasController.eUIFilterType.All);
    }

    /// <summary>Into the log.</summary>
    public static void ShowSaveFile()
    {
        // The path is logged before the check, so it can be read even when there is no folder yet.
        // GetFiles would throw on a missing one.
        var folder = new DirectoryInfo(GameStart.SaveFolder);
        Log.Info($"Saves in {folder.FullName}:");
        if (!folder.Exists) return;
        foreach (var file in folder.GetFiles("*", SearchOption.AllDirectories)) Log.Info($"{file.Name}, {file.Length} bytes");
    }

    public static void ShowConsole() => DeveloperPopup.Show(DeveloperPopup.Page.Console).Forget();

    public static void AddServer(CatCategory category, FoodType foodType)
    {
        if (isDevCheck()) CatUtil.ServerAndChefPurchase(category, foodType);
    }

    protected override void Awake()
    {
        if (PlatformUtil.IsDev) base.Awake();
        else Object.Destroy();
        // Stops both the object just destroyed and one that is not the singleton, so no second set
        // of tools or key handler arises.
        if (Instance != this) return;
        profiler = Object.Add(new ProfilerOverlay());
        inspector = Object.Add(new RuntimeInspector());
        Input.KeyPressed += OnKey;
    }

    /// <summary>
    /// Input outlives this object, and a handler left behind would keep it reachable. Removing one
    /// that was never added does no harm.
    /// </summary>
    protected override void OnDestroyed() => Input.KeyPressed -= OnKey;

    /// <summary>A key, because the button goes with the rest of the main screen.</summary>
    private void OnKey(string key)
    {
        if (key == "f1") ShowConsole();
    }

    private static void ShowFilms()
    {
        var (canSkip, isRemoved, tickets) = AdsMediator.CanAdsSkip;
        Log.Info($"Films by {AdsMediator.Video.GetType().Name}, ready: {AdsMediator.Video.IsReady}");
        Log.Info($"On the programme: {string.Join(", ", Assets.AddressesIn<Clip>("film"))}");
        Log.Info($"Skipped: {canSkip}, for good: {isRemoved}, tickets: {tickets}");
    }
}
