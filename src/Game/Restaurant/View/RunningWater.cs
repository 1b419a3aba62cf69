namespace LadleLane.Game;

/// <summary>A place where water is heard.</summary>
public sealed class RunningWater : Behaviour
{
    private static readonly List<RunningWater> places = [];

    public static IReadOnlyList<RunningWater> Places => places;

    [FreshStart]
    public static void Reset() => places.Clear();

    protected override void OnEnabled() => places.Add(this);

    protected override void OnDisabled() => places.Remove(this);
}
