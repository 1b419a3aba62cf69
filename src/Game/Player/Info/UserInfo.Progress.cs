namespace LadleLane.Game;

public sealed partial class UserInfo
{
    public event VoidDelegate? OnChangedAreaLevel;
    public event VoidDelegate? OnChangedCaptureRewardTimeStamp;
    public event VoidDelegate? OnChangedGuideMissionIdx;
    public event VoidDelegate? OnChangedGuideMissionCount;

    public int CatPoint { get => data.catPoint; set => data.catPoint = value; }
    public bool AttendancePurchased { get => data.currentSeasonAttendancePurchased; set => data.currentSeasonAttendancePurchased = value; }
    public long FatCatRewardTimestamp { get => data.fatCatRewardTimestamp; set => data.fatCatRewardTimestamp = value; }
    public int FishingBaitCount { get => data.fishingBaitCount; set => data.fishingBaitCount = value; }
    public long FishingBaitTimestamp { get => data.fishingBaitTimestamp; set => data.fishingBaitTimestamp = value; }
    public int FishingPlayedCount { get => data.fishingPlayedCount; set => data.fishingPlayedCount = value; }
    public int FountainCoinCount { get => data.fountainCoinCount; set => data.fountainCoinCount = value; }
    public long FountainCoinTimestamp { get => data.fountainCoinTimestamp; set => data.fountainCoinTimestamp = value; }
    public int FountainPlayedCount { get => data.fountainPlayedCount; set => data.fountainPlayedCount = value; }
    public long GoldBuffExpiredTimestamp { get => data.goldBuffExpiredTimestamp; set => data.goldBuffExpiredTimestamp = value; }
    public double OfferedPrice => data.offeredPrice;
    public double LastOfflineGold { get => data.last_offlinegold; set => data.last_offlinegold = value; }
    public long NextResetDealerTimestamp { get => data.nextResetDealerTimestamp; set => data.nextResetDealerTimestamp = value; }
    public int LatestGuidMissionIdx { get => data.latestGuidMissionIdx; set => data.latestGuidMissionIdx = value; }
    public int LatestGuidMissionRepeatIdx { get => data.latestGuidMissionRepeatIdx; set => data.latestGuidMissionRepeatIdx = value; }

    public byte AreaLevel { get => data.area_level; set => Change(ref data.area_level, value, OnChangedAreaLevel); }
    public int GuidMissionIdx { get => data.guideMissionIdx; set => Change(ref data.guideMissionIdx, value, OnChangedGuideMissionIdx); }

    public long NextResetDailyMissionTimestamp
    {
        get => data.nextResetDailyMissionTimestamp;
        set => data.nextResetDailyMissionTimestamp = value;
    }

    public long NextResetDailyContentDataTimestamp
    {
        get => data.nextResetDailyContentDataTimestamp;
        set => data.nextResetDailyContentDataTimestamp = value;
    }

    public long NextResetShareScreenShotTimestamp
    {
        get => data.nextResetShareScreenShotTimestamp;
        set => Change(ref data.nextResetShareScreenShotTimestamp, value, OnChangedCaptureRewardTimeStamp);
    }

    public int GuideMissionCount
    {
        get => data.guideMissionCount;
        set => Change(ref data.guideMissionCount, value, OnChangedGuideMissionCount);
    }

    /// <summary>What the tutorials have unlocked. Callers add to it.</summary>
    public List<string> UnlockedSystemIds => data.unlockedSystemIds;

    public long NextAttendanceTimestamp => data.nextAttendanceTimestamp;
    public long LastPlayedTimestamp => data.last_played_timestamp;
    public long LastAutoSaveTime => data.last_auto_save_time;
    public string LastUpdateAt => data.updateAt;

    /// <summary>What the cloud holds; known only while the game runs.</summary>
    public string LatestCloudSaveTime { get; set; } = "";

    public string LatestCloudSaveDeviceUniqueIdentifier { get; set; } = "";

    private static void Change<T>(ref T member, T value, VoidDelegate? changed)
    {
        member = value;
        changed.Raise();
    }
}
