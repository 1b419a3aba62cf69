using System.Net.Http.Headers;
using System.Text;

namespace LadleLane.Game;

public static partial class TableDataManager
{
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(600);

    /// <summary>A table's files as they lie on the disk; none when there are none.</summary>
    public static async Task<IReadOnlyList<TableText>> GetTextAsset(TableID id) =>
        await OffThread.Run(() => TableFiles.Read(id.ToString()));

    /// <summary>
    /// Lets writers see their texts in the running game. True when they were asked for, which only a developer build does.
    /// </summary>
    public static bool ApplyTestLocalizeWithURL()
    {
        if (!PlatformUtil.IsDev || ProjectConfig.TestLocalizeAddress == "") return false;
        FetchTexts(ProjectConfig.TestLocalizeAddress).Forget();
        return true;
    }

    /// <summary>For a start that failed: the player is still told so in their language, unless the texts are what is broken.</summary>
    public static void RescueTexts()
    {
        try
        {
            _tablesDataText.TryAdd(TableID.Localize, TableFiles.Read(nameof(TableID.Localize)));
            dicLocalizeInfo ??= Parse<Localize>();
        }
        catch (TableException broken)
        {
            Log.Warn($"There are no texts to explain it with: {broken.Message}");
        }
    }

    internal static async Task FetchTexts(string address)
    {
        using var client = new HttpClient(new SocketsHttpHandler { ConnectTimeout = patience }) { Timeout = patience };
        client.DefaultRequestHeaders.CacheControl = new CacheControlHeaderValue { NoCache = true, NoStore = true };
        var separator = address.Contains('?') ? '&' : '?';
        var text = await client.GetByteArrayAsync($"{address}{separator}random={Chance.Range(0, int.MaxValue)}");
        dicLocalizeInfo = Localize.FromJson(Encoding.UTF8.GetString(text));
    }
}
