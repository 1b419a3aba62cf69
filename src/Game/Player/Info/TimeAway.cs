namespace LadleLane.Game;

/// <summary>How long the player was away without having had the gold for it.</summary>
public static class TimeAway
{
    /// <summary>None before a save has been read.</summary>
    public static long? Seconds { get; private set; }

    public static long Unpaid => Seconds ?? 0;

    /// <summary>Counted once, when the save has been read or the computer wakes: from then on the street earns by itself again.</summary>
    public static void Remember() =>
        Seconds = UserData.Info.LastPlayedTimestamp is not 0 and var last ? Math.Max(0, TimeUtil.NowUnixSeconds - last) : 0;

    /// <summary>Too short a time pays nothing, and isn't added to the next one.</summary>
    public static void Forget() => Seconds = 0;

    [FreshStart]
    public static void Reset() => Seconds = null;
}
