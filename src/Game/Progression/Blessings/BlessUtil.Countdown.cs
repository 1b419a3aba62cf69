namespace LadleLane.Game;

/// <summary>What is left of a blessing is kept in seconds of play, so none of it passes while the game is closed.</summary>
public static partial class BlessUtil
{
    private static readonly Dictionary<string, CancellationTokenSource> dicCTS = [];
    private static readonly Dictionary<string, Action?> dicOnTimerAction = [];

    /// <summary>Blessings that were running go on.</summary>
    [StartsWithStreet(StreetStep.Features, 1)]
    public static void Initialize()
    {
        foreach (var id in GetAbilityIds())
        {
            dicOnTimerAction.TryAdd(id, null);
            if (IsRunning(id)) AddBlessTimer(id);
        }
    }

    public static TimeSpan GetRemainTime(string abilityId) => TimeSpan.FromSeconds(Math.Max(0, UserData.Info.GetTimeAbility(abilityId)));

    /// <summary>The first second goes at once.</summary>
    public static void AddBlessTimer(string abilityId) => TimeUtil.AutoTimer(
        () => GetRemainTime(abilityId),
        _ => Tick(abilityId),
        () => dicOnTimerAction[abilityId] = null,
        GetCTS(abilityId).Token,
        TimeSpan.FromSeconds(1)).Forget();

    /// <summary>Ends the countdown that runs: a blessing never has two.</summary>
    public static CancellationTokenSource GetCTS(string abilityId)
    {
        dicCTS.GetValueOrDefault(abilityId)?.Cancel();
        return dicCTS[abilityId] = new CancellationTokenSource();
    }

    /// <summary>It hears every second of the countdown, and is dropped at its end.</summary>
    public static void AddBlessTimerAction(string abilityId, Action listener)
    {
        if (dicOnTimerAction.TryGetValue(abilityId, out var listeners)) dicOnTimerAction[abilityId] = listeners - listener + listener;
    }

    public static void RemoveBlessTimerAction(string abilityId, Action listener)
    {
        if (dicOnTimerAction.TryGetValue(abilityId, out var listeners)) dicOnTimerAction[abilityId] = listeners - listener;
    }

    private static void Tick(string abilityId)
    {
        UserData.Info.AddTimeAbility(abilityId, -1);
        dicOnTimerAction.GetValueOrDefault(abilityId)?.Invoke();
    }
}
