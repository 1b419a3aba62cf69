/*
 * Takes the time from the Date header of the configured web address. AskTimeSource owns the HTTP
 * client and the retries, AskTime turns one request into a time or null, and TimeOf reads the
 * header. When every try fails, the device's clock comes back with Ok false; with no address
 * configured, nothing is sent and Ok is true.
 */
using System.Globalization;

namespace LadleLane.Game;

public static partial class NetworkManager
{
    private const int Tries = 5;
    private const double Pause = 3;
    private const string HttpDate = "ddd, dd MMM yyyy HH:mm:ss 'GMT'";

    /// <summary>What a public web server's answer says about the time; without one, the game server's time or else the device's.</summary>
    public static Task<(bool Ok, DateTime Time)> GetInternetTime() => ProjectConfig.TimeSource == ""
        ? Task.FromResult((true, ServerTime.Initialized ? ServerTime.NowUnscaled : Clocks.UtcNow))
        : AskTimeSource();

    private static async Task<(bool Ok, DateTime Time)> AskTimeSource()
    {
        using var client = new HttpClient { Timeout = TimeSpan.FromSeconds(10) };
        // The pause follows the last failure too: five immediate failures take about 15 seconds,
        // five that each use up the 10-second timeout about 65.
        for (var i = 0; i < Tries; i++)
        {
            if (await AskTime(client) is { } time) return (true, time);
            await Wait.Real(Pause);
        }
        return (false, Clocks.UtcNow);
    }

    private static async Task<DateTime?> AskTime(HttpClient client)
    {
        try
        {
            using var answer = await client.GetAsync(ProjectConfig.TimeSource, HttpCompletionOption.ResponseHeadersRead);
            return TimeOf(answer.EnsureSuccessStatusCode());
        }
        catch (Exception failed)
        {
            Log.Warn($"The time source does not answer: {failed.Message}");
            return null;
        }
    }

    private static DateTime? TimeOf(HttpResponseMessage answer)
    {
        // The quoted GMT in the format is plain text and sets no zone, so the first flag reads the
        // time as UTC and the second stops its conversion to local time.
        const DateTimeStyles universal = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        var date = answer.Headers.NonValidated.TryGetValues("date", out var values) ? values.ToString() : "";
        if (DateTime.TryParseExact(date, HttpDate, CultureInfo.InvariantCulture, universal, out var time)) return time;
        Log.Warn("Failed to parse the date string.");
        return null;
    }
}
