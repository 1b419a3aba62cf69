using System.Text.Json.Nodes;
using static LadleLane.Game.ServerJson;

namespace LadleLane.Game;

public sealed partial class ServerInfo
{
    /// <summary>Takes what is there and leaves the rest as it was. An empty text or list counts as not there.</summary>
    public void SetUserData(JsonObject accountData)
    {
        Take("access_token", KeepToken);
        Take("is_admin", value => IsAdmin = Flag(value));
        Take("gamerId", id => Keep(GamerIdKey, GamerId = Text(id)!));
        Take("invited_user_count", value => InvitedUserCount = Int(value));
        Take("skip_ads", value => SkipAds = Flag(value));
        Take("forceServerDataUpdateKey", value => ForceServerDataUpdateKey = Text(value)!);
        Take("last_login_platform_type", value => LastLoginPlatformType = PlatformOf(value) ?? AccountPlatformType.UNKNOWN);
        Take("last_login_platform_id", value => LastLoginPlatformId = Text(value)!);
        Take("linkAccountData", TakeLinks);
        Take("registered_server_command", TakeCommands);
        Take("invite_reward_data", TakeInviteRewards);
        Take("language", value => AccountChoices.FollowLanguage(Language = Text(value)!));
        Take("game_agreement", value => GameAgreement = Flag(value));
        Take("game_privacy_policy", value => GamePrivacyPolicy = Flag(value));
        Take("agree_weekly_push", value => AgreeWeeklyPush = Flag(value));
        Take("agree_night_push", value => AgreeNightPush = Flag(value));
        Take("game_message_push_status", value => AgreeGameMessagePush = Flag(value));
        Take("game_notification_status", value => AccountChoices.FollowReminders(NotificationStatus = Flag(value)));
        Take("prologue_complete", value => CompletePrologue = Flag(value));
        Take("pay_benefit_data", TakeBenefits);
        Take("daily_data", TakeDailyCounts);
        lastLoginTime = Clocks.UtcNow;
        OnUpdateUserData?.Invoke();

        void Take(string key, Action<JsonNode> read)
        {
            if (!ServerUtil.IsNullOrEmpty(accountData[key])) read(accountData[key]!);
        }
    }

    private static void KeepToken(JsonNode token)
    {
        Crypto.SetString(IssuerKey, ServerAPI.URL);
        Keep(TokenKey, Text(token)!);
    }

    private static void Keep(string key, string value)
    {
        Crypto.SetString(key, value);
        Crypto.Save();
    }

    private static AccountPlatformType? PlatformOf(JsonNode? value) => Member<AccountPlatformType>(Text(value));

    private void TakeLinks(JsonNode links)
    {
        LinkAccountSchemaDatas.Clear();
        foreach (var link in Objects(links))
            if (PlatformOf(link["platform_type"]) is { } type)
                LinkAccountSchemaDatas.Add(new(type, Text(link["platform_user_id"]), Text(link["platform_user_email"])));
        OnChangedPlatformLink?.Invoke();
    }

    private void TakeCommands(JsonNode commands)
    {
        ServerCommandSchemas.Clear();
        foreach (var command in Objects(commands))
            ServerCommandSchemas.Add(new(Text(command["commandType"]), Text(command["message"]), Text(command["_id"])));
        OnChangedServerCommandData?.Invoke();
    }

    private void TakeInviteRewards(JsonNode rewards)
    {
        InviteRewardSchemas.Clear();
        foreach (var reward in Objects(rewards)) InviteRewardSchemas.Add(new(Int(reward["idx"]), Int(reward["receivedCount"])));
        OnChangedInviteRewardData?.Invoke();
    }

    private void TakeBenefits(JsonNode benefits)
    {
        PayBenefitData.Clear();
        PayBenefitData.AddRange(benefits.AsArray().Select(benefit => Text(benefit) ?? ""));
    }

    private void TakeDailyCounts(JsonNode counts)
    {
        foreach (var entry in Objects(counts))
        {
            var key = Text(entry["key"]);
            if ("PurchaseGold".Equals(key, StringComparison.OrdinalIgnoreCase)) TodayPurchaseGoldCount = Int(entry["count"]);
            if ("PurchaseHeart".Equals(key, StringComparison.OrdinalIgnoreCase)) TodayPurchaseHeartCount = Int(entry["count"]);
        }
    }
}
