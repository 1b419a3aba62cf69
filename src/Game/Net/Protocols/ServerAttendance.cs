using System.Text.Json.Nodes;
using static LadleLane.Game.ServerJson;

namespace LadleLane.Game;

/// <summary>An attendance that the server keeps, month by month, with a free track and a paid one.</summary>
public sealed class ServerAttendance
{
    public event VoidDelegate? OnChangeData;

    public string? CurrentPassId { get; set; }
    public bool HasPurchasedCurrentPass { get; set; }
    public int ClaimedCountForFree { get; set; }
    public int ClaimedCountForPass { get; set; }
    public int AvailableDayCount { get; set; }

    /// <summary>Gives the items of that day by their numbers; the caller hands them out.</summary>
    public static async Task<Dictionary<int, int>> Attend(string type, int day, bool isAds) => ServerUtil.GetChangedItem(
        await ServerCall.Require(ServerAPI.ATTENDANCE_ATTEND, new() { ["type"] = type, ["day"] = day, ["ads"] = isAds }));

    public static Task Purchase(string receipt) => ServerCall.Require(ServerAPI.ATTENDANCE_PURCHASE_PASS, new() { ["receipt"] = receipt });

    public void Parse(JsonNode? token)
    {
        if (ServerUtil.GetGSData(token, "battlepass_attendance") is not { } state) return;
        CurrentPassId = Text(state["month_id"]);
        HasPurchasedCurrentPass = Flag(state["paid_purchase"]);
        ClaimedCountForFree = Int(state["free_seq_no"]);
        ClaimedCountForPass = Int(state["paid_seq_no"]);
        AvailableDayCount = Int(state["monthly_attendance_count"]);
        OnChangeData?.Invoke();
    }
}
