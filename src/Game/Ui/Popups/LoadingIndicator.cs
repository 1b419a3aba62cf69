namespace LadleLane.Game;

/// <summary>
/// Why the player has to wait. A flag is raised or not, however many raise it: who raises one lowers it on every way out.
/// </summary>
[Flags]
public enum LoadingIndicatorFlag : long
{
    None = 0,
    AccountDelete = 1,
    Attendance = 2,
    FriendsItem = 4,
    Mail = 8,
    IAP = 16,
    Option = 32,
    Shop = 64,
    Agreement = 128,
    PopupLoader = 256,
    ServerChat = 512,
    NetworkConnection_API = 1024,
    NetworkConnection_Period = 2048,
    GachaProbability = 4096,
    Notice = 8192,
    OfferWall = 16384,
    SeasonEvent = 32768,
    All = long.MaxValue,
}

/// <summary>
/// Keeps every press from the screens while at least one flag is raised, and shows why nothing happens when it takes long.
/// </summary>
public static class LoadingIndicator
{
    private static LoadingIndicatorFlag _flag;

    public static void Show(LoadingIndicatorFlag flag)
    {
        AddFlag(flag);
        GetPopup().ShowInstantly();
    }

    public static void Hide(LoadingIndicatorFlag flag)
    {
        RemoveFlag(flag);
        if (_flag == LoadingIndicatorFlag.None) GetPopup().Hide();
    }

    public static void AddFlag(LoadingIndicatorFlag flag) => _flag |= flag;

    public static void RemoveFlag(LoadingIndicatorFlag flag) => _flag &= ~flag;

    public static void RemoveAllFlag() => _flag = LoadingIndicatorFlag.None;

    public static UIPopup GetPopup() => Popups.Get("Indicator")!;

    [FreshStart]
    public static void Reset() => RemoveAllFlag();

    [Shown("Indicator")]
    private static Task ShowSample() => ScreenList.Briefly(GetPopup().ShowAsync, GetPopup().HideAsync);
}
