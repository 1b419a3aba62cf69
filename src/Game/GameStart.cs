namespace LadleLane.Game;

/// <summary>Puts the game back to where a fresh process stands, so that it can start twice in one.</summary>
public static class GameStart
{
    /// <summary>Where saves, settings and logs live. The host sets it.</summary>
    public static string DataFolder { get; set; } = "";

    public static void ResetAll()
    {
        AccountUtil.Reset();
        Crypto.Reset();
        Preferences.Reset();
        ProjectConfig.Reset();
        SingletonSlots.Reset();
        TimeUtil.Reset();
        UIUtil.Reset();
        Popups.Reset();
        UIPopupCommon.Reset();
        LoadingIndicator.Reset();
        Overlay.Reset();
        SleepPopup.Reset();
        SleepUtil.Reset();
        G.Reset();
        DefaultUtil.Reset();
        FontUtil.Reset();
        NotificationUtil.Reset();
        SoundController.Reset();
        TitleFlow.Reset();
        OptionPopup.Reset();
        AdsMediator.Reset();
        CloudServicesController.Reset();
        CrashReport.Reset();
        NetworkManager.Reset();
        GameEtcController.Reset();
        GameController.devDoNotActiveCanvasMode = false;
        BuffController.Reset();
        KitchenIslandSkinUtil.Reset();
        AreaUtil.Reset();
        DailyResetContentUtil.Reset();
        FoodUtil.Reset();
        OfflineUtil.Reset();
        Props.Reset();
        TutorialProcessor.Reset();
        StoreIAPInitializer.Reset();
        WorldText.Reset();
        TableDataManager.Reset();
        TableFiles.Reset();
        AssetAddressUtil.Reset();
        ServerEncryptController.Reset();
        UserData.FirstReset();
        RewardTransactor.Reset();
    }
}
