namespace LadleLane.Game;

/// <summary>With the token of last time, or else by one of the panel's buttons, until the server has said yes.</summary>
public sealed partial class TitleFlow
{
    private const string ByToken = "TOKEN";
    private const int Retries = 2;

    private bool _complete;

    public void ShowLoginPanel()
    {
        Crypto.SetString(ServerInfo.TokenKey, "");
        Crypto.Save();
        screen.Say("loading_login");
        screen.LoginPannel.Open();
    }

    public void _Try(string loginType)
    {
        if (loginType == nameof(AccountPlatformType.GUEST))
            YesOrNoPopupAsync.Show("notice", "guest_login_notice", "Yes", "No", () => _TryLogin(loginType));
        else _TryLogin(loginType).Forget();
    }

    private async Task _loginFlow()
    {
        if (ServerInfo.Token == "") ShowLoginPanel();
        else _Try(ByToken);
        await Wait.Until(() => _complete || playsAlone);
    }

    private async Task _TryLogin(string loginType)
    {
        screen.LoginPannel.SetActive(false);
        var platform = ServerJson.Member<AccountPlatformType>(loginType) ?? AccountPlatformType.UNKNOWN;
        var rsp = await AskToBeLetIn(platform);
        if (ServerUtil.isRspOK(rsp)) CompleteLogin(platform);
        else await TurnAway(rsp);
    }

    /// <summary>None when that way leads nowhere.</summary>
    private static async Task<ServerCommonRsp?> AskToBeLetIn(AccountPlatformType platform)
    {
        try
        {
            return await (platform switch
            {
                AccountPlatformType.UNKNOWN => _loginWithAccessToken(),
                AccountPlatformType.GUEST => _guestLogin(),
                _ => PlatformLogin(platform),
            });
        }
        catch (Exception failed)
        {
            Log.Warn($"The sign-in failed: {failed.Message}");
            return new ServerCommonRsp { code = 500 };
        }
    }

    private static async Task<ServerCommonRsp?> _loginWithAccessToken()
    {
        var token = ServerInfo.Token;
        return string.IsNullOrWhiteSpace(token) ? null : (await NetworkManager.LoginAccountByToken(token, Retries)).rsp;
    }

    private static Task<ServerCommonRsp?> _guestLogin() => PlatformLogin(AccountPlatformType.GUEST);

    private static async Task<ServerCommonRsp?> PlatformLogin(AccountPlatformType platform)
    {
        var id = await AccountController.GetPlatformUserId(platform);
        return string.IsNullOrWhiteSpace(id) ? null : (await NetworkManager.CreateAccountOrLogin(platform, id, Retries)).rsp;
    }

    private async Task TurnAway(ServerCommonRsp? rsp)
    {
        if (CanPlayAlone && rsp is not null && !ServerUtil.IsRefusal(rsp))
        {
            await PlayAlone();
            return;
        }
        if (rsp is not null && MaintenancePopup.IsAnnouncedBy(rsp))
        {
            var closed = await MaintenancePopup.Show(rsp);
            await Wait.Until(() => !closed.IsVisible);
        }
        else MessagePopup.Show("login_failed");
        ShowLoginPanel();
    }

    private void CompleteLogin(AccountPlatformType platform)
    {
        _complete = true;
        var properties = new Dictionary<string, object> { ["device_id"] = DeviceId.Value, ["logintype"] = platform.ToString() };
        PlatformServices.UserAnalytics.SetProperties(properties);
        if (EventOf(platform) is { } name) CloudServicesController.LogEvent(name);
    }

    private static string? EventOf(AccountPlatformType platform) => platform switch
    {
        AccountPlatformType.GUEST => "GUEST_LOGIN",
        AccountPlatformType.AOS => "GOOGLE_LOGIN",
        AccountPlatformType.iOS => "APPLE_LOGIN",
        _ => null,
    };
}
