/*
 * Joins the server's base address with a fixed path for each call. The base is the one set through
 * URL, or the project's configured one while none is set. The addresses are worked out at each
 * read, so a change of URL shows in the next read, while a string taken earlier keeps the old
 * base. Check IsSet before using them: with an empty base only the bare path is left.
 */
namespace LadleLane.Game;

/// <summary>Every address of the game server.</summary>
public static class ServerAPI
{
    /// <summary>
    /// Null means that the configured address holds. An empty text is not null: it overrides the
    /// configured address and makes IsSet false.
    /// </summary>
    private static string? url;

    /// <summary>Scheme, host and port, without a slash at the end.</summary>
    public static string URL { get => url ?? ProjectConfig.Instance.serverUrl; set => url = value; }

    /// <summary>Without an address nothing is sent, and nothing that needs a server is shown.</summary>
    public static bool IsSet => URL != "";

    /// <summary>
    /// The path brings its own leading slash, so a URL that ended in one would give "//api". This
    /// has to stay a property: a static field would keep the base of its first use.
    /// </summary>
    public static string CONN_INFO => URL + "/api/v1/server/connInfo";
    public static string GET_SERVER_TIME => URL + "/api/v1/server/getServerTime";
    public static string GP_CHECK => URL + "/api/v1/server/gPcheck";

    /// <summary>
    /// The property's name is only for callers, while the path is what the server gets. Either can
    /// differ from the other, as AGREEMENT_ACCOUNT does with changeAgreement, so go by the path
    /// when matching a call with the server.
    /// </summary>
    public static string CREATE_ACCOUNT_OR_LOGIN => URL + "/api/v1/account/createAccountOrLogin";
    public static string LOGIN_ACCOUNT_BY_TOKEN => URL + "/api/v1/account/loginAccountByToken";
    public static string LOGIN_ACCOUNT_BY_ACCOUNT_IDX => URL + "/api/v1/account/loginAccountByAccountIdx";
    public static string LINK_OTHER_PLATFORM_ACCOUNT => URL + "/api/v1/account/linkOtherPlatformAccount";
    public static string CHANGE_NOTIFICATION => URL + "/api/v1/account/changeNotification";
    public static string CHANGE_PUSH => URL + "/api/v1/account/changePush";
    public static string CHANGE_LANGUAGE => URL + "/api/v1/account/changeAccountLanguage";
    public static string CHANGE_PLATFORM_LOGIN => URL + "/api/v1/account/changePlatformLogin";
    public static string AGREEMENT_ACCOUNT => URL + "/api/v1/account/changeAgreement";
    public static string WITHDRAW_USER => URL + "/api/v1/account/withdrawAccount";
    public static string FORCE_LOAD_DATA => URL + "/api/v1/account/getForceLoadServerData";
    public static string UPDATE_NICK_NAME => URL + "/api/v1/account/updateNickName";
    public static string GET_INVITE_REWARD => URL + "/api/v1/account/getInviteReward";
    public static string GET_REGISTERED_SERVER_COMMAND => URL + "/api/v1/account/getRegisteredServerCommands";

    public static string GET_SESSION => URL + "/api/v1/auth/getSession";
    public static string CLEAR_SESSION => URL + "/api/v1/auth/clearSession";

    public static string SAVE_DATA => URL + "/api/v1/gamedata/save";
    public static string LOAD_DATA => URL + "/api/v1/gamedata/load";
    public static string LOAD_ONLY_CLOUD_SAVE_TIME => URL + "/api/v1/gamedata/loadOnlyCloudSaveTime";

    public static string PURCHASE_SHOP => URL + "/api/v1/shop/purchase";
    public static string REFRESH_SHOP => URL + "/api/v1/shop/refresh";

    /// <summary>
    /// The mail calls lie under "post" on the server, and claiming is "receive" there.
    /// </summary>
    public static string MAIL_GET => URL + "/api/v1/post/find";
    public static string MAIL_READ => URL + "/api/v1/post/read";
    public static string MAIL_CLAIM => URL + "/api/v1/post/receive";
    public static string MAIL_CLAIM_ALL => URL + "/api/v1/post/receiveAll";
    public static string MAIL_DELETE => URL + "/api/v1/post/delete";
    public static string MAIL_DELETE_ALL => URL + "/api/v1/post/deleteAll";

    /// <summary>
    /// Both attendance calls go to the server's "battlepass" group.
    /// </summary>
    public static string ATTENDANCE_PURCHASE_PASS => URL + "/api/v1/battlepass/purchase";
    public static string ATTENDANCE_ATTEND => URL + "/api/v1/battlepass/attendance";

    public static string GET_EVENT => URL + "/api/v1/event/get";
    public static string GET_NOTICE => URL + "/api/v1/notice/get";

    /// <summary>
    /// Forgets only the override; URL then reads the configured address again.
    /// </summary>
    [FreshStart]
    public static void Reset() => url = null;
}
