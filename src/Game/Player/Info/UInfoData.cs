namespace LadleLane.Game;

/// <summary>
/// The player's main record, saved member by member in this order. Times are whole seconds of the game clock, 0 is none;
/// the texts "ability" to "trainingAbility", "flags" and "dailyContentsCountFlags" hold JSON objects.
/// </summary>
public sealed class UInfoData
{
    public string ability = "";
    public byte area_level;
    public string benefitAbility = "";
    public string blessAbility = "";
    public long catLeaf;
    public int catPoint;
    public string createAt = "";
    public bool currentSeasonAttendancePurchased;
    public string dailyContentsCountFlags = "{}";
    public long fatCatRewardTimestamp;
    public int fishingBaitCount;
    public long fishingBaitTimestamp;
    public int fishingNeedleAddMaxCount;
    public int fishingPlayedCount;
    public long fishingPoint;
    public string flags = "";
    public int fountainCoinCount;
    public int fountainPlayedCount;
    public long fountainCoinTimestamp;
    public long gem;
    public double gold;
    public double last_offlinegold;
    public long goldBuffExpiredTimestamp;
    public long last_auto_save_time;
    public long last_played_timestamp;
    public double luckyCatGold;
    public long nextAttendanceTimestamp;
    public long nextResetDailyContentDataTimestamp;
    public long nextResetDailyMissionTimestamp;
    public long nextResetDealerTimestamp;
    public long nextResetShareScreenShotTimestamp;
    public double recipePoint;
    public string timeAbility = "";
    public string trainingAbility = "";
    public List<string> unlockedSystemIds = [];
    public string updateAt = "";
    public int guideMissionIdx;
    public int guideMissionCount;
    public int latestGuidMissionIdx;
    public int latestGuidMissionRepeatIdx;
    public long cottonCandyNextRewardSec;
    public bool cottonCandyDialogComplete;
    public long riceballGameInGameTimeStamp;
    public int riceballGameHighScore;
    public int riceballGameHighLevel;
    public int riceballGameGachaCoin;
    public int riceballGameGameCoin;
    public int riceballPlayedCount;
    public long ramenMiniGameInGameTimeStamp;
    public int ramenMiniGameHighGachaCoin;
    public int ramenMiniGameHighFoodCount;
    public int ramenMiniGamePlayCount;
    public int ramenMiniGameGameCoin;
    public bool remenMiniGameFirstBurnt;
    public int gachaCount;
    public Dictionary<string, int> dicCounter = [];
    public int notiReadIndex;

    /// <summary>How far the clock was set back, in seconds. Perhaps it was right before, and will be again.</summary>
    public long clockSetBackBy;
    public long clockSetBackTo;

    /// <summary>What the offer for the time away was reckoned by, while it waits.</summary>
    public double offeredPrice;
}
