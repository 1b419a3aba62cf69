namespace LadleLane.Game;

/// <summary>What the start has to do with the world outside the game: who plays, and who has sent them.</summary>
public sealed partial class TitleFlow
{
    private const int CloudAttempts = 5;

    private bool _initializedSet3rdSDK, hasFinishedCloudServicesFlow;

    /// <summary>Before the clock is set, after it, and once there is an account.</summary>
    public enum InitStep { First, Middle, Last }

    /// <summary>A link that a friend has sent says who that was.</summary>
    public static void OnDynamicLink(string link)
    {
        if (DecodeQueryParameters(new Uri(link)).TryGetValue("invitedby", out var friend)) GameEtcController.inviteUserId = friend;
    }

    /// <summary>A push message that arrives while the game runs has nothing to add to it.</summary>
    public static void OnMessageReceived(string message) { }

    /// <summary>As they stand in the address, escapes included. What is named more than once is joined with commas.</summary>
    public static Dictionary<string, string> DecodeQueryParameters(Uri uri)
    {
        ArgumentNullException.ThrowIfNull(uri);
        return uri.Query.TrimStart('?').Split(['&', ';'], StringSplitOptions.RemoveEmptyEntries)
            .Select(piece => piece.Split('=', StringSplitOptions.RemoveEmptyEntries))
            .Where(parts => parts.Length > 0)
            .GroupBy(parts => parts[0], parts => string.Join('=', parts.Skip(1)))
            .ToDictionary(group => group.Key, group => string.Join(',', group));
    }

    /// <summary>Once, however often the title comes.</summary>
    private static void ListenToTheOutside()
    {
        PlatformServices.Cloud.MessageReceived -= OnMessageReceived;
        PlatformServices.Cloud.MessageReceived += OnMessageReceived;
        PlatformServices.Links.LinkReceived -= OnDynamicLink;
        PlatformServices.Links.LinkReceived += OnDynamicLink;
    }

    private async Task _initCloudServicesFlow()
    {
        await NetworkManager.PeriodCheckStart();
        for (var count = 0; !hasFinishedCloudServicesFlow; count++)
        {
            if (count == CloudAttempts)
                throw new InvalidOperationException($"TitleFlow._initCloudServicesFlow : Fail to try Initialize : {count} times");
            await TryCloudServices();
        }
        CloudServicesController.LogEvent("CloudServicesInit");
    }

    /// <summary>The game can do without the push token, but not without the configuration.</summary>
    private async Task TryCloudServices()
    {
        try
        {
            await NetworkManager.CheckNetwork();
            if (!await PlatformServices.Cloud.CheckDependencies()) return;
            await CloudServicesController.Load();
            hasFinishedCloudServicesFlow = true;
            GameEtcController.fcmToken = await PlatformServices.Cloud.GetTokenAsync();
        }
        catch (Exception failed)
        {
            Log.Warn($"The cloud services stumbled: {failed.Message}");
        }
    }

    private async Task _initOther(InitStep step)
    {
        try
        {
            await NetworkManager.CheckNetwork();
            if (step == InitStep.First) await PlatformServices.Cloud.StartGameServices(PlatformUtil.IsDev ? "Dev" : "Prod");
            if (step != InitStep.Middle) Set3rdSDKUserID(step);
            if (step == InitStep.Last) ReviewController.RequestReview();
        }
        catch (Exception failed)
        {
            throw new InvalidOperationException($"TitleFlow._initOther : Fail to InitStep {step}", failed);
        }
    }

    /// <summary>So that events and crash reports say whose game it was, as early as that is known.</summary>
    private void Set3rdSDKUserID(InitStep step)
    {
        var id = step == InitStep.Last ? AccountUtil.AccountId : Crypto.GetString(ServerInfo.GamerIdKey);
        if (_initializedSet3rdSDK || string.IsNullOrWhiteSpace(id)) return;
        CloudServicesController.SetUserId(id);
        CrashReport.Player = id;
        _initializedSet3rdSDK = true;
    }
}
