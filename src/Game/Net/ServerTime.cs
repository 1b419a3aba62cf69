namespace LadleLane.Game;

/// <summary>The server's clock: asked once, and carried on by the real time that passes here.</summary>
public static class ServerTime
{
    private static DateTime fetched;
    private static double fetchedAt;

    public static bool Initialized { get; private set; }

    public static DateTime NowUnscaled => Initialized ? fetched.AddSeconds(Clocks.Real - fetchedAt) : default;

    public static long NowSecUnscaled => NowUnscaled.ToTimestamp();

    public static async Task GetServerTimeAsync()
    {
        var (_, rsp) = await ServerCall.Answered(NetworkManager.GetServerTime());
        var time = TimeText.Read(rsp.utcTimeString ?? "") ?? throw new FormatException("The server's time can't be read");
        fetched = PlatformUtil.IsDev ? time.AddDays(ProjectConfig.UseDevAddServerDate) : time;
        fetchedAt = Clocks.Real;
        Initialized = true;
    }

    [FreshStart]
    public static void Reset() => (fetched, fetchedAt, Initialized) = (default, 0, false);
}
