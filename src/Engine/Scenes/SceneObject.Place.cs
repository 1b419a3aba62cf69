namespace LadleLane.Engine;

/// <summary>Where the object stands: y is up, and an object looks along its own z.</summary>
public partial class SceneObject
{
    private Vector3 localPosition;
    private Quaternion localRotation = Quaternion.Identity;
    private Vector3 localScale = Vector3.One;
    private Matrix4x4 world = Matrix4x4.Identity;
    private bool stale = true;
    private int moves;

    public Vector3 LocalPosition { get => localPosition; set => Change(ref localPosition, value); }

    public Quaternion LocalRotation { get => localRotation; set => Change(ref localRotation, value); }

    public Vector3 LocalScale { get => localScale; set => Change(ref localScale, value); }

    /// <summary>Counts up whenever the object or one above it moves; the renderer caches what stays the same.</summary>
    public int Moves
    {
        get
        {
            _ = World;
            return moves;
        }
    }

    public Matrix4x4 World
    {
        get
        {
            if (!stale) return world;
            world = Parent is null ? Local() : Local() * Parent.World;
            stale = false;
            return world;
        }
    }

    public Vector3 Position
    {
        get => stale ? World.Translation : world.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>Exact unless a parent is both rotated and scaled unevenly.</summary>
    public Vector3 WorldScale
    {
        get => Parent is null ? localScale : Parent.WorldScale * localScale;
        set => LocalScale = Parent is null ? value : value / Parent.WorldScale;
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>The angle about the vertical, in degrees.</summary>
    public float Turn
    {
        get => MathF.Atan2(Forward.X, Forward.Z) * 180 / MathF.PI;
        set => Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, value * MathF.PI / 180);
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 position) =>
        !World.IsIdentity && Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(position, inverse) : position;

    public void LookAt(Vector3 point)
    {
        var direction = point - Position;
        if (direction.X * direction.X + direction.Z * direction.Z > 1e-8f) Turn = MathF.Atan2(direction.X, direction.Z) * 180 / MathF.PI;
    }

    public Tween TweenPosition(Vector3 to, float seconds)
    {
        var from = Position;
        return Tween.Run(this, seconds, t => Position = Vector3.Lerp(from, to, t));
    }

    public Tween TweenLocalPosition(Vector3 to, float seconds)
    {
        var from = localPosition;
        return Tween.Run(this, seconds, t => LocalPosition = Vector3.Lerp(from, to, t));
    }

    public Tween TweenRotation(Quaternion to, float seconds)
    {
        var from = Rotation;
        return Tween.Run(this, seconds, t => Rotation = Quaternion.Slerp(from, to, t));
    }

    public Tween TweenLocalRotation(Quaternion to, float seconds)
    {
        var from = localRotation;
        return Tween.Run(this, seconds, t => LocalRotation = Quaternion.Slerp(from, to, t));
    }

    public Tween TweenScale(Vector3 to, float seconds)
    {
        var from = localScale;
        return Tween.Run(this, seconds, t => LocalScale = from + (to - from) * t);
    }

    /// <summary>Swells by the given amount and swings back to where it was.</summary>
    public Tween PunchScale(Vector3 by, float seconds)
    {
        var from = localScale;
        return Tween.Run(this, seconds, t => LocalScale = from + by * t).Ease(Ease.Punch).Done(() => LocalScale = from);
    }

    /// <summary>Scaled, turned and moved, without multiplying a matrix for each.</summary>
    private Matrix4x4 Local()
    {
        var turn = Matrix4x4.CreateFromQuaternion(localRotation);
        return Matrix4x4.Create(turn.X * localScale.X, turn.Y * localScale.Y, turn.Z * localScale.Z, new Vector4(localPosition, 1));
    }

    private void Change<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Moved();
    }

    /// <summary>An object that is already marked dirty has dirty children too, so marking stops there.</summary>
    private void Moved()
    {
        if (stale) return;
        stale = true;
        moves++;
        foreach (var child in children) child.Moved();
    }
}
