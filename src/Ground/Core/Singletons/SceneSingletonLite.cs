namespace LadleLane.Game;

/// <summary>A controller of its scene with hooks that only the one instance runs.</summary>
public abstract class SceneSingletonLite<T> : SceneSingletonCanDestroy<T> where T : SceneSingletonLite<T>
{
    protected sealed override void Awake()
    {
        base.Awake();
        if (Instance == this) OnCreate();
    }

    protected sealed override void Start()
    {
        if (Instance == this) OnBegin();
    }

    protected virtual void OnCreate() { }

    protected virtual void OnBegin() { }
}
