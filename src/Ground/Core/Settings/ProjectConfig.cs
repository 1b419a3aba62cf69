namespace LadleLane.Game;

/// <summary>What can be set without building the game anew: <c>assets/config/Project Config.json</c>.</summary>
[SingletonAssetPath("Assets/Resources/Project Config")]
public sealed partial class ProjectConfig : SingletonAsset<ProjectConfig>
{
    public string version = "0.0.0";
    public string dbname = "Cat";
    public bool debugEnabled;
    public bool assetAddressLogEnabled;
    public bool debugLocalizingIdEnabled;
    public bool useDevCookMode;
    public float pointerDistance = 0.5f;
    public int useDevAddServerDate;
    public string assetAddressAllPopups = "";
    public string assetAddressLabels = "";
    public string currentCDN = "";
    public string assetAddressBuildPathCustomPrefix = "";
    public string timeSource = "";
    public string contactPage = "";
    public string androidStorePage = "";
    public string iosStorePage = "";
    public string testLocalizeAddress = "";

    /// <summary>
    /// 35 characters that hide which save file holds what. With any other value no save from before is found, so whoever
    /// gives the game away with another one must keep that for good.
    /// </summary>
    public string serverRandomKey = "kT4wNq8ZrJ2mVx7BsLc9HfYd3GpAe6RuQ5t";

    private static ProjectConfig? instance;

    public static ProjectConfig Instance => instance ??= Load() ?? new ProjectConfig();

    public static string Version => Instance.version;
    public static string DBName => Instance.dbname;
    public static bool DebugEnabled => Instance.debugEnabled;
    public static bool AssetAddressLogEnabled => Instance.assetAddressLogEnabled;
    public static bool DebugLocalizingIdEnabled => Instance.debugLocalizingIdEnabled;

    /// <summary>Cooking takes no time. For developer builds only.</summary>
    public static bool DevCookModeEnabled => Instance.useDevCookMode;

    /// <summary>How far the camera may move between press and release for a tap on something in the street.</summary>
    public static float PointerDistance => Instance.pointerDistance;

    /// <summary>Days added to the server's time. For developer builds only.</summary>
    public static int UseDevAddServerDate => Instance.useDevAddServerDate;

    public static string AssetAddressAllPopups => Instance.assetAddressAllPopups;
    public static string AssetAddressLabels => Instance.assetAddressLabels;
    public static string CDNPath { get => Instance.currentCDN; set => Instance.currentCDN = value; }

    public static string AssetAddressBuildPathCustomPrefix
    {
        get => string.IsNullOrWhiteSpace(Instance.assetAddressBuildPathCustomPrefix)
            ? GameInfo.Version
            : Instance.assetAddressBuildPathCustomPrefix;
        set => Instance.assetAddressBuildPathCustomPrefix = value;
    }

    /// <summary>A page whose answer tells the time. Empty: the device's clock is trusted.</summary>
    public static string TimeSource => Instance.timeSource;

    /// <summary>Where players can talk to us and to each other. Empty: nowhere yet.</summary>
    public static string ContactPage => Instance.contactPage;

    /// <summary>Where a newer version can be had. Empty: nowhere yet.</summary>
    public static string StorePage => PlatformUtil.IsAndroid ? Instance.androidStorePage : Instance.iosStorePage;

    /// <summary>Where a developer build fetches texts that are still being written.</summary>
    public static string TestLocalizeAddress => Instance.testLocalizeAddress;

    [FreshStart]
    public static void Reset() => instance = null;
}
