namespace LadleLane.Engine;

/// <summary>Where a node is, how it is turned and how large. Two can be mixed, to fade from one clip into another.</summary>
public readonly record struct Pose(Vector3 Move, Quaternion Turn, Vector3 Scale)
{
    public static readonly Pose None = new(Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static Pose Of(SceneObject node) => new(node.LocalPosition, node.LocalRotation, node.LocalScale);

    public static Pose Mix(in Pose from, in Pose to, float share) => new(
        Vector3.Lerp(from.Move, to.Move, share),
        Quaternion.Slerp(from.Turn, to.Turn, share),
        Vector3.Lerp(from.Scale, to.Scale, share));

    /// <summary>This pose with another one on top, as a clip's movement lies on top of the rest.</summary>
    public Pose With(in Pose change) => new(Move + change.Move, Turn * change.Turn, Scale * change.Scale);

    public void Apply(SceneObject node)
    {
        node.LocalPosition = Move;
        node.LocalRotation = Turn;
        node.LocalScale = Scale;
    }
}
