using System.Globalization;

namespace LadleLane.Game;

public static partial class NetworkManager
{
    private const int Tries = 5;
    private const double Pause = 3;

    /// <summary>What a public web server's answer says about the time; the device's own time when no server is set.</summary>
    public static async Task<(bool Ok, DateTime Time)> GetInternetTime()
    {
        if (ProjectConfig.TimeSource == "") return (true, Clocks.UtcNow);
        using var client = new HttpClient { Timeout = TimeSpan.FromSeconds(10) };
        for (var i = 0; i < Tries; i++)
        {
            if (await AskTime(client) is { } time) return (true, time);
            await Wait.Unscaled(Pause);
        }
        return (false, Clocks.UtcNow);
    }

    private static async Task<DateTime?> AskTime(HttpClient client)
    {
        try
        {
            using var answer = await client.GetAsync(ProjectConfig.TimeSource, HttpCompletionOption.ResponseHeadersRead);
            return answer.Headers.Date?.UtcDateTime;
        }
        catch (Exception failed) when (failed is HttpRequestException or OperationCanceledException or UriFormatException or InvalidOperationException)
        {
            Log.Warn($"The time source does not answer: {failed.Message}");
            return null;
        }
    }
}
