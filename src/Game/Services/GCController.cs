namespace LadleLane.Game;

/// <summary>Lets the collector work in small steps now and then, so that it never has to stop the game for long.</summary>
public sealed class GCController : SceneSingletonPersistent<GCController>
{
    public static float IntervalSec = 5;
    public static ulong _maximumBudgetMs = 10;

    private double _timeToCollect;
    private ulong _prevBudge;

    /// <summary>For moments in which the game stands still anyway.</summary>
    public static void CollectFull() => GC.Collect();

    /// <summary>All of it, but no frame waits for that.</summary>
    public static void CollectBeside() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    public void SetBudget(ulong budget)
    {
        _prevBudge = _maximumBudgetMs;
        _maximumBudgetMs = budget;
    }

    public void RollbackBudget()
    {
        if (_prevBudge != 0) _maximumBudgetMs = _prevBudge;
    }

    /// <summary>The young generation only, and in the background where that helps: a few milliseconds at most.</summary>
    protected override void Update()
    {
        if (Clocks.Unscaled <= _timeToCollect) return;
        if (_maximumBudgetMs > 0) GC.Collect(0, GCCollectionMode.Optimized, blocking: false);
        _timeToCollect = Clocks.Unscaled + IntervalSec;
    }
}
