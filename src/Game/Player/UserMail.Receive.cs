namespace LadleLane.Game;

public sealed partial class UserMail
{
    /// <summary>Claims a mail. Who has watched a film for it gets it twice (multi 2).</summary>
    public void Receive(string uuid, int multi)
    {
        if (MailUtil.Find(uuid) is not { Received: false } mail) return;
        var reward = new RewardData(mail.itemId, mail.itemCount * multi);
        if (!RewardTransactor.CanGrant(reward)) return;
        mail.Received = true;
        RewardTransactor.Transact(reward, new LogData("MAIL_RECEIVE", uuid));
        OnChangedMail?.Invoke();
    }
}
