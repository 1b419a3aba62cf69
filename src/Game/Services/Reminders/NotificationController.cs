namespace LadleLane.Game;

/// <summary>Reminds a player who is busy with something else. Each kind has one place in the schedule: the newer takes it.</summary>
public sealed partial class NotificationController : SceneSingletonCanDestroy<NotificationController>
{
    public enum eNotiType { FatCat, CottonCandy, OfflineReward, Fishing, Fountain, Dealer, Offline7Days }

    /// <summary>The kinds that are ever posted. The fat cat keeps quiet.</summary>
    private static readonly eNotiType[] posted =
    [
        eNotiType.CottonCandy, eNotiType.OfflineReward, eNotiType.Fishing, eNotiType.Fountain, eNotiType.Offline7Days, eNotiType.Dealer,
    ];

    public static ReminderSchedule Schedule { get; private set; } = new();

    public static void RegisterNotification(eNotiType type) => Schedule.OpenChannel(GetChannelInfo(type).channelId, GetRegisterInfo(type));

    public static void UnRegisterNotification(eNotiType type) => Schedule.CloseChannel(GetChannelInfo(type).channelId);

    public static void RegisterAllNotification() => Array.ForEach(posted, RegisterNotification);

    public static void CancelAllNotification() => Array.ForEach(posted, CancelScheduledTransferNotification);

    public static void CancelScheduledTransferNotification(eNotiType type) => Schedule.Cancel(GetChannelInfo(type).id);

    /// <summary>Never fails: whoever has just started a timer must be able to go on.</summary>
    public static void ScheduledTransferNotification(eNotiType type)
    {
        CancelScheduledTransferNotification(type);
        try
        {
            if (!CanScheduleNoti(type)) return;
            var (channel, id) = GetChannelInfo(type);
            Schedule.Add(new Reminder(id, channel, GetTitle(type), GetNotificationText(type), Clocks.UtcNow + GetFireRemainTime(type)));
        }
        catch (Exception failed)
        {
            Log.Error($"Catch In ScheduledTransferNotification \n {failed}");
        }
    }

    public static bool CanScheduleNoti(eNotiType type) => OptionUtil.NotificationStatus && type switch
    {
        eNotiType.OfflineReward or eNotiType.Offline7Days => true,
        _ => TimeOf(type)?.IsWanted() == true && IsFarOff(type),
    };

    /// <summary>Where the system has no say in it, the player's own switch is the permission.</summary>
    public static bool IsAllowedLocalPush() => PlatformServices.Permissions.Of(IPermissions.Notifications) switch
    {
        Permission.NotHere => OptionUtil.NotificationStatus,
        var answer => answer == Permission.Allowed,
    };

    /// <summary>The system's page for them. False where it has none.</summary>
    public static bool OpenPushSetting() => PlatformServices.Permissions.OpenSettings();

    [FreshStart]
    public static void Reset() => Schedule = new ReminderSchedule();

    private static bool IsFarOff(eNotiType type) => GetFireRemainTime(type) > TimeSpan.FromMinutes(1);
}
