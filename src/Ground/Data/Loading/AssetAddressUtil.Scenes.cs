namespace LadleLane.Game;

/// <summary>Whether a scene takes the place of the others or comes in beside them.</summary>
public enum LoadSceneMode { Single, Additive }

public static partial class AssetAddressUtil
{
    private static readonly Dictionary<string, SceneObject> loadedScene = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Opens a scene by its name, whatever the case of its letters; one that still stands is given as it is.</summary>
    public static ValueTask<SceneObject> LoadScene(string sceneName, LoadSceneMode mode = LoadSceneMode.Single)
    {
        if (loadedScene.TryGetValue(sceneName, out var known) && !known.IsDestroyed) return ValueTask.FromResult(known);
        var address = Assets.Addresses<SceneTemplate>().FirstOrDefault(name => name.Equals(sceneName, StringComparison.OrdinalIgnoreCase));
        var template = Assets.Load<SceneTemplate>(address ?? sceneName)
            ?? throw new FileNotFoundException($"There is no scene '{sceneName}'");
        if (mode == LoadSceneMode.Single) CloseOthers();
        return ValueTask.FromResult(loadedScene[sceneName] = Scenes.Open(template.Root.Create()));
    }

    public static ValueTask<(SceneObject? Scene, bool Unloaded)> UnloadScene(string sceneName)
    {
        if (!loadedScene.Remove(sceneName, out var scene)) return default;
        if (!scene.IsDestroyed) Scenes.Close(scene);
        return ValueTask.FromResult<(SceneObject?, bool)>((scene, true));
    }

    /// <summary>Gives the object to make new ones from; making one is the caller's business.</summary>
    public static async ValueTask<ObjectTemplate?> SpawnSceneObject(
        string address, Action<ObjectTemplate>? onLoad = null, bool dontRelease = false)
    {
        var template = await LoadAsset<ObjectTemplate>(address, null, dontRelease);
        if (template is not null) onLoad?.Invoke(template);
        return template;
    }

    public static ValueTask<ObjectTemplate?> SpawnSceneObject(
        AssetReference reference, Action<ObjectTemplate>? onLoad = null, bool dontRelease = false) =>
        SpawnSceneObject(reference.RuntimeKey, onLoad, dontRelease);

    /// <summary>For those who look once a frame: gives nothing for as long as there is no such object.</summary>
    public static IEnumerable<ObjectTemplate?> Co_SpawnSceneObject(
        string address, Action<ObjectTemplate>? onLoad = null, bool dontRelease = false)
    {
        var template = SpawnSceneObject(address, onLoad, dontRelease).Result;
        do yield return template;
        while (template is null);
    }

    private static void CloseOthers()
    {
        foreach (var scene in Scenes.Roots.Where(scene => scene != Scenes.Persistent).ToList()) Scenes.Close(scene);
    }
}
