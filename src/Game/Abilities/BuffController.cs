namespace LadleLane.Game;

/// <summary>
/// The ability table: what every bonus the player has adds up to, in percent points. Formulas read one total
/// and need not know who grants it.
/// </summary>
public sealed partial class BuffController : SceneSingletonPersistent<BuffController>
{
    public const float delay = 5;

    /// <summary>Ability id to its sum.</summary>
    public Dictionary<string, float> buffStatus = [];

    /// <summary>What could be granted at all. No rule reads it.</summary>
    public List<string> _inGameAbilityLists = [];

    private bool _initialized;
    private CancellationTokenSource? _ctsAuto;
    private CancellationTokenSource? _ctsImmediately;

    /// <summary>Tells the id of an ability whose total is another now.</summary>
    public static event StringDelegate? OnChangedAbility;

    public static bool Initialized => Instance is { _initialized: true };

    public static float GetTotalAbilityValue(string abilityId, float defaultValue = 0) =>
        Instance is { } table && table.buffStatus.TryGetValue(abilityId, out var value) ? value : defaultValue;

    [FreshStart]
    public static void Reset()
    {
        OnChangedAbility = null;
        AbilitySource.All = AbilitySource.Own;
        began = null;
    }

    public void Init() => Restart(ref _ctsAuto, isAuto: true);

    /// <summary>One pass now, so that something just gained counts at once.</summary>
    public void BuffRefreshImmediately() => Restart(ref _ctsImmediately, isAuto: false);

    /// <summary>The ids that the sources say they can grant.</summary>
    public static List<string> GetAllAbility() => [.. AbilitySource.All.SelectMany(IdsOf).Distinct()];

    protected override void OnDestroyed()
    {
        _ctsAuto?.Cancel();
        _ctsImmediately?.Cancel();
    }

    private void Restart(ref CancellationTokenSource? source, bool isAuto)
    {
        BuffRefresh(isAuto, Newest.Renew(ref source)).Forget();
    }
}
