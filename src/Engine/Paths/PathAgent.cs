namespace LadleLane.Engine;

/// <summary>Walks its object along a way, cutting corners softly and turning into it.</summary>
public sealed class PathAgent : Behaviour
{
    /// <summary>How far ahead on its way a walker looks: this is what rounds the corners.</summary>
    private const float LookAhead = 0.25f;
    private const float TurnSharpness = 10;

    private readonly List<Vector3> way = [];
    private int next;

    /// <summary>Units a second.</summary>
    public float MaxSpeed { get; set; } = 2;

    public bool CanMove { get; set; }

    public bool RotateAlongPath { get; set; }

    /// <summary>It stands where its way ends, which need not be where it was sent.</summary>
    public bool AtEndOfPath => next >= way.Count;

    public IReadOnlyList<Vector3> Way => way;

    public void SearchPath(Vector3 to)
    {
        PathFinder.Find(Object.Position, to, way);
        next = 1;
    }

    public void ClearPath()
    {
        way.Clear();
        next = 0;
    }

    protected override void Update()
    {
        if (!CanMove || AtEndOfPath) return;
        var before = Object.Position;
        Walk(MaxSpeed * Clocks.Delta);
        if (RotateAlongPath) TurnInto(Object.Position - before);
    }

    private void Walk(float distance)
    {
        while (distance > 0 && !AtEndOfPath)
        {
            var position = Object.Position;
            var aim = Ahead(position) with { Y = position.Y };
            var left = Vector3.Distance(position, aim);
            if (left <= distance || left < 0.001f)
            {
                Object.Position = aim;
                distance -= left;
                next = way.Count;
                continue;
            }
            var step = Math.Min(distance, LookAhead / 2);
            Object.Position = position + (aim - position) * (step / left);
            distance -= step;
            PassCorners();
        }
    }

    /// <summary>The point on the way a little further on than the walker.</summary>
    private Vector3 Ahead(Vector3 position)
    {
        var (left, from, corner) = (LookAhead, position with { Y = 0 }, next);
        for (; corner < way.Count; corner++)
        {
            var length = Vector3.Distance(from, way[corner]);
            if (length >= left) return Vector3.Lerp(from, way[corner], left / length);
            left -= length;
            from = way[corner];
        }
        return way[^1];
    }

    private void PassCorners()
    {
        var position = Object.Position with { Y = 0 };
        while (next < way.Count - 1 && IsBehind(position, next)) next++;
    }

    private bool IsBehind(Vector3 position, int corner)
    {
        var onward = way[corner + 1] - way[corner];
        return Vector3.Distance(position, way[corner]) < LookAhead * 0.7f || Vector3.Dot(position - way[corner], onward) > 0
            && Vector3.Distance(position, way[corner]) < LookAhead * 2;
    }

    private void TurnInto(Vector3 move)
    {
        if (move.X * move.X + move.Z * move.Z < 1e-8f) return;
        var wanted = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(move.X, move.Z));
        Object.Rotation = Quaternion.Slerp(Object.Rotation, wanted, 1 - MathF.Exp(-TurnSharpness * Clocks.Delta));
    }
}
