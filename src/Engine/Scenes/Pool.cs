using System.Runtime.CompilerServices;

namespace LadleLane.Engine;

/// <summary>For behaviours that must know when their object leaves the pool and goes back.</summary>
public interface IPooled
{
    void OnSpawn();

    void OnDespawn();
}

/// <summary>
/// Reuses objects that come and go, such as coins, so that they make no garbage: take one with Spawn, give it back with Despawn.
/// </summary>
public static class Pool
{
    private static readonly Dictionary<ObjectTemplate, Stack<SceneObject>> resting = [];

    /// <summary>Lets go of those that were destroyed with their parent instead of given back.</summary>
    private static readonly ConditionalWeakTable<SceneObject, ObjectTemplate> origin = [];

    /// <summary>An object of the template below the parent, or below the current scene.</summary>
    public static SceneObject Spawn(
        ObjectTemplate template, SceneObject? parent = null, Vector3? position = null, Quaternion? rotation = null)
    {
        var thing = Take(template);
        thing.SetParent(parent ?? Scenes.Current, keepWorld: false);
        if (position is { } place) thing.Position = place;
        if (rotation is { } turn) thing.Rotation = turn;
        thing.SetActive(true);
        foreach (var pooled in thing.GetAll<IPooled>().ToArray()) pooled.OnSpawn();
        return thing;
    }

    public static void Despawn(SceneObject thing)
    {
        if (thing.IsDestroyed || thing.Parent is null) return;
        foreach (var pooled in thing.GetAll<IPooled>().ToArray()) pooled.OnDespawn();
        Tween.Kill(thing);
        thing.SetParent(null, keepWorld: false);
        if (!origin.TryGetValue(thing, out var template)) thing.Destroy();
        else resting[template].Push(thing);
    }

    internal static void Reset()
    {
        resting.Clear();
        origin.Clear();
    }

    private static SceneObject Take(ObjectTemplate template)
    {
        if (!resting.TryGetValue(template, out var rest)) resting[template] = rest = new Stack<SceneObject>();
        while (rest.TryPop(out var old))
            if (!old.IsDestroyed) return old;
        var thing = template.Create();
        origin.Add(thing, template);
        return thing;
    }
}
