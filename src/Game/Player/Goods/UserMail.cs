using System.Globalization;

namespace LadleLane.Game;

/// <summary>The mailbox. What was paid for stays for good; everything else goes a week after its expiry.</summary>
public sealed partial class UserMail : UserList<UMailData>
{
    private const int WelcomeTutorial = 15000;
    private static readonly TimeSpan kept = TimeSpan.FromDays(7);

    public event VoidDelegate? OnChangedMail;

    public override string keyName => "UMailData";

    public List<UMailData> GetMailList() => Records;

    public void AddMail(UMailData mail) => AddMail([mail]);

    public void AddMail(List<UMailData> mails)
    {
        Records.AddRange(mails);
        CleanUp();
        OnChangedMail?.Invoke();
    }

    public void CheckAndAddTutorialMail(int tutorialId)
    {
        if (tutorialId != WelcomeTutorial) return;
        Records.Add(WelcomeMail("First_1", "gold", "tuto_mail_gold"));
        Records.Add(WelcomeMail("First_2", "cat_leaf", "tuto_mail_cat_leaf"));
        OnChangedMail?.Invoke();
    }

    public void CleanUp()
    {
        var latest = TimeUtil.Now - kept;
        Records.RemoveAll(mail => !mail.isIap && string.IsNullOrEmpty(mail.orderId) && ExpiryOf(mail) <= latest);
    }

    protected override void OnLoaded()
    {
        CleanUp();
        OnChangedMail?.Invoke();
    }

    /// <summary>A mail whose expiry can't be read stays.</summary>
    private static DateTime ExpiryOf(UMailData mail)
    {
        if (DateTime.TryParse(mail.expired_time, CultureInfo.InvariantCulture,
                DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var expiry)) return expiry;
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
        expired_time = TimeUtil.Now.AddYears(10).ToString(CultureInfo.InvariantCulture),
        force_order = 1,
        can_receive_end_level = 9999,
    };
}
