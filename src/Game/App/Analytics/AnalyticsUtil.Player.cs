using Property = (string Name, object Value);

namespace LadleLane.Game;

/// <summary>What the player has and has done.</summary>
public static partial class AnalyticsUtil
{
    private static UserInfo Info => UserData.Info;

    public static Property TrackingUserData_VipLevel() => ("vip_level", BlessUtil.GetUserBlessVipLevel().level);
    public static Property TrackingUserData_CatPoint() => ("current_cat_point", Info.CatPoint);
    public static Property TrackingUserData_AreaLevel() => ("current_level", Info.AreaLevel);
    public static Property TrackingUserData_Dia() => ("current_dia", Info.Gem);
    public static Property TrackingUserData_Gold() => ("current_gold", Info.Gold);
    public static Property TrackingUserData_LastOfflineGold() => ("last_offline_gold", Info.LastOfflineGold);
    public static Property TrackingUserData_GuideMission() => ("last_guide_mission_index", Info.GuidMissionIdx);
    public static Property TrackingUserData_RiceBallCount() => ("minigame_riceball", Info.riceballPlayedCount);
    public static Property TrackingUserData_RamenCount() => ("minigame_ramen", Info.ramenMiniGamePlayCount);
    public static Property TrackingUserData_FountainCount() => ("minigame_fountain", Math.Abs(Info.FountainPlayedCount));
    public static Property TrackingUserData_FishingCount() => ("minigame_fishing", Math.Abs(Info.FishingPlayedCount));
    public static Property TrackingUserData_GachaCount() => ("gacha_count", Info.gachaCount);
    public static Property TrackingUserData_FriendCount() => ("friend_invite_count", ServerMy.Info.InvitedUserCount);
    public static Property TrackingUserData_LastLoginTime() => ("last_login_time", TimeText.Write(ServerMy.Info.lastLoginTime));

    public static Property[] TrackingUserData_ShopInfo() =>
        ServerMy.Shop.PurchaseHistories.GetValueOrDefault(ShopType.COMMON) is [var first, ..] history
            ? [("first_pay_time", first.PurchaseDate), ("last_pay_time", history[^1].PurchaseDate)]
            : [];

    public static Property[] TrackingUserData_DailyMission() =>
        [.. UserData.DailyMission.GetAllMissions().Select(mission => ($"daily_clear_{mission.id}", (object)mission.claimedCount))];

    public static Property[] TrackingUserData_ETCInfo() =>
        [.. Info.GetDicCounter().Select(counter => (counter.Key, (object)counter.Value))];

    public static Property[] TrackingUserData_FishingResearch() =>
        [.. UserData.Research.GetAllResearching().Select(node => ($"fishing_research_{node.id}", (object)node.level))];

    public static Property[] TrackingUserData_SeasonEventLevel() =>
        [.. UserData.SeasonEvent.GetActivatedSeasonEvent()
            .Select(season => ($"{season.event_uid}_{season.hash}_level", (object)season.level))];

    /// <summary>Every event that runs names the passes that were bought since the latest of them began.</summary>
    public static Property[] TrackingUserData_SeasonEventPass()
    {
        if (UserData.SeasonEvent.GetActivatedSeasonEvent() is not { Count: > 0 } running) return [];
        object passes = ShopUtil.GetSeasonEventPassHistories(running.Max(season => season.start_time));
        return [.. SeasonEventUtil.GetSeasonEventInfoName().Select(name => (name + "_pass_purchase", passes))];
    }
}
