namespace LadleLane.Game;

public static partial class TableDataManager
{
    private static void ParseAll()
    {
        dicDefaultInfo = Parse<DefaultInfo>();
        dicShapeInfo = Parse<ShapeInfo>();
        dicCookingInfo = Parse<CookingInfo>();
        dicTableInfo = Parse<TableInfo>();
        dicCatShapeInfo = Parse<CatShapeInfo>();
        dicCustomerInfo = Parse<CustomerInfo>();
        dicFountain = Parse<Fountain>();
        dicChefInfo = Parse<ChefInfo>();
        dicChefAbilityInfo = Parse<ChefAbilityInfo>();
        dicWaiterfInfo = Parse<WaiterInfo>();
        dicExtendInfo = Parse<ExtendInfo>();
        dicLocalizeInfo = Parse<Localize>();
        dicBlessInfo = Parse<BlessInfo>();
        dicGuideMissionInfo = Parse<GuideMission>();
        dicVipInfo = Parse<VipInfo>();
        dicTrainingInfo = Parse<TrainingInfo>();
        dicBenefitInfo = Parse<BenefitInfo>();
        dicAllItemInfo = Parse<AllItemInfo>();
        dicAttendanceInfo = Parse<AttendanceInfo>();
        dicBelongingsInfo = Parse<BelongingsInfo>();
        dicBelongingsGachaInfo = Parse<BelongingsGachaInfo>();
        dicDecoInfo = Parse<DecoInfo>();
        dicDailyMissionInfo = Parse<DailyMissionInfo>();
        dicAchievementInfo = Parse<AchievementInfo>();
        dicDealerInfo = Parse<DealerInfo>();
        dicFishInfo = Parse<FishInfo>();
        dicFishingResearchInfo = Parse<FishingResearchInfo>();
        dicRecipeResearchInfo = Parse<RecipeResearch>();
        dicFriendsInfo = Parse<FriendsInfo>();
        dicTutorialInfo = Parse<TutorialInfo>();
        dicTutorialSequence = Parse<TutorialSequence>();
        dicUnlockSystem = Parse<UnlockSystem>();
        dicFontInfo = Parse<FontInfo>();
        dicFriendsInviteInfos = Parse<FriendsInviteInfo>();
        dicShopInfo = Parse<ShopInfo>();
        dicShopPackageInfo = Parse<ShopPackageInfo>();
        dicShopRewardInfo = Parse<ShopRewardInfo>();
        dicPid = Parse<PidInfo>();
        dicChickEgg = Parse<ChickEgg>();
        dicDialogInfo = Parse<DialogInfo>();
        dicThiefMoleGift = Parse<ThiefmoleGift>();
        dicOnigiriProb = Parse<OnigiriProb>();
        dicOnigiriGacha = Parse<OnigiriGacha>();
        dicPassGroupInfo = Parse<PassGroupInfo>();
        dicPassDataInfo = Parse<PassDataInfo>();
        dicSeasonEventInfo = Parse<SeasonEventInfo>();
        dicSeasonEventSchedule = Parse<SeasonEventSchedule>();
        dicFirstSeasonEventInfo = Parse<FirstSeasonEventInfo>();
        dicFirstSeasonEventShopInfo = Parse<FirstSeasonEventShopInfo>();
        dicSeasonEventAttendanceGroupInfo = Parse<SeasonEventAttendanceGroupInfo>();
        dicSeasonEventAttendanceData = Parse<SeasonEventAttendanceData>();
        dicRamenEnterTerm = Parse<RamenEnterTerm>();
        dicRamenOrderCount = Parse<RamenOrderCount>();
        dicRamenOrderType = Parse<RamenOrderType>();
        dicRamenPlayTime = Parse<RamenPlayTime>();
        dicRamenDefault = Parse<RamenDefault>();
        dicRamenCombo = Parse<RamenCombo>();
        dicSecondSeasonEventInfo = Parse<SecondSeasonEventInfo>();
        dicSecondSeasonEventShopInfo = Parse<SecondSeasonEventShopInfo>();
        dicThirdSeasonEventInfo = Parse<ThirdSeasonEventInfo>();
        dicThirdSeasonEventShopInfo = Parse<ThirdSeasonEventShopInfo>();
        dicFourthSeasonEventInfo = Parse<FourthSeasonEventInfo>();
        dicFourthSeasonEventShopInfo = Parse<FourthSeasonEventShopInfo>();
        dicFifthSeasonEventInfo = Parse<FifthSeasonEventInfo>();
        dicFifthSeasonEventShopInfo = Parse<FifthSeasonEventShopInfo>();
    }
}
