using System.Text.Json.Nodes;
using Answer = (bool ok, LadleLane.Game.ServerCommonRsp rsp);

namespace LadleLane.Game;

/// <summary>The calls of the start and the sign-in. Their flag only says that an answer came: the caller judges it.</summary>
public static partial class NetworkManager
{
    private const string FIRST_DATA_SYNC_COMPLETE = "first_data_sync_complete";

    public static Task<Answer> ConnInfo(int maxRetriesCount = Endless) =>
        Ask(ServerAPI.CONN_INFO, [], maxRetriesCount, HTTPMethods.Get);

    public static Task<Answer> GetServerTime(int maxRetriesCount = Endless) =>
        Ask(ServerAPI.GET_SERVER_TIME, [], maxRetriesCount, HTTPMethods.Get);

    public static Task<Answer> LoginAccountByToken(string token, int maxRetriesCount = Endless)
    {
        var node = new JsonObject
        {
            ["appVersion"] = GameInfo.Version,
            ["token"] = token,
            [FIRST_DATA_SYNC_COMPLETE] = Crypto.GetInt(FIRST_DATA_SYNC_COMPLETE),
        };
        AddIfKnown(node, "fcm_token", GameEtcController.fcmToken);
        return Ask(ServerAPI.LOGIN_ACCOUNT_BY_TOKEN, node, maxRetriesCount);
    }

    public static Task<Answer> LoginAccountByAccountIdx(int account_idx, int maxRetriesCount = Endless) =>
        Ask(ServerAPI.LOGIN_ACCOUNT_BY_ACCOUNT_IDX, new() { ["accountIdx"] = account_idx, [FIRST_DATA_SYNC_COMPLETE] = 0 }, maxRetriesCount);

    public static Task<Answer> CreateAccountOrLogin(
        AccountPlatformType accountPlatformType, string platform_data, int maxRetriesCount = Endless)
    {
        var node = new JsonObject
        {
            ["appVersion"] = GameInfo.Version,
            ["platform_type"] = accountPlatformType.ToString(),
            ["platform_data"] = platform_data,
            [FIRST_DATA_SYNC_COMPLETE] = Crypto.GetInt(FIRST_DATA_SYNC_COMPLETE),
            ["language"] = PlatformUtil.GetSystemLanguageCultureCode(),
            ["originalSystemCode"] = SystemLanguage.Name,
        };
        AddIfKnown(node, "fcm_token", GameEtcController.fcmToken);
        AddIfKnown(node, "invite_user_id", GameEtcController.inviteUserId);
        return Ask(ServerAPI.CREATE_ACCOUNT_OR_LOGIN, node, maxRetriesCount);
    }

    public static Task<Answer> LinkOtherPlatformAccount(AccountPlatformType platform_type, string platform_data) =>
        Ask(ServerAPI.LINK_OTHER_PLATFORM_ACCOUNT, new() { ["platform_type"] = $"{platform_type}", ["platform_data"] = platform_data });

    /// <summary>Here the flag says whether the answer was good.</summary>
    public static async Task<Answer> ChangePush(bool isOn)
    {
        var rsp = await RequestApi(ServerAPI.CHANGE_NOTIFICATION, new() { ["isOn"] = isOn });
        return (ServerUtil.isRspOK(rsp), rsp);
    }

    private static async Task<Answer> Ask(string url, JsonObject node, int retries = Endless, HTTPMethods method = HTTPMethods.Post) =>
        (true, await RequestApi(url, node, method, retries));

    private static void AddIfKnown(JsonObject node, string name, string value)
    {
        if (!string.IsNullOrWhiteSpace(value)) node[name] = value;
    }
}
