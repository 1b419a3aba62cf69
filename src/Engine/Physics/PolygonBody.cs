using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using PlaneVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;
using Vector3 = System.Numerics.Vector3;

namespace LadleLane.Engine;

/// <summary>A rigid body with a convex outline. While it is enabled, its parent's <see cref="PhysicsPlane"/> moves it.</summary>
public sealed class PolygonBody : Behaviour
{
    public const int MostCorners = 24;

    private Body? body;

    /// <summary>It has begun to touch another.</summary>
    public event Action<PolygonBody>? Touched;

    /// <summary>In the object's own x and y; it grows with the object's scale.</summary>
    public Vector2[] Outline { get; set; } = [];

    /// <summary>A wall or a floor.</summary>
    public bool IsFixed { get; set; }

    public float Density { get; set; } = 1;

    public float Friction { get; set; } = 0.3f;

    public float Bounce { get; set; }

    /// <summary>How quickly it stops spinning by itself.</summary>
    public float AngularDamping { get; set; }

    /// <summary>In units a second.</summary>
    public float Speed => body?.LinearVelocity.Length() ?? 0;

    protected override void OnEnabled()
    {
        if (Object.Parent?.Get<PhysicsPlane>() is not { } plane) return;
        var along = Vector3.Transform(Vector3.UnitX, Object.LocalRotation);
        var place = new PlaneVector(Object.LocalPosition.X, Object.LocalPosition.Y);
        body = plane.World.CreateBody(place, MathF.Atan2(along.Y, along.X), IsFixed ? BodyType.Static : BodyType.Dynamic);
        body.Tag = this;
        body.AngularDamping = AngularDamping;
        var shape = body.CreatePolygon(Corners(), Density);
        (shape.Friction, shape.Restitution) = (Friction, Bounce);
    }

    protected override void OnDisabled()
    {
        body?.World.Remove(body);
        body = null;
    }

    internal void Follow()
    {
        if (IsFixed || body is not { Awake: true }) return;
        Object.LocalPosition = new Vector3(body.Position.X, body.Position.Y, Object.LocalPosition.Z);
        Object.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, body.Rotation);
    }

    internal void Touch(PolygonBody other) => Touched?.Invoke(other);

    private Vertices Corners() =>
        new(Outline.Select(corner => new PlaneVector(corner.X * Object.LocalScale.X, corner.Y * Object.LocalScale.Y)));
}
