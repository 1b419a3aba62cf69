/*
 * Resets the place, rotation and scale of scene objects, copies them from one to another, and
 * finds directions between them. SetTransform and the short ResetTransform pass on to the fuller
 * methods, where the space chooses between world and local values. Scale is local in either space.
 */
namespace LadleLane.Game;

/// <summary>Whether places are meant in the world or as seen from the parent.</summary>
public enum Space { World, Self }

public static class TransformExtension
{
    /// <summary>
    /// Copies place and rotation in the world, but the scale as a local value, so under parents of
    /// different scale the two can still differ in size.
    /// </summary>
    public static void SetTransform(this SceneObject source, SceneObject destination, bool ignoreScale = false) =>
        source.SnapTransform(destination, snapScale: !ignoreScale);

    public static void ResetTransform(this SceneObject source, Space space = Space.Self) => source.ResetTransform(false, false, space);

    /// <summary>
    /// The place is reset in any case; the flags spare only rotation and scale. In Self the object
    /// lands on its parent's origin, in World on the world's.
    /// </summary>
    public static void ResetTransform(this SceneObject source, bool ignoreRotation, bool ignoreScale, Space space = Space.Self)
    {
        if (space == Space.World) source.Position = Vector3.Zero;
        else source.LocalPosition = Vector3.Zero;
        if (!ignoreRotation && space == Space.World) source.Rotation = Quaternion.Identity;
        else if (!ignoreRotation) source.LocalRotation = Quaternion.Identity;
        if (!ignoreScale) source.LocalScale = Vector3.One;
    }

    public static void SnapTransform(this SceneObject source, SceneObject destination, Space space = Space.World,
        bool snapPosition = true, bool snapRotation = true, bool snapScale = true)
    {
        // The local values are copied as numbers, so with different parents the two objects need
        // not meet in the world.
        if (snapPosition && space == Space.World) source.Position = destination.Position;
        else if (snapPosition) source.LocalPosition = destination.LocalPosition;
        if (snapRotation && space == Space.World) source.Rotation = destination.Rotation;
        else if (snapRotation) source.LocalRotation = destination.LocalRotation;
        if (snapScale) source.LocalScale = destination.LocalScale;
    }

    /// <summary>Straight ahead when the target has gone.</summary>
    public static Vector3 GetDirectionTo(this SceneObject source, SceneObject? target, bool dumpY = false) =>
        target.IsNull() ? source.Forward : source.GetDirectionTo(target.Position, dumpY);

    /// <summary>
    /// From the origin to (3, 4, 0) this gives (0.6, 0.8, 0), and (1, 0, 0) with dumpY. A point at
    /// the source itself gives zero.
    /// </summary>
    public static Vector3 GetDirectionTo(this SceneObject source, Vector3 point, bool dumpY = false)
    {
        var way = point - source.Position;
        return dumpY ? way.DumpYAndNormalize() : way.Direction();
    }
}
