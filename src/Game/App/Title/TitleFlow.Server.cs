using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>The part of the start that only a game with a server has. It waits for the player's consent.</summary>
public sealed partial class TitleFlow
{
    private const AutomaticEvents Automatic = AutomaticEvents.Start | AutomaticEvents.End | AutomaticEvents.Crash | AutomaticEvents.Install;

    private List<string> assetLabels = [];

    /// <summary>True when the store has put a newer version in place.</summary>
    public static async Task<bool> CheckForUpdate()
    {
        if (await PlatformServices.Store.GetUpdateInfo() is not { } info) return false;
        await PlatformServices.Store.UpdateNow(info);
        return true;
    }

    public static async Task AnalyticsInit()
    {
        PlatformServices.UserAnalytics.Start(AnalyticsUtil.GetAppId(), AnalyticsUtil.GetServerURL(), Automatic);
        await Wait.Unscaled(0.1);
    }

    public static void AnalyticsLogin() => PlatformServices.UserAnalytics.Login(AccountUtil.AccountId, AnalyticsUtil.GetAppId());

    private async Task GoOnline()
    {
        if (!playsAlone) await Trouble.Surely(FindServer);
        if (playsAlone) return;
        await Trouble.Surely(AnalyticsInit);
        await TakeServerTime();
        screen.LoginPannel.Chosen += _Try;
        await Trouble.Surely(_loginFlow);
        if (playsAlone) return;
        await Trouble.Surely(() => ShowDownLoadUI(assetLabels));
        AccountChoices.SendUnsent().Forget();
        CloudServicesController.LogEvent("EndLoginFlow");
    }

    private async Task AskHowToStart()
    {
        var (isRequiredUpdate, existsOptionUpdate, _, labels) = await _initServerFlow();
        if (isRequiredUpdate && !await CheckForUpdate()) await DemandUpdate();
        if (existsOptionUpdate && !isRequiredUpdate) await OfferUpdate();
        assetLabels = labels ?? [];
    }

    /// <summary>A server that doesn't say that this version will do asks for a newer one.</summary>
    private async Task<(bool isRequiredUpdate, bool existsOptionUpdate, List<string>? preloadAssets, List<string>? labels)>
        _initServerFlow()
    {
        var rsp = await GetServerVersion();
        if (!ServerUtil.isRspOK(rsp) || rsp.data is not JsonObject info)
            throw new ServerRequestFailedException($"Failed ConnInfo : {rsp.code} - {rsp.message}", rsp);
        screen.Version = ServerJson.Text(info["version"]) ?? "";
        ProjectConfig.CDNPath = ServerJson.Text(info["cdnPath"]) ?? "";
        var isRequired = (bool?)info["isRequiredUpdate"] ?? true;
        return (isRequired, ServerJson.Flag(info["existsOptionUpdate"]), Texts(info["preloadAssets"]), Texts(info["labels"]));
    }

    private static async Task<ServerCommonRsp> GetServerVersion() => (await NetworkManager.ConnInfo(Retries)).rsp;

    private static List<string>? Texts(JsonNode? list) => list?.AsArray().Select(ServerJson.Text).OfType<string>().ToList();

    /// <summary>Without one that makes sense the game goes by this computer's clock.</summary>
    private static async Task TakeServerTime()
    {
        try
        {
            await ServerTime.GetServerTimeAsync();
        }
        catch (Exception failed)
        {
            Log.Warn($"The server's time is not taken: {failed.Message}");
        }
        await Trouble.Surely(TimeUtil.RefreshNowTime);
    }

    /// <summary>The channel joins with the account's id, and the profile tells of a restaurant that stands.</summary>
    private static async Task StayInTouch()
    {
        AnalyticsLogin();
        ServerChat.Connect();
        await Wait.Until(() => GameController.Initialize);
        await AnalyticsUtil.SendUserProperties();
    }
}
