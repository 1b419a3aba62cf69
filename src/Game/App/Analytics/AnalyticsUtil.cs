/*
 * Gathers the player's figures into one ordered profile and hands it to the user analytics in a
 * single call. SendUserProperties draws the groups from Groups one at a time, and since that
 * iterator is lazy, a group's values are only read when the loop reaches it. A wait on TimeUtil
 * follows each group, so the profile is spread over time and its figures need not all stem from
 * the same moment.
 */
using Property = (string Name, object Value);

namespace LadleLane.Game;

/// <summary>Draws up the player's profile for the user analytics.</summary>
public static partial class AnalyticsUtil
{
    public static string GetAppId() =>
        PlatformUtil.IsDev || PlatformUtil.IsQA ? ProjectConfig.Instance.analyticsDevAppId : ProjectConfig.Instance.analyticsAppId;

    public static string GetServerURL() => ProjectConfig.Instance.analyticsUrl;

    /// <summary>All of it or nothing. Between two groups a frame may pass, so that the street never stutters for it.</summary>
    public static async Task SendUserProperties()
    {
        var profile = new OrderedDictionary<string, object>();
        await TimeUtil.CheckTimeAndDelay(nameof(AnalyticsUtil));
        foreach (var group in Groups())
        {
            // Add throws on a name that is already there, so names must differ across all groups.
            // A clash ends the method before SetProperties, and nothing is sent.
            foreach (var (name, value) in group) profile.Add(name, value);
            await TimeUtil.CheckTimeAndDelay(nameof(AnalyticsUtil));
        }
        await TimeUtil.CheckTimeAndDelay(nameof(AnalyticsUtil), last: true);
        PlatformServices.UserAnalytics.SetProperties(profile);
    }

    /// <summary>
    /// The size of a group sets how much work is done between two waits. Put a costly new property
    /// in a small group or in one of its own.
    /// </summary>
    private static IEnumerable<Property[]> Groups()
    {
        yield return
        [
            TrackingUserData_VipLevel(), TrackingUserData_CatPoint(), TrackingUserData_AreaLevel(), TrackingUserData_Dia(),
            TrackingUserData_Gold(), TrackingUserData_Recipe(), TrackingUserData_LastOfflineGold(),
        ];
        yield return
        [
            .. TrackingUserData_ShopInfo(), TrackingUserData_GuideMission(), TrackingUserData_RiceBallCount(),
            TrackingUserData_RamenCount(), TrackingUserData_FountainCount(), TrackingUserData_FishingCount(), TrackingUserData_GachaCount(),
        ];
        yield return [TrackingUserData_CustomerCount(), TrackingUserData_ChefCount(), TrackingUserData_ServerCount()];
        yield return
        [
            TrackingUserData_TableCount(), TrackingUserData_CookingCount(),
            TrackingUserData_TableLowest(), TrackingUserData_CookingLowest(),
        ];
        yield return [TrackingUserData_DecoSetupCount(), TrackingUserData_DecoTotalBuff(), TrackingUserData_DecoTotalSmall()];
        yield return
        [
            TrackingUserData_DecoTotalMedium(), TrackingUserData_DecoTotalLarge(),
            TrackingUserData_DecoTotalSpecial(), TrackingUserData_DecoTotalEvent(),
        ];
        yield return [.. TrackingUserData_DailyMission(), .. TrackingUserData_ETCInfo()];
        yield return [.. TrackingUserData_SeasonEventLevel(), .. TrackingUserData_SeasonEventPass()];
        yield return [TrackingUserData_FriendCount(), .. TrackingUserData_FishingResearch()];
    }
}
