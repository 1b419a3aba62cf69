/*
 * Reads one mail of the server's JSON into typed, get-only properties when it is constructed. A
 * changed mail is therefore a new MailSchema, which ServerMail puts in the old one's place.
 */
using System.Text.Json.Nodes;
using static LadleLane.Game.ServerJson;

namespace LadleLane.Game;

public enum MailType { SYSTEM, IAP }

public static class MailTypeExtension
{
    public static string EnumToString(this MailType type) => type.ToString();
}

public sealed record MailItemSchema(int Id, int Count);

/// <summary>A mail in the server's post box.</summary>
public sealed class MailSchema(JsonObject mail)
{
    public string? Id { get; } = Text(mail["mail_uuid"]);
    public string? Title { get; } = Text(mail["post_title"]);
    public string? Content { get; } = Text(mail["post_content"]);
    public DateTime StartTime { get; } = Time(mail["start_time"]);
    public DateTime EndTime { get; } = Time(mail["end_time"]);
    /// <summary>
    /// An empty received_time gives the default date, the earliest there is, so the descending sort
    /// by ClaimedTime in BackupMailUtil puts such a mail after those with a date.
    /// </summary>
    public DateTime ClaimedTime { get; } = ServerUtil.IsNullOrEmpty(mail["received_time"]) ? default : Time(mail["received_time"]);
    public bool IsIAP { get; } = Flag(mail["from_iap"]);
    public bool IsRead { get; } = Flag(mail["is_read"]);
    public bool IsClaimed { get; } = Flag(mail["received"]);

    public List<MailItemSchema> Items { get; } =
        [.. Objects(mail["item_list"]).Select(item => new MailItemSchema(Int(item["item_id"]), Int(item["item_count"])))];
}
