using System.Text.Json.Nodes;

namespace LadleLane.Game;

/// <summary>
/// Values that can be changed without a new version of the game, read once at each start, and the record of what happens in it.
/// </summary>
public static partial class CloudServicesController
{
    /// <summary>From this area on, players are asked what they think of the game.</summary>
    public static long inAppReviewArea { get; private set; }

    public static string ios_review_server_url { get; private set; } = "";
    public static string server_url { get; private set; } = "";
    public static string dev_server_url { get; private set; } = "";
    public static string qa_server_url { get; private set; } = "";
    public static string dev_local_test_server_url { get; private set; } = "";
    public static string tide_well_server_url { get; private set; } = "";
    public static bool isMaintenance { get; private set; }
    public static bool isMaintenanceDev { get; private set; }
    public static bool tutorialShow { get; private set; }
    public static bool isOnWeblog { get; private set; }
    public static string webLogUrl { get; private set; } = "";
    public static string community_sdk { get; private set; } = "";
    public static string chapterOpenTime { get; private set; } = "";
    public static bool playpoint_product_use_server { get; private set; }

    /// <summary>Older versions than this are offered the newer one.</summary>
    public static string optional_update_version { get; private set; } = "";

    /// <summary>Older versions than this can't be played any more.</summary>
    public static string force_update_version { get; private set; } = "";

    /// <summary>The notices that are out, as JSON.</summary>
    public static string notification_string { get; set; } = "";

    public static bool open_community_lounge => (bool?)Community?["open_home"] ?? false;

    public static int community_lounge_update_seq => (int?)Community?["community_lounge_update_seq"] ?? -1;

    private static JsonNode? Community => string.IsNullOrWhiteSpace(community_sdk) ? null : JsonNode.Parse(community_sdk);

    /// <summary>The events that follow in the log are this player's.</summary>
    public static void SetUserId(string id) => LogEvent("user_id", "id", id);

    public static void LogEvent(string name, params ReadOnlySpan<(string parameter, object value)> parameters)
    {
        var text = name;
        foreach (var (parameter, value) in parameters) text += $" {parameter}={value}";
        Log.Info(text);
    }

    public static void LogEvent(string name, string parameter, object value) => LogEvent(name, (parameter, value));

    [FreshStart]
    public static void Reset()
    {
        Source = new ConfigurationFile();
        Take([]);
        inAppReviewArea = 0;
    }
}
