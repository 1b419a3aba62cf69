namespace LadleLane.Game;

/// <summary>The mailbox as the player sees it.</summary>
public static class MailUtil
{
    /// <summary>From here on the lesson about the mailbox brings its welcome mails.</summary>
    [StartsWithStreet(StreetStep.Features, 10)]
    public static Task Initialize()
    {
        TutorialProcessor.OnStartTutorial -= Welcome;
        TutorialProcessor.OnStartTutorial += Welcome;
        return Task.CompletedTask;
    }

    public static List<UMailData> InternalGetAllByType() => UserData.Mail.GetMailList();

    public static List<UMailData> GetAllClaimable() => FindAll();

    public static UMailData? Find(string uuid) => FindAll().Find(mail => mail.mail_uuid == uuid);

    public static List<UMailData> FindAll() =>
    [
        .. InternalGetAllByType().Where(IsListed)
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

    private static void Welcome(int tutorialId) => UserData.Mail.CheckAndAddTutorialMail(tutorialId);

    private static bool IsListed(UMailData mail) =>
        !mail.Received
        && (mail.can_receive_end_level == -1 || mail.can_receive_end_level >= UserData.Info.AreaLevel)
        && GetPostExpiredTime(mail) >= TimeSpan.Zero
        && NItemUtil.GetItemInfo(mail.itemId) is not null;
}
