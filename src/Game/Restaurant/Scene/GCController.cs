namespace LadleLane.Game;

/// <summary>Paces the collector: small steps while the game runs, a full sweep when the title has gone.</summary>
public static class GCController
{
    public static void CollectFull() => GC.Collect();
}
