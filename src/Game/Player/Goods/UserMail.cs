namespace LadleLane.Game;

/// <summary>The mailbox. What was paid for waits for good; everything else goes a week after its expiry.</summary>
public sealed class UserMail : UserList<UMailData>
{
    private const int WelcomeTutorial = 15000;
    private const int ClaimedKept = 30;
    private static readonly TimeSpan kept = TimeSpan.FromDays(7);

    public event VoidDelegate? OnChangedMail;

    public override string keyName => "UMailData";

    public List<UMailData> GetMailList() => Records;

    public void AddMail(UMailData mail) => AddMail([mail]);

    public void AddMail(List<UMailData> mails)
    {
        Records.AddRange(mails);
        CleanUp();
        OnChangedMail.Raise();
    }

    /// <summary>Claims a mail. Who has watched a film for it gets it twice (multi 2).</summary>
    public void Receive(string uuid, int multi)
    {
        if (MailUtil.Find(uuid) is not { } mail) return;
        var reward = new RewardData(mail.itemId, mail.itemCount * multi);
        if (!RewardTransactor.CanGrant(reward)) return;
        mail.Received = true;
        RewardTransactor.Transact(reward, new LogData("MAIL_RECEIVE", uuid));
        UserData.SeasonEvent.KeepForNext(reward);
        OnChangedMail.Raise();
    }

    public void CheckAndAddTutorialMail(int tutorialId)
    {
        if (tutorialId != WelcomeTutorial) return;
        AddUnlessWaiting(WelcomeMail("First_1", "gold", "tuto_mail_gold"));
        AddUnlessWaiting(WelcomeMail("First_2", "cat_leaf", "tuto_mail_cat_leaf"));
        OnChangedMail.Raise();
    }

    public void CleanUp()
    {
        var latest = TimeUtil.Now - kept;
        Records.RemoveAll(mail => !mail.isIap && string.IsNullOrEmpty(mail.orderId) && ExpiryOf(mail) <= latest);
        ForgetOldClaims();
    }

    protected override void OnLoaded()
    {
        CleanUp();
        OnChangedMail.Raise();
    }

    /// <summary>A package may bring mails every day for ever. One that names an order stays, as the proof of its delivery.</summary>
    private void ForgetOldClaims()
    {
        var old = Records.Where(mail => mail.Received && string.IsNullOrEmpty(mail.orderId)).SkipLast(ClaimedKept).ToHashSet();
        Records.RemoveAll(old.Contains);
    }

    /// <summary>A lesson that was broken off begins again, and its mails may still be there.</summary>
    private void AddUnlessWaiting(UMailData mail)
    {
        if (!Records.Exists(other => other.mail_uuid == mail.mail_uuid && !other.Received)) Records.Add(mail);
    }

    /// <summary>A mail whose expiry can't be read stays.</summary>
    private static DateTime ExpiryOf(UMailData mail)
    {
        if (TimeText.Read(mail.expired_time) is { } expiry) return expiry;
        Log.Warn($"UserMail.CleanUp : DateTime 파싱 실패 \n mail_uuid {mail.mail_uuid}");
        return DateTime.MaxValue;
    }

    private static UMailData WelcomeMail(string id, string itemId, string amount) => new()
    {
        mail_uuid = id,
        itemId = itemId,
        itemCount = DefaultUtil.GetDefaultIntValue(amount),
        title = TextUtil.GetLocalizingText("Join_Message"),
        content = TextUtil.GetLocalizingText("Welcome_Message"),
        expired_time = TimeText.Write(TimeUtil.Now.AddYears(10)),
        force_order = 1,
        can_receive_end_level = 9999,
    };
}
