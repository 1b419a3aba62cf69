namespace LadleLane.Game;

public enum AccountPlatformType { UNKNOWN, GUEST, AOS, iOS }

/// <summary>One way of signing in to the account.</summary>
public sealed record LinkAccountSchema(AccountPlatformType platform_type, string? platform_user_id, string? platform_user_email);

/// <summary>A command that the operator has left for the player.</summary>
public sealed record ServerCommandSchema(string? commandType, string? message, string? _id);

/// <summary>The player's account as the server sees it.</summary>
public sealed partial class ServerInfo
{
    public const string TokenKey = "LAST_LOGIN_TOKEN", GamerIdKey = "LAST_LOGIN_GAMER_ID";

    private const string IssuerKey = "last_login_server";

    /// <summary>The one with which the server lets the player in again. Another server has no business with it.</summary>
    public static string Token => Crypto.GetString(IssuerKey, ServerAPI.URL) == ServerAPI.URL ? Crypto.GetString(TokenKey) : "";

    public DateTime lastLoginTime;
    public List<LinkAccountSchema> LinkAccountSchemaDatas = [];
    public List<ServerCommandSchema> ServerCommandSchemas = [];
    public List<InviteRewardSchema> InviteRewardSchemas = [];
    public bool IsNewAccount;

    private string _lastLoginPlatformId = "";
    private string? _language;
    private bool _skipAds;

    public event VoidDelegate? OnChangeLoginPlatform, OnChangedLanguage, OnChangedPlatformLink, OnUpdateUserData;
    public event VoidDelegate? OnChangedServerCommandData, OnChangedInviteRewardData, OnChangedSkipAds;

    public string LastLoginPlatformId
    {
        get => _lastLoginPlatformId;
        set => Change(ref _lastLoginPlatformId, value, OnChangeLoginPlatform);
    }

    public string? Language { get => _language; set => Change(ref _language, value, OnChangedLanguage); }
    public bool SkipAds { get => _skipAds; set => Change(ref _skipAds, value, OnChangedSkipAds); }

    public bool IsAdmin { get; set; }
    public string GamerId { get; set; } = "";
    public string ForceServerDataUpdateKey { get; set; } = "";
    public int InvitedUserCount { get; set; }
    public List<string> PayBenefitData { get; } = [];
    public AccountPlatformType LastLoginPlatformType { get; set; }
    public int TodayPurchaseHeartCount { get; set; }
    public int TodayPurchaseGoldCount { get; set; }
    public bool GameAgreement { get; set; }
    public bool GamePrivacyPolicy { get; set; }
    public bool AgreeWeeklyPush { get; set; }
    public bool AgreeNightPush { get; set; }
    public bool AgreeGameMessagePush { get; set; }
    public bool CompletePrologue { get; set; }
    public bool NotificationStatus { get; set; }

    public string GetSystemLanguageCultureCode() => AccountUtil.Language;

    /// <summary>Both kinds of Chinese share their effects.</summary>
    public string GetLanguageCodeForEffect() => AccountUtil.Language is "zh-CN" or "zh-TW" ? "zh" : AccountUtil.Language;

    public bool HasPlatformLink() =>
        LinkAccountSchemaDatas.Exists(link => link.platform_type is AccountPlatformType.AOS or AccountPlatformType.iOS);

    private static void Change<T>(ref T member, T value, VoidDelegate? changed)
    {
        member = value;
        changed?.Invoke();
    }
}
