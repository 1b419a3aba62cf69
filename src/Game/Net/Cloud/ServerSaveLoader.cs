using System.Text.Json.Nodes;
using Answer = (bool ok, LadleLane.Game.ServerCommonRsp rsp);

namespace LadleLane.Game;

public enum SaveFailReason { UNKNOWN_ERROR = 1, CLIENT_INTERNET_ERROR, VALIDATE_SAVE_FILE, SERVER_ERROR, SUCCESS }

/// <summary>The copy of the player's data that the server keeps. It changes only when the player asks for it.</summary>
public static partial class ServerSaveLoader
{
    /// <summary>Parts whose times lie further apart are not of one save, and a copy that is no newer than this is no news.</summary>
    private static readonly TimeSpan sameSave = TimeSpan.FromMinutes(1);

    /// <summary>The parts as the server has last confirmed them.</summary>
    private static OrderedDictionary<string, string> latestSaveData = [];

    public static async Task<bool> CloudSave() =>
        NetworkManager.IsReachable() && (await UploadClientDataToServer(ServerCall.Retries)).ok;

    /// <summary>Sends what has changed. What changes while it is on its way goes with the next upload.</summary>
    public static async Task<Answer> UploadClientDataToServer(int maxRetriesCount)
    {
        var export = UserData.UserDataConvertToDictionary();
        var changed = new OrderedDictionary<string, string>(export.Where(part => latestSaveData.GetValueOrDefault(part.Key) != part.Value));
        var rsp = await ServerCall.Require(ServerAPI.SAVE_DATA, new() { ["data"] = SaveJson.Write(changed) }, maxRetriesCount);
        UserData.Log.RemoveUserLog(ServerUtil.GetGSDataList(rsp.data, "successUploadLogUniqIds"));
        latestSaveData = export;
        return (true, rsp);
    }

    /// <param name="loadAccountPlatformType">UNKNOWN: the account that is signed in.</param>
    public static async Task<Answer> LoadCloudData(
        AccountPlatformType loadAccountPlatformType, string loadAccountPlatformData, int maxRetriesCount)
    {
        var node = loadAccountPlatformType == AccountPlatformType.UNKNOWN
            ? []
            : ServerInfo.Naming(loadAccountPlatformType, loadAccountPlatformData);
        return (true, await ServerCall.Require(ServerAPI.LOAD_DATA, node, maxRetriesCount));
    }

    /// <summary>Fetches the copy and checks that its parts belong together. Nothing here changes yet.</summary>
    public static async Task<(bool ok, DateTime? saveTime, SaveFailReason reason, JsonArray? parts)> CloudDataLoad(
        AccountPlatformType loadAccountPlatformType, string loadAccountPlatformData)
    {
        if (!NetworkManager.IsReachable()) return (false, null, SaveFailReason.CLIENT_INTERNET_ERROR, null);
        var (_, rsp) = await LoadCloudData(loadAccountPlatformType, loadAccountPlatformData, NetworkManager.Endless);
        var parts = PartsOf(rsp);
        var times = parts.Select(part => ServerJson.TryTime(ServerUtil.GetString(part, "lastSaveTime"))).ToList();
        if (times.Count == 0 || times.Contains(null)) return (false, null, SaveFailReason.SERVER_ERROR, null);
        if (times.Exists(time => times[0] - time > sameSave)) return (false, null, SaveFailReason.VALIDATE_SAVE_FILE, null);
        return (true, times[0]!.Value.ToLocalTime(), SaveFailReason.SUCCESS, parts);
    }

    public static async Task<Answer> ForceLoadCloudData(int maxRetriesCount) =>
        (true, await ServerCall.Require(ServerAPI.FORCE_LOAD_DATA, [], maxRetriesCount));

    public static async Task ForceCloudDataLoad()
    {
        var (_, rsp) = await ForceLoadCloudData(NetworkManager.Endless);
        if (rsp.data is JsonArray parts) await Import(parts);
    }

    /// <summary>Tells of a newer copy from another device, before the street is built.</summary>
    public static async Task _firstLoadCloudDataFlow()
    {
        var info = UserData.Info;
        var lead = TimeText.Read(info.LatestCloudSaveTime) - TimeText.Read(info.LastUpdateAt);
        if (!(lead > sameSave) || info.LatestCloudSaveDeviceUniqueIdentifier == DeviceId.Value) return;
        EventSystemPersistent.ControlInputModelActive(true);
        var question = TextUtil.Format("Data_Sync_Content", info.LatestCloudSaveTime);
        await YesOrNoPopupAsync.Ask("Data_Sync_Guide", question, "Confirm", "Cancel");
    }

    [FreshStart]
    public static void Reset() => latestSaveData = [];

    /// <summary>The list may also come as a text that holds it.</summary>
    private static JsonArray PartsOf(ServerCommonRsp rsp) => rsp.data as JsonArray ?? ServerJson.Read<JsonArray>($"{rsp.data}") ?? [];
}
