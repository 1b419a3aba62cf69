using System.Runtime.ExceptionServices;

namespace LadleLane.Game;

/// <summary>The steps of the start, in their order.</summary>
public sealed partial class TitleFlow
{
    private const double PatienceWithStreet = 10;

    private async Task LoadTables()
    {
        await TableDataManager.LoadAllAsync();
        FontUtil.Initialize();
        screen.ShowLinks();
        screen.Say("title_resource_loading");
        Iris.Open().Forget();
        titleSeen = screen.Arrive();
    }

    /// <summary>While the kitchen is being scrubbed nobody gets in.</summary>
    private static async Task CheckMaintenance()
    {
        var closed = PlatformUtil.IsDev || PlatformUtil.IsQA
            ? CloudServicesController.isMaintenanceDev
            : CloudServicesController.isMaintenance;
        if (!closed) return;
        OkPopup.Show("noty_check_sever", "OK", Trouble.Leave);
        await Forever();
    }

    private async Task StartClock()
    {
        await _initOther(InitStep.First);
        await TimeUtil.Initialize();
        await _initOther(InitStep.Middle);
    }

    private async Task _agreementFlow()
    {
        screen.Say("title_enter_main");
        await titleSeen;
        if (Crypto.GetInt("Agreement") != 1)
        {
            var popup = await AgreementPopup.Show();
            await Wait.Until(() => popup.IsHidden);
        }
        CloudServicesController.LogEvent("CheckAgreement");
    }

    private static async Task TellWhereProgressLives()
    {
        var clickOk = false;
        OkPopup.Show("single_version_notice", "OK", async () =>
        {
            await Wait.Unscaled(0.5);
            clickOk = true;
        });
        await Wait.Until(() => clickOk);
        CloudServicesController.LogEvent("EndLoginFlow");
    }

    private async Task OpenSaves()
    {
        screen.Say("");
        screen.GamerId = AccountUtil.AccountId;
        Sounds.FadeOut(Music, 1);
        await Iris.Close(face);
        await ServerEncryptController.SetServerEncrypt();
        UserData.InitAllUserBase();
        await _initOther(InitStep.Last);
        AdsMediator.Instance.Init();
        CloudServicesController.LogEvent("InitAds");
        PrepareReminders();
    }

    private static void PrepareReminders()
    {
        var permissions = PlatformServices.Permissions;
        if (permissions.Of(IPermissions.Notifications) != Permission.Allowed) permissions.Request(IPermissions.Notifications);
        if (OptionUtil.NotificationStatus) NotificationController.RegisterAllNotification();
    }

    /// <summary>News of a damaged save is confirmed first: while the street opens, nothing can be pressed.</summary>
    private static async Task LoadPlayer()
    {
        await UserData.LoadAll();
        if (Popups.IsUp("Ok")) await Wait.Until(() => !Popups.IsUp("Ok"));
        MissionUtil.GetAllMyDailyMissionProgress();
        CloudServicesController.LogEvent("UserDataLoad");
        Initialize = true;
    }

    /// <summary>The street tells when it stands. One that doesn't is taken down, in case the player wants to try again.</summary>
    private async Task OpenStreet()
    {
        var stageSceneAsync = await _LoadSceneAsync("Main", LoadSceneMode.Additive);
        await stageSceneAsync.ActivateAsync();
        CloudServicesController.LogEvent("LoadingMainScene");
        GCController.CollectFull();
        await WaitForStreet();
        if (streetStands) return;
        var failure = GameController.Instance?.Failure ?? new TimeoutException("Main");
        await AssetAddressUtil.UnloadScene("Main");
        ExceptionDispatchInfo.Throw(failure);
    }

    /// <summary>The scene is read during the pause that lets the screen settle, not after it.</summary>
    private static async Task<SceneInstance> _LoadSceneAsync(string sceneName, LoadSceneMode mode)
    {
        var pause = Wait.Unscaled(0.1).AsTask();
        var scene = new SceneInstance(sceneName, mode);
        await pause;
        return scene;
    }

    /// <summary>While the street has a question for the player, it isn't late.</summary>
    private async Task WaitForStreet()
    {
        var waited = 0.0;
        while (!streetStands && GameController.Instance?.Failure is null && waited < PatienceWithStreet)
        {
            await Wait.Frames();
            if (!Popups.IsUp("YesorNo")) waited += Clocks.UnscaledDelta;
        }
    }

    private static ValueTask Forever() => Wait.Until(() => false);
}
