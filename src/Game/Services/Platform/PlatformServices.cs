namespace LadleLane.Game;

/// <summary>What a phone and its store would offer, each with the plainest answer that a desktop has. A port puts its own here.</summary>
public static class PlatformServices
{
    public static ICloudPlatform Cloud { get; set; } = new NoCloudPlatform();
    public static IGameService GameService { get; set; } = new NoGameService();
    public static IAppStore Store { get; set; } = new NoAppStore();
    public static IPermissions Permissions { get; set; } = new NoPermissions();
    public static IDynamicLinks Links { get; set; } = new PlainLinks();
    public static IWebView WebView { get; set; } = new BrowserView();
    public static IShareSheet ShareSheet { get; set; } = new ClipboardSheet();
    public static IUserAnalytics UserAnalytics { get; set; } = new AnalyticsLog();

    /// <summary>Room on the disk that the game's data lies on.</summary>
    public static Func<long> FreeMegabytes { get; set; } = AskDisk;

    [FreshStart]
    public static void Reset()
    {
        Cloud = new NoCloudPlatform();
        GameService = new NoGameService();
        Store = new NoAppStore();
        Permissions = new NoPermissions();
        Links = new PlainLinks();
        WebView = new BrowserView();
        ShareSheet = new ClipboardSheet();
        UserAnalytics = new AnalyticsLog();
        FreeMegabytes = AskDisk;
    }

    private static long AskDisk() => new DriveInfo(GameStart.DataFolder).AvailableFreeSpace / 1_000_000;
}
