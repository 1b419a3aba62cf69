/*
 * Keeps services by key: GetInstance looks in the dictionary, and a miss makes the service on a
 * new object in the persistent scene.
 */
namespace LadleLane.Game;

/// <summary>One service for each key, made when first asked for.</summary>
public abstract class SceneMultiton<T> : Behaviour where T : SceneMultiton<T>, new()
{
    private static readonly Dictionary<string, T> instances = [];

    public static IReadOnlyCollection<T> Instances => instances.Values;

    public static T GetInstance(string key)
    {
        if (instances.TryGetValue(key, out var known)) return known;
        // Reset forgets the clearing after running it, so the first entry after that registers it
        // anew.
        if (instances.Count == 0) SingletonSlots.Filled(instances.Clear);
        return instances[key] = CreateInstance(key);
    }

    public static T CreateInstance(string key) => Scenes.Persistent.Add(new SceneObject(key)).AddBehaviour<T>();
}
