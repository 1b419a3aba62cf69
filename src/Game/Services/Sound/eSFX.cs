namespace LadleLane.Game;

/// <summary>The sound effects; each name is that of its group.</summary>
public enum eSFX
{
    SFX_Touch, SFX_TipGold, SFX_LevelUp, SFX_Cooking01, SFX_Upgrade_Education_Recipe, SFX_Upgrade_Booster,
    SFX_Shop_Purchase, SFX_Purchase_Animal, SFX_Reward_Mission, SFX_Reward_LuckyCat, SFX_Activate_Bless,
    SFX_Gacha_Start, SFX_Gacha_Drop, SFX_Gacha_ItemOpen, SFX_Get_Belongings, SFX_Capture, SFX_Summon_Employee,
    SFX_StageChange, SFX_Summon_Customer, SFX_Deco_MusicStation, SFX_Deco_DanceStage, SFX_WindBand, SFX_Build_Cooking,
    SFX_Build_Table, SFX_Dealer_Purchase, SFX_Egg_Rewarded, SFX_Fishing_Minigame_OnComplete, SFX_Fishing_Throwing,
    SFX_GoldBuff, SFX_LuckyCat_Collect, SFX_LuckyCat_Rewardable, SFX_Mission_OnRewardable, SFX_RewardFX_Gold,
    SFX_RewardFX_NotGold, SFX_Fishing_Result, SFX_Mission_Receive, BGM_RiceBallGame, BGM_RiceBallGame_Gacha,
    SFX_RiceBallGame_CoinGain, SFX_RiceBallGame_Flower, SFX_RiceBallGame_Gacha_1, SFX_RiceBallGame_Gacha_2,
    SFX_RiceBallGame_Gacha_3, SFX_RiceBallGame_GameOver, SFX_RiceBallGame_LunchBoxTop, SFX_RiceBallGame_Merge,
    SFX_RiceBallGame_Yummy, SFX_RiceBallGame_Start, SFX_RiceBallGame_Counting, ramen_BGM, ramen_bubbling,
    ramen_combo1, ramen_combo2, ramen_combo3, ramen_complete, ramen_confirm, ramen_following, ramen_result,
    ramen_topping, ramen_transfer,
}
