namespace LadleLane.Game;

/// <summary>A controller that lives with its scene. The first one to wake is the instance; later ones remove their object.</summary>
public abstract class SceneSingletonCanDestroy<T> : Behaviour where T : SceneSingletonCanDestroy<T>
{
    /// <summary>None before it has woken and after its scene has gone.</summary>
    public static T? Instance
    {
        get => SingletonSlot<T>.Live;
        set => SingletonSlot<T>.Set(value);
    }

    /// <summary>An override calls this first.</summary>
    protected override void Awake()
    {
        if (Instance is null) Instance = (T)this;
        else Object.Destroy();
    }
}
