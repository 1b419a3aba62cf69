namespace LadleLane.Game;

public static class TransformUtil
{
    /// <summary>Puts one thing on another: a dish on a table, a tray into a paw. It keeps its size in the world.</summary>
    public static void SetLocalPos(SceneObject thing, SceneObject parent, Vector3 localPosition, Quaternion localRotation)
    {
        thing.SetParent(parent);
        thing.LocalPosition = localPosition;
        thing.LocalRotation = localRotation;
    }
}
