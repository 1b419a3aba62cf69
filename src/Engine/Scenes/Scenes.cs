namespace LadleLane.Engine;

/// <summary>The loaded scenes, side by side, and the place for objects that outlive them.</summary>
public static class Scenes
{
    private static readonly List<SceneObject> roots = [];

    public static IReadOnlyList<SceneObject> Roots => roots;

    /// <summary>What is put here stays when scenes go.</summary>
    public static SceneObject Persistent { get; private set; } = new("Persistent");

    /// <summary>Where new objects without a parent go.</summary>
    public static SceneObject Current { get; private set; } = Persistent;

    /// <summary>Brings a scene in beside the others and makes it the current one.</summary>
    public static SceneObject Open(SceneObject root)
    {
        roots.Add(root);
        Current = root;
        root.MakeRoot();
        return root;
    }

    public static void Close(SceneObject root)
    {
        roots.Remove(root);
        if (Current == root) Current = roots[^1];
        root.Destroy();
    }

    /// <summary>Every behaviour of a kind in all scenes, whether active or not.</summary>
    public static IEnumerable<T> All<T>() where T : class => roots.ToArray().SelectMany(root => root.GetAll<T>());

    internal static void Reset()
    {
        foreach (var root in roots.ToArray()) root.Destroy();
        roots.Clear();
        Behaviours.Reset();
        Persistent = Open(new SceneObject("Persistent"));
    }
}
