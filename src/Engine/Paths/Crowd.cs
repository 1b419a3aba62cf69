namespace LadleLane.Engine;

/// <param name="Velocity">How a walker should go on to miss the others.</param>
/// <param name="Squeeze">How hard those whom it touches all the same press it sideways; 1 is its full speed.</param>
internal readonly record struct Sidestep(Vector2 Velocity, Vector2 Squeeze);

/// <summary>
/// Keeps walkers out of each other. Every way round still leads onward, so a jam can't last: where there is no room at all,
/// two brush past each other.
/// </summary>
internal static class Crowd
{
    /// <summary>The distance that two walkers like to keep, centre to centre.</summary>
    public const float Space = 0.72f;

    /// <summary>A point counts as taken when somebody stands this near to it.</summary>
    private const float OnTheSpot = 0.45f;

    /// <summary>How far a walker looks ahead for others, and the distance it covers before it can react.</summary>
    private const float Foresight = 1.8f, Reaction = 0.3f;

    /// <summary>The cost of a collision and of a change of course, compared with a detour.</summary>
    private const float BumpCost = 7, WaverCost = 0.3f;
    private const float HardestSqueeze = 0.7f;

    /// <summary>Turns and shares of the full speed to choose from. A little more to one side, so that two who meet agree.</summary>
    private static readonly Matrix3x2[] swerves =
    [
        .. from pace in (float[])[1, 0.6f, 0.25f]
           from degrees in (float[])[0, 14, -16, 30, -33, 50, -54, 72, -76]
           select Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)) * pace,
    ];

    private static readonly List<PathAgent> agents = [];
    private static readonly List<(Vector2 Offset, Vector2 Velocity)> near = [];

    public static List<PathAgent> All => agents;

    public static void Add(PathAgent agent) => agents.Add(agent);

    public static void Remove(PathAgent agent) => agents.Remove(agent);

    public static void Reset()
    {
        agents.Clear();
        near.Clear();
    }

    public static PathAgent? StandingOn(Vector2 point, PathAgent apartFrom)
    {
        foreach (var other in agents)
            if (other != apartFrom && StandsOn(other, point)) return other;
        return null;
    }

    public static bool StandsOn(PathAgent agent, Vector2 point) => agent.IsStanding && Vector2.Distance(agent.Place, point) < OnTheSpot;

    /// <summary>The walker has come as near to its goal as the one who stands there lets it.</summary>
    public static bool IsBesideOneOn(Vector2 goal, PathAgent walker) =>
        Vector2.Distance(walker.Place, goal) < Space + 2 * OnTheSpot
        && StandingOn(goal, walker) is { } other && Vector2.Distance(walker.Place, other.Place) < Space + 0.1f;

    /// <summary>None when the walker can go on as it wishes.</summary>
    public static Sidestep? Dodge(PathAgent walker, Vector2 wish)
    {
        LookAround(walker);
        if (near.Count == 0) return null;
        var sidestep = new Sidestep(Swerve(walker, wish), Squeeze(wish));
        return sidestep == new Sidestep(wish, default) ? null : sidestep;
    }

    /// <summary>The velocity nearest to the desired one that collides with nobody.</summary>
    private static Vector2 Swerve(PathAgent walker, Vector2 wish)
    {
        var (place, speed) = (walker.Place, walker.MaxSpeed);
        var soonest = Reaction / speed;
        var latest = Math.Clamp(Vector2.Distance(place, walker.Goal) - Reaction, Reaction, Foresight) / speed;
        if (Bumps(wish, soonest, latest) == 0) return wish;
        var (best, lowest) = (wish, float.MaxValue);
        foreach (var swerve in swerves)
        {
            var velocity = Vector2.Transform(wish, swerve);
            var cost = (Vector2.Distance(velocity, wish) + WaverCost * Vector2.Distance(velocity, walker.Velocity)) / speed;
            if (cost < lowest) cost += BumpCost * Bumps(velocity, soonest, latest);
            if (cost < lowest && (velocity == wish || PathGrid.IsWalkable(place + velocity * soonest))) (best, lowest) = (velocity, cost);
        }
        return best;
    }

    private static Vector2 Squeeze(Vector2 heading)
    {
        var side = Vector2.Normalize(new Vector2(-heading.Y, heading.X));
        var push = 0f;
        foreach (var (offset, _) in near)
            if (offset.LengthSquared() < Space * Space) push += (1 - offset.Length() / Space) * (Vector2.Dot(offset, side) > 0 ? -1 : 1);
        return side * Math.Clamp(push * 3, -HardestSqueeze, HardestSqueeze);
    }

    private static void LookAround(PathAgent walker)
    {
        var place = walker.Place;
        near.Clear();
        foreach (var other in agents)
        {
            var offset = other.Place - place;
            var reach = other.IsStanding ? Foresight + Space : 2 * Foresight;
            if (offset.LengthSquared() < reach * reach && other != walker && !StandsOn(other, walker.Goal))
                near.Add((offset, other.Velocity));
        }
    }

    /// <summary>How far it would overlap its neighbours if all kept going; later overlaps count for less.</summary>
    private static float Bumps(Vector2 velocity, float soonest, float latest)
    {
        var sum = 0f;
        foreach (var (offset, theirs) in near)
        {
            var closing = velocity - theirs;
            var time = Vector2.Dot(offset, closing) / float.MaxNative(closing.LengthSquared(), 1e-6f);
            var nearestAt = float.ClampNative(time, soonest, latest);
            var gap = offset - closing * nearestAt;
            if (gap.LengthSquared() < Space * Space) sum += (1 - gap.Length() / Space) * MathF.Sqrt(soonest / nearestAt);
        }
        return sum;
    }
}
