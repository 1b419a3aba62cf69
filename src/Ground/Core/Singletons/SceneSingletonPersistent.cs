namespace LadleLane.Game;

/// <summary>A controller that outlives its scene. The first one to wake is the instance; later ones remove their object.</summary>
public abstract class SceneSingletonPersistent<T> : SceneSingletonCanDestroy<T> where T : SceneSingletonPersistent<T>
{
    protected override void Awake()
    {
        base.Awake();
        if (Instance == this) Object.SetParent(Scenes.Persistent);
    }
}
