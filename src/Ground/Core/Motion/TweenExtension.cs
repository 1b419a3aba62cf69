/*
 * Turns a speed into the duration that the underlying tweens take, by dividing the distance at the
 * time of the call. The axis versions replace one coordinate and pass on to TweenMove or
 * TweenLocalMove. Only TweenLookAt takes a duration itself.
 */
namespace LadleLane.Game;

/// <summary>Moves things at a speed, in units a second, however far they have to go.</summary>
public static class TweenExtension
{
    public static Tween TweenLookAt(this SceneObject thing, Vector3 point, float duration)
    {
        // A point closer than 0.00001 units gives no direction to look in, so the thing keeps its
        // rotation and the tween still takes its duration.
        var way = point - thing.Position;
        return thing.TweenRotation(way.LengthSquared() < 1e-10f ? thing.Rotation : Looking(Vector3.Normalize(way)), duration);
    }

    /// <summary>
    /// 6 units at a speed of 3 take 2 seconds. The speed must be above zero, or the duration is no
    /// usable number.
    /// </summary>
    public static Tween TweenMove(this SceneObject thing, Vector3 position, float speed) =>
        thing.TweenPosition(position, Vector3.Distance(thing.Position, position) / speed);

    /// <summary>
    /// The other two coordinates are those at the time of the call, and the tween heads for them
    /// too.
    /// </summary>
    public static Tween TweenMoveAtSpeedX(this SceneObject thing, float x, float speed) =>
        thing.TweenMove(thing.Position with { X = x }, speed);

    public static Tween TweenMoveAtSpeedY(this SceneObject thing, float y, float speed) =>
        thing.TweenMove(thing.Position with { Y = y }, speed);

    public static Tween TweenMoveAtSpeedZ(this SceneObject thing, float z, float speed) =>
        thing.TweenMove(thing.Position with { Z = z }, speed);

    /// <summary>
    /// Distance and speed are measured in the parent's units, so a scaled parent changes the speed
    /// seen in the world.
    /// </summary>
    public static Tween TweenLocalMove(this SceneObject thing, Vector3 position, float speed) =>
        thing.TweenLocalPosition(position, Vector3.Distance(thing.LocalPosition, position) / speed);

    public static Tween TweenLocalMoveAtSpeedX(this SceneObject thing, float x, float speed) =>
        thing.TweenLocalMove(thing.LocalPosition with { X = x }, speed);

    public static Tween TweenLocalMoveAtSpeedY(this SceneObject thing, float y, float speed) =>
        thing.TweenLocalMove(thing.LocalPosition with { Y = y }, speed);

    public static Tween TweenLocalMoveAtSpeedZ(this SceneObject thing, float z, float speed) =>
        thing.TweenLocalMove(thing.LocalPosition with { Z = z }, speed);

    /// <summary>
    /// Needs a unit vector, as Asin gives NaN beyond 1. Forward is +Z: (1, 0, 0) gives a yaw of 90
    /// degrees, (0, 1, 0) a pitch of -90, which looks up. There is never any roll.
    /// </summary>
    private static Quaternion Looking(Vector3 way) =>
        Quaternion.CreateFromYawPitchRoll(MathF.Atan2(way.X, way.Z), -MathF.Asin(way.Y), 0);
}
