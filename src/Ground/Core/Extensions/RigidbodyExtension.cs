/*
 * Switches collisions between sets of box colliders and sets a body's motion. The three axis
 * setters go through one private method, which turns the velocity into the body's own axes,
 * replaces one number and turns it back.
 */
namespace LadleLane.Game;

public static class RigidbodyExtension
{
    /// <summary>
    /// The pairs come from the arguments alone; the body only lends the call its name.
    /// </summary>
    public static void IgnoreCollision(this Rigidbody body, bool ignore, BoxCollider collider, BoxCollider[] others)
    {
        foreach (var other in others) collider.Ignore(other, ignore);
    }

    public static void IgnoreCollision(this Rigidbody body, bool ignore, BoxCollider[] colliders, BoxCollider[] others)
    {
        foreach (var collider in colliders) body.IgnoreCollision(ignore, collider, others);
    }

    public static void ResetVelocity(this Rigidbody body) => body.Velocity = Vector3.Zero;

    public static void ResetAngularVelocity(this Rigidbody body) => body.AngularVelocity = Vector3.Zero;

    public static void SetKinematic(this Rigidbody body, bool isKinematic) => body.IsKinematic = isKinematic;

    public static void SetLocalVelocity_X(this Rigidbody body, float value) => SetLocalVelocity(body, 0, value);

    public static void SetLocalVelocity_Y(this Rigidbody body, float value) => SetLocalVelocity(body, 1, value);

    public static void SetLocalVelocity_Z(this Rigidbody body, float value) => SetLocalVelocity(body, 2, value);

    /// <summary>Steering ends any rise or fall.</summary>
    private static void SetLocalVelocity(Rigidbody body, int axis, float value)
    {
        // With a yaw of 90 degrees, a world velocity of (3, 0, 0) is (0, 0, 3) here; setting X to
        // 1 gives (3, 0, -1) in the world.
        var local = Vector3.Transform(body.Velocity with { Y = 0 }, Quaternion.Inverse(body.Object.Rotation));
        local[axis] = value;
        body.Velocity = Vector3.Transform(local, body.Object.Rotation);
    }
}
