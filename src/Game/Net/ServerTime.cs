namespace LadleLane.Game;

/// <summary>The server's clock: asked once, and carried on by the real time that passes here.</summary>
public static class ServerTime
{
    /// <summary>No computer's clock is that wrong, but a server's answer can be.</summary>
    private static readonly TimeSpan aCentury = TimeSpan.FromDays(36525);

    private static DateTime fetched;
    private static double fetchedAt;

    public static bool Initialized { get; private set; }

    public static DateTime NowUnscaled => Initialized ? fetched.AddSeconds(Clocks.Real - fetchedAt) : default;

    public static long NowSecUnscaled => NowUnscaled.ToTimestamp();

    public static async Task GetServerTimeAsync()
    {
        var (_, rsp) = await ServerCall.Answered(NetworkManager.GetServerTime(ServerCall.Retries));
        var time = TimeText.Read(rsp.utcTimeString ?? "") ?? throw new FormatException("The server's time can't be read");
        if ((time - Clocks.UtcNow).Duration() > aCentury) throw new FormatException($"The server's time makes no sense: {time:o}");
        fetched = PlatformUtil.IsDev ? time.AddDays(ProjectConfig.UseDevAddServerDate) : time;
        fetchedAt = Clocks.Real;
        Initialized = true;
    }

    [FreshStart]
    public static void Reset() => (fetched, fetchedAt, Initialized) = (default, 0, false);
}
