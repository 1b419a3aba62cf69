using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>What the player can ask of the account. Its values follow the account data that the answers bring.</summary>
public sealed partial class ServerInfo
{
    public Task<ServerCommonRsp> ChangePlatformLogin(AccountPlatformType loadAccountPlatformType, string loadAccountPlatformData)
    {
        var node = Naming(loadAccountPlatformType, loadAccountPlatformData);
        node["currentDeviceUniqId"] = DeviceId.Value;
        return ServerCall.Post(ServerAPI.CHANGE_PLATFORM_LOGIN, node);
    }

    public Task<ServerCommonRsp> LoadOnlyCloudSaveTime(AccountPlatformType loadAccountPlatformType, string loadAccountPlatformData) =>
        ServerCall.Post(ServerAPI.LOAD_ONLY_CLOUD_SAVE_TIME, Naming(loadAccountPlatformType, loadAccountPlatformData));

    public Task<ServerCommonRsp> WithDraw() => ServerCall.Post(ServerAPI.WITHDRAW_USER, []);

    public Task<ServerCommonRsp> ChangeLanguage(string language) =>
        ServerCall.Post(ServerAPI.CHANGE_LANGUAGE, new() { ["language"] = language });

    /// <param name="type">"Game", "Night" or "Weekly".</param>
    public Task<ServerCommonRsp> ChangePush(string type, bool isOn) =>
        ServerCall.Require(ServerAPI.CHANGE_PUSH, new() { ["type"] = type, ["isOn"] = isOn });

    public async Task<ServerCommonRsp> ChangePush(bool isOn)
    {
        var (ok, rsp) = await NetworkManager.ChangePush(isOn);
        if (ok) AccountChoices.FollowReminders(NotificationStatus = isOn);
        return rsp;
    }

    /// <summary>The parameters that say which account is meant.</summary>
    internal static JsonObject Naming(AccountPlatformType type, string data) =>
        new() { ["loadAccountPlatformType"] = type.ToString(), ["loadAccountPlatformData"] = data };
}
