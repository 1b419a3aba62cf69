namespace LadleLane.Engine;

/// <summary>A box that can be pressed, in its object's own space.</summary>
public sealed class BoxCollider : Behaviour
{
    private HashSet<BoxCollider>? ignored;

    public Vector3 Size { get; set; } = Vector3.One;

    public Vector3 Center { get; set; }

    /// <summary>Counts as so much nearer than it is: for small things that lie in the box of a big one.</summary>
    public float Ahead { get; set; }

    protected override void OnEnabled() => Picking.Add(this);

    protected override void OnDisabled() => Picking.Remove(this);

    /// <summary>Lets the two pass through each other, or no longer.</summary>
    public void Ignore(BoxCollider other, bool ignore)
    {
        other.ignored?.Remove(this);
        if (ignore) (ignored ??= []).Add(other);
        else ignored?.Remove(other);
    }

    public bool Collides(BoxCollider other) =>
        other != this && other.IsRunning && !Ignores(other) && !other.Ignores(this) && Bounds.Of(this).Overlaps(Bounds.Of(other));

    private bool Ignores(BoxCollider other) => ignored?.Contains(other) is true;

    /// <summary>How far along the ray the box begins; none when the ray goes past it.</summary>
    public float? Hit(Vector3 start, Vector3 direction)
    {
        if (!Matrix4x4.Invert(Object.World, out var inverse)) return null;
        var from = Vector3.Transform(start, inverse) - Center;
        var along = Vector3.TransformNormal(direction, inverse);
        var (near, far) = (float.NegativeInfinity, float.PositiveInfinity);
        for (var axis = 0; axis < 3; axis++)
        {
            var half = MathF.Abs(Size[axis]) / 2;
            if (MathF.Abs(along[axis]) < 1e-7f)
            {
                if (MathF.Abs(from[axis]) > half) return null;
                continue;
            }
            var (one, other) = ((-half - from[axis]) / along[axis], (half - from[axis]) / along[axis]);
            near = Math.Max(near, Math.Min(one, other));
            far = Math.Min(far, Math.Max(one, other));
        }
        return near <= far ? near : null;
    }
}
