namespace LadleLane.Game;

public static partial class FishingUtil
{
    public static int GetUserMaxBaitCount() => Bait.Most;

    /// <summary>How many minutes the next bait takes.</summary>
    public static int GetUserBaitIncreaseCoolTime() => Bait.Minutes;

    /// <summary>Means something only while bait is missing and the next one is on its way.</summary>
    public static TimeSpan GetRemainTime_ForMax() =>
        UserData.Info.FishingBaitTimestamp.ToDateTime() - TimeUtil.Now
        + TimeSpan.FromMinutes((GetUserMaxBaitCount() - UserData.Info.FishingBaitCount - 1) * GetUserBaitIncreaseCoolTime());

    [Reminds]
    public static ReminderTime Reminder() => new(
        NotificationController.eNotiType.Fishing, GetRemainTime_ForMax, () => UserData.Info.FishingBaitCount < GetUserMaxBaitCount());

    private static int Ability(string id) => (int)MathF.Ceiling(BuffController.GetTotalAbilityValue(id));
}
