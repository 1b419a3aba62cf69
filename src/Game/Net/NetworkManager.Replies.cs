/*
 * Applies what a server answer may carry beside its own result. Account data goes through
 * ServerData to the player's info and then to the shop, notices replace the current ones, and a
 * new account is marked and reported to analytics. Error codes are handled apart, by
 * CommonResponseErrorCheck, which shows a message and is done when that message is.
 */
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>What any answer may bring along, whatever was asked.</summary>
public static partial class NetworkManager
{
    private static readonly int[] ignoreServerStatusCodes = [200, 500, 404, 1025];

    /// <summary>The post box that may come with it is left alone: mails have calls of their own.</summary>
    public static void CommonNetworkPacketLogic(ServerCommonRsp rsp)
    {
        if (rsp.data is not JsonObject node) return;
        SetUserData(node);
        SetNoticeData(node);
        CheckIsNewAccount(node);
    }

    public static Task CommonResponseErrorCheck(ServerCommonRsp rsp) =>
        ignoreServerStatusCodes.Contains(rsp.code) ? Task.CompletedTask : OverEverything(ShowErrorMsg(rsp));

    private static void SetUserData(JsonObject node)
    {
        foreach (var name in (string[])["userData", "userDataObject"])
        {
            if (!node.TryGetPropertyValue(name, out var member)) continue;
            // A member that is present but no object, JSON null included, ends the search; when
            // both names hold objects, both are applied and userDataObject comes last.
            if (member is not JsonObject account) return;
            ServerData.SetUserData(account);
        }
    }

    private static void SetNoticeData(JsonObject node)
    {
        if (node["noticeData"] is JsonArray notices) ServerMy.Notice.SetServerNotice(notices);
    }

    private static void CheckIsNewAccount(JsonObject node)
    {
        // Going through text accepts the JSON value true as well as the string "true"; a missing
        // member counts as false.
        if (!bool.TryParse(node["isNewAccount"]?.ToString(), out var isNew) || !isNew) return;
        ServerMy.Info.IsNewAccount = true;
        CloudServicesController.LogEvent("FIRST_LOGIN");
        PlatformServices.UserAnalytics.Track("te_register");
        PlatformServices.UserAnalytics.Track("create_role");
    }
}

public static class ServerData
{
    public static void SetUserData(JsonObject accountData)
    {
        ServerMy.Info.SetUserData(accountData);
        ServerMy.Shop.Parse(accountData);
    }
}
