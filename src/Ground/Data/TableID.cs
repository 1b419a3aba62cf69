namespace LadleLane.Game;

/// <summary>The game's tables. A member's name is also that of its row class and of its file below assets/tables.</summary>
public enum TableID
{
    None = -1,
    DefaultInfo, ShapeInfo, CatShapeInfo, TableInfo, CookingInfo, CustomerInfo, ChefInfo, ChefAbilityInfo,
    WaiterInfo, ExtendInfo, Localize, BlessInfo, GuideMission, VipInfo, TrainingInfo, BenefitInfo,
    AllItemInfo, AttendanceInfo, BelongingsInfo, DecoInfo, BelongingsGachaInfo, DailyMissionInfo,
    AchievementInfo, DealerInfo, FishInfo, FishingResearchInfo, RecipeResearch, Fountain, FriendsInfo,
    FontInfo, FriendsInviteInfo, TutorialInfo, TutorialSequence, UnlockSystem, PidInfo, ShopInfo,
    ShopPackageInfo, ShopRewardInfo, ChickEgg, DialogInfo, ThiefmoleGift, OnigiriProb, OnigiriGacha,
    PassGroupInfo, PassDataInfo, SeasonEventInfo, SeasonEventSchedule, FirstSeasonEventInfo,
    FirstSeasonEventShopInfo, SecondSeasonEventInfo, SecondSeasonEventShopInfo, ThirdSeasonEventInfo,
    ThirdSeasonEventShopInfo, FourthSeasonEventInfo, FourthSeasonEventShopInfo, FifthSeasonEventInfo,
    FifthSeasonEventShopInfo, SeasonEventAttendanceGroupInfo, SeasonEventAttendanceData, RamenEnterTerm,
    RamenOrderCount, RamenOrderType, RamenPlayTime, RamenDefault, RamenCombo,
    Max,
}
