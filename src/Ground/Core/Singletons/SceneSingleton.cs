namespace LadleLane.Game;

/// <summary>A service of which one is wanted: found in the scenes, or made when first asked for.</summary>
public abstract class SceneSingleton<T> : Behaviour where T : SceneSingleton<T>, new()
{
    public static T Instance
    {
        get
        {
            if (SingletonSlot<T>.Live is { } live) return live;
            var found = Scenes.All<T>().FirstOrDefault(one => one.Object.IsActive) ?? Make();
            SingletonSlot<T>.Set(found);
            return found;
        }
    }

    private static T Make() => Scenes.Persistent.Add(new SceneObject(typeof(T).FullName!)).AddBehaviour<T>();
}
