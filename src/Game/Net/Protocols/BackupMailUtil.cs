/*
 * Filters and sorts the mails held by ServerMy.Mail without changing them. The sequences are lazy
 * and run over the live dictionary, so they show its mails at the time of enumeration; copy one
 * with ToList before changing mails while looping over it.
 */
namespace LadleLane.Game;

/// <summary>Questions about the server's post box.</summary>
public static class BackupMailUtil
{
    private static IEnumerable<MailSchema> All => ServerMy.Mail.Mails.Values;

    /// <summary>
    /// Only IAP selects the purchase mails; any other value selects all the rest.
    /// </summary>
    public static IEnumerable<MailSchema> InternalGetAllByType(MailType type) => All.Where(mail => mail.IsIAP == (type == MailType.IAP));

    public static IEnumerable<string?> GetAllByType(MailType type) => InternalGetAllByType(type).Select(mail => mail.Id);

    /// <summary>What still wants something of the player comes first.</summary>
    public static IEnumerable<string?> GetAllOrderedByType(MailType type) => InternalGetAllByType(type)
        .OrderBy(mail => mail.IsRead)
        .ThenBy(mail => mail.Items.Count == 0)
        .ThenBy(mail => mail.IsClaimed)
        .ThenByDescending(mail => mail.ClaimedTime)
        .ThenBy(mail => mail.StartTime)
        .Select(mail => mail.Id);

    public static bool HasAnyUnread() => All.Any(mail => !mail.IsRead);

    public static bool HasAnyUnreadByType(MailType type) => InternalGetAllByType(type).Any(mail => !mail.IsRead);

    public static bool HasAnyClaimableByType(MailType type) =>
        InternalGetAllByType(type).Any(mail => mail.Items.Count > 0 && !mail.IsClaimed);

    /// <summary>
    /// A mail with items can go once they are claimed, even if unread; one without items can go
    /// once it is read.
    /// </summary>
    public static bool HasAnyDeletableByType(MailType type) =>
        InternalGetAllByType(type).Any(mail => mail.Items.Count > 0 ? mail.IsClaimed : mail.IsRead);

    public static MailSchema? Find(string mailId) => All.LastOrDefault(mail => mail.Id == mailId);
}
