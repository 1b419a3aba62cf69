namespace LadleLane.Game;

/// <summary>The mailbox as the player sees it.</summary>
public static partial class MailUtil
{
    public static UMailData? Find(string uuid) => FindAll().Find(mail => mail.mail_uuid == uuid);

    public static List<UMailData> FindAll() =>
    [
        .. UserData.Mail.GetMailList().Where(IsListed)
            .OrderByDescending(mail => mail.force_order == 1)
            .ThenByDescending(mail => mail.can_receive_start_level)
            .ThenByDescending(mail => mail.expired_time, StringComparer.Ordinal),
    ];

    /// <summary>An expiry that can't be read counts as just now, so that nobody loses a mail by it.</summary>
    public static TimeSpan GetPostExpiredTime(UMailData mail)
    {
        if (TimeText.Read(mail.expired_time) is { } expiry) return expiry - TimeUtil.Now;
        Log.Once(LogLevel.Warning, $"The expiry of mail {mail.mail_uuid} can't be read: {mail.expired_time}");
        return TimeSpan.Zero;
    }

    private static bool IsListed(UMailData mail) =>
        !mail.Received
        && (mail.can_receive_end_level == -1 || mail.can_receive_end_level >= UserData.Info.AreaLevel)
        && GetPostExpiredTime(mail) >= TimeSpan.Zero
        && NItemUtil.GetItemInfo(mail.itemId) is not null;
}
