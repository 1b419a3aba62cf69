namespace LadleLane.Game;

/// <summary>By these, features keep each other from saving, the back key and taps. Who sets or takes one gives it back.</summary>
public static class GameEtcController
{
    public static string mainBgm = "";
    public static string fcmToken = "";
    public static string inviteUserId = "";
    public static bool blockBackKey;

    /// <summary>Above 1 the staff hurries, for developers.</summary>
    public static float devChefSpeedBuffSec;
    public static bool blockAutoUpgradeSwap;
    public static bool blockCanvasControlByClick;
    public static bool isDecoCustomizing;
    public static bool isOpeningArea;

    /// <summary>The street stands, and everything on it has started.</summary>
    public static bool isStreetOpen;

    public static Hold blockSave_Tutorial { get; private set; } = new();
    public static Hold blockSave_Network { get; private set; } = new();

    /// <summary>
    /// The gold earned while away is being offered. All is saved meanwhile, but not that the player has been here all along.
    /// </summary>
    public static Hold blockSave_Offline { get; private set; } = new();

    /// <summary>Only what the street earns is saved.</summary>
    public static bool blockSave => !savesAll && (blockSave_Network.IsTaken || blockSave_Tutorial.IsTaken);

    /// <summary>For a restaurant that takes the place of this one: what holds back this one's saves means nothing to it.</summary>
    public static bool savesAll;

    [FreshStart]
    public static void Reset()
    {
        mainBgm = fcmToken = inviteUserId = "";
        (blockSave_Tutorial, blockSave_Network, blockSave_Offline) = (new Hold(), new Hold(), new Hold());
        devChefSpeedBuffSec = 0;
        blockBackKey = savesAll = false;
        blockAutoUpgradeSwap = blockCanvasControlByClick = isDecoCustomizing = isOpeningArea = isStreetOpen = false;
    }
}
