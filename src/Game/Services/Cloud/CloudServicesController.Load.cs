using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace LadleLane.Game;

public static partial class CloudServicesController
{
    private const double PauseBetweenTries = 5;
    private const string NoticeBar = "#E6370C";

    /// <summary>Where the values come from. A server could take the file's place.</summary>
    public static IRemoteConfiguration Source { get; set; } = new ConfigurationFile();

    /// <summary>Tries until there is an answer.</summary>
    public static async Task Load()
    {
        JsonObject? values;
        while ((values = await Fetch()) is null) await Wait.Real(PauseBetweenTries);
        Take(values);
        ShowNotice(Text(values, "notice"));
    }

    private static async Task<JsonObject?> Fetch()
    {
        try
        {
            return await PlatformServices.Cloud.CheckDependencies() ? await Source.Fetch() : null;
        }
        catch (Exception failed)
        {
            Log.Error("The configuration can't be fetched", failed);
            return null;
        }
    }

    private static void Take(JsonObject values)
    {
        inAppReviewArea = long.TryParse(Text(values, "review_area"), CultureInfo.InvariantCulture, out var area) ? area : 1;
        ios_review_server_url = Text(values, "ios_review_server_url");
        server_url = Text(values, "server_url");
        dev_server_url = Text(values, "dev_server_url");
        qa_server_url = Text(values, "qa_server_url");
        dev_local_test_server_url = Text(values, "dev_local_test_server_url");
        tide_well_server_url = Text(values, "tide_well_server_url");
        isMaintenance = IsOn(values, "is_maintenance");
        isMaintenanceDev = IsOn(values, "is_maintenance_dev");
        tutorialShow = IsOn(values, "tutorial_show");
        isOnWeblog = IsOn(values, "isOn_weblog");
        webLogUrl = Text(values, "weblog");
        community_sdk = Text(values, "community_sdk");
        chapterOpenTime = Text(values, "chapter_open_time");
        playpoint_product_use_server = IsOn(values, "playpoint_product_use_server");
        optional_update_version = Text(values, "optional_update");
        force_update_version = Text(values, "force_update");
        notification_string = Text(values, "notification");
    }

    /// <summary>Whatever was written there: a text, a number, or JSON as it stands.</summary>
    private static string Text(JsonObject values, string key) => values[key]?.ToString() ?? "";

    private static bool IsOn(JsonObject values, string key) => Text(values, key).Equals("true", StringComparison.OrdinalIgnoreCase);

    /// <summary>A page in the player's language, where there is one.</summary>
    private static void ShowNotice(string pages)
    {
        if (pages == "") return;
        try
        {
            // A document, because a tree of nodes refuses a language that stands twice. The later one counts.
            using var all = JsonDocument.Parse(pages);
            if (all.RootElement.ValueKind == JsonValueKind.Null) return;
            var page = all.RootElement.TryGetProperty(AccountUtil.Language.ToLowerInvariant(), out var own) ? own.GetString() : null;
            if (string.IsNullOrWhiteSpace(page)) return;
            var notice = new WebPage(page, TextUtil.GetLocalizingText("info_224"), NoticeBar) { IsFullBrowser = true };
            PlatformServices.WebView.Show(notice).Forget();
        }
        catch (Exception wrong) when (wrong is JsonException or InvalidOperationException)
        {
            Log.Warn($"The notice can't be read: {wrong.Message}");
        }
    }
}
