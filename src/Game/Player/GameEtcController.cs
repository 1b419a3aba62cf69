namespace LadleLane.Game;

/// <summary>Flags by which features block saving, the back key and taps for each other. Who sets one clears it again.</summary>
public static class GameEtcController
{
    public static string mainBgm = "";
    public static string fcmToken = "";
    public static string inviteUserId = "";
    public static bool blockBackKey;
    public static bool blockSave_Tutorial;
    public static bool blockSave_Network;
    public static bool blockSave_Offline;
    public static bool blockAutoUpgradeSwap;
    public static bool blockCanvasControlByClick;
    public static bool isDecoCustomizing;
    public static bool isOpeningArea;

    /// <summary>While it holds, no part of the player's data is written.</summary>
    public static bool blockSave => blockSave_Network || blockSave_Tutorial || blockSave_Offline;

    [FreshStart]
    public static void Reset()
    {
        GameController.devDoNotActiveCanvasMode = false;
        mainBgm = fcmToken = inviteUserId = "";
        blockBackKey = blockSave_Tutorial = blockSave_Network = blockSave_Offline = false;
        blockAutoUpgradeSwap = blockCanvasControlByClick = isDecoCustomizing = isOpeningArea = false;
    }
}
