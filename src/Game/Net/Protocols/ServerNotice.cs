/*
 * Keeps the server's notices and hands them out whole or by tab. SetServerNotice is the way in,
 * both for notices that come along with other answers and for those fetched by
 * GetServerNoticeData; it swaps the list and then raises OnChangeNoticeData.
 */
using System.Text.Json.Nodes;
using static LadleLane.Game.ServerJson;

namespace LadleLane.Game;

public enum NoticeTabType { @event, notice }

public sealed class NoticeSchema(JsonObject token)
{
    public readonly int NoticeIdx = Int(token["notice_idx"]);
    public readonly string? NoticeType = Text(token["notice_type"]);
    public readonly string? Title = Text(token["title"]);
    public readonly string? Content = Text(token["content"]);
    public readonly string? NoticeURL = Text(token["url_link"]);
    public readonly string? NoticeDisplayText = Text(token["url_text"]);
}

/// <summary>One of the server's events, as <see cref="ServerAPI.GET_EVENT"/> gives it.</summary>
public sealed class ResEventInfo
{
    public string? _id, event_uniq_id, event_title;
    public DateTime start_time, expired_time;
    public string? hash;
    public DateTime createdAt, updatedAt;
    public int event_id;
    public string? __v;
}

/// <summary>The notices that the server has put up, in its order.</summary>
public sealed class ServerNotice
{
    private List<NoticeSchema> _noticeSchemaDatas = [];

    public event VoidDelegate? OnChangeNoticeData;

    public IReadOnlyList<NoticeSchema> GetAll() => _noticeSchemaDatas;

    public List<NoticeSchema> GetTabData(NoticeTabType noticeTabType) => Enum.IsDefined(noticeTabType)
        ? _noticeSchemaDatas.FindAll(notice => notice.NoticeType == noticeTabType.ToString())
        : throw new ArgumentOutOfRangeException(nameof(noticeTabType), noticeTabType, null);

    public void SetServerNotice(JsonArray serverMailData)
    {
        // A new list is built instead of clearing the old one, so a caller still going through
        // GetAll's result is not disturbed.
        _noticeSchemaDatas = [.. Objects(serverMailData).Select(notice => new NoticeSchema(notice))];
        OnChangeNoticeData?.Invoke();
    }

    public async Task GetServerNoticeData()
    {
        var rsp = await ServerCall.Require(ServerAPI.GET_NOTICE, []);
        // The result goes to the shared ServerMy.Notice, whichever instance was asked; an answer
        // that is no array leaves the notices as they are.
        if (rsp.data is JsonArray notices) ServerMy.Notice.SetServerNotice(notices);
    }
}
