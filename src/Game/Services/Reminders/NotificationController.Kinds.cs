namespace LadleLane.Game;

/// <summary>What each kind of reminder is called, what it says and when it comes.</summary>
public sealed partial class NotificationController
{
    private static readonly List<ReminderTime> times =
        [.. Tagged<RemindsAttribute>.Methods.Select(feature => (ReminderTime)feature.Call()!)];

    public static string GetTitle(eNotiType type) => TextUtil.GetLocalizingText(KindOf(type).TitleId);

    public static string GetNotificationText(eNotiType type) => TextUtil.GetLocalizingText(KindOf(type).TextId);

    public static (string channelId, int id) GetChannelInfo(eNotiType type) => (KindOf(type).Channel, KindOf(type).Id);

    public static (string name, string description) GetRegisterInfo(eNotiType type) => type switch
    {
        eNotiType.FatCat or eNotiType.CottonCandy => ($"{type} Channel", $"Game {type} Channel"),
        _ when Enum.IsDefined(type) => ($"{type} Channel", $"Game {type}Channel"),
        _ => ("", ""),
    };

    public static TimeSpan GetFireRemainTime(eNotiType type) => type switch
    {
        eNotiType.FatCat => TimeSpan.FromHours(4),
        eNotiType.Offline7Days => TimeSpan.FromDays(7),
        _ => TimeOf(type)?.Left() ?? TimeSpan.Zero,
    };

    private static ReminderTime? TimeOf(eNotiType type) => times.Find(time => time.Type == type);

    private static Kind KindOf(eNotiType type) => type switch
    {
        eNotiType.FatCat => new(0, "_gameFatCatNotificationChannel", "App_Title", "Fatcat_Push_Message"),
        eNotiType.CottonCandy => new(1, "_gameCottonCandyCatNotificationChannel", "cotton_candy_popup_title", "cottoncandy_push_message"),
        eNotiType.OfflineReward => new(2, "_gameOfflineRewardNotificationChannel", "push_title_1", "push_content_1"),
        eNotiType.Fishing => new(3, "_gameFishingNotificationChannel", "push_title_3", "push_content_3"),
        eNotiType.Fountain => new(4, "_gameFountainNotificationChannel", "push_title_4", "push_content_4"),
        eNotiType.Offline7Days => new(5, "_gameOffline7DaysNotificationChannel", "push_title_2", "push_content_2"),
        eNotiType.Dealer => new(6, "_gameDealerNotificationChannel", "push_title_5", "push_content_5"),
        _ => new(9, "", "App_Title", ""),
    };

    private readonly record struct Kind(int Id, string Channel, string TitleId, string TextId);
}
