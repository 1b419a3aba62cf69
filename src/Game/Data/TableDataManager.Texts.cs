using System.Net.Http.Headers;
using System.Text;

namespace LadleLane.Game;

public static partial class TableDataManager
{
    private static readonly TimeSpan patience = TimeSpan.FromSeconds(600);

    /// <summary>A table's files as they lie on the disk; none when there are none.</summary>
    public static async Task<IReadOnlyList<TableText>> GetTextAsset(TableID id) => await OffThread.Run(() => TableFiles.Read(id.ToString()));

    /// <summary>Lets writers see their texts in the running game. Only a developer build asks for them.</summary>
    public static void ApplyTestLocalizeWithURL()
    {
        if (PlatformUtil.IsDev && ProjectConfig.TestLocalizeAddress != "") FetchTexts(ProjectConfig.TestLocalizeAddress).Forget();
    }

    private static async Task FetchTexts(string address)
    {
        using var client = new HttpClient(new SocketsHttpHandler { ConnectTimeout = patience }) { Timeout = patience };
        client.DefaultRequestHeaders.CacheControl = new CacheControlHeaderValue { NoCache = true, NoStore = true };
        var separator = address.Contains('?') ? '&' : '?';
        var text = await client.GetByteArrayAsync($"{address}{separator}random={Chance.Range(0, int.MaxValue)}");
        dicLocalizeInfo = Localize.FromJson(Encoding.UTF8.GetString(text));
    }
}
