/*
 * Holds the player's server mails by id and sends the requests about them. Parse replaces the
 * whole set and Read replaces one mail, and both then raise OnChangedMails. Claiming and deleting
 * only make the call: Mails keeps its old entries until one of those two updates it.
 */
using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>The post box that the server keeps. The mailbox in the street is another one, and neither fills the other.</summary>
public sealed class ServerMail
{
    public event VoidDelegate? OnChangedMails;

    public Dictionary<string, MailSchema> Mails { get; } = [];

    public static Task Get() => ServerCall.Require(ServerAPI.MAIL_GET, []);

    public static async Task Read(string mailId)
    {
        var rsp = await ServerCall.Require(ServerAPI.MAIL_READ, One(mailId));
        // The answer must be the mail as a JSON object; null or an array throws here, before Mails
        // changes or listeners hear of it.
        ServerMy.Mail.Mails[mailId] = new MailSchema(rsp.data!.AsObject());
        ServerMy.Mail.OnChangedMails?.Invoke();
    }

    /// <summary>Gives the items by their numbers; the caller hands them out.</summary>
    public static async Task<Dictionary<int, int>> Claim(string mailId) =>
        ServerUtil.GetChangedItem(await ServerCall.Require(ServerAPI.MAIL_CLAIM, One(mailId)));

    public static async Task<Dictionary<int, int>> ClaimAll(string mailType) =>
        ServerUtil.GetChangedItem(await ServerCall.Require(ServerAPI.MAIL_CLAIM_ALL, All(mailType)));

    public static Task Delete(string mailId) => ServerCall.Require(ServerAPI.MAIL_DELETE, One(mailId));

    public static Task DeleteAll(string mailType) => ServerCall.Require(ServerAPI.MAIL_DELETE_ALL, All(mailType));

    public void Parse(JsonArray array)
    {
        Mails.Clear();
        // Of two mails with the same id the later one stays, and mails without an id share the
        // empty key.
        foreach (var mail in ServerJson.Objects(array).Select(element => new MailSchema(element))) Mails[mail.Id ?? ""] = mail;
        OnChangedMails?.Invoke();
    }

    private static JsonObject One(string mailId) => new() { ["mail_uuid"] = mailId };

    private static JsonObject All(string mailType) => new() { ["type"] = mailType, ["mail_uuid"] = new JsonArray() };
}
