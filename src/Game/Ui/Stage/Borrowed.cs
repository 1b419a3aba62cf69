namespace LadleLane.Game;

/// <summary>A thing of the pool that goes back there at the end of a scope, however the scope ends.</summary>
public readonly struct Borrowed(SceneObject? thing) : IDisposable
{
    public SceneObject? Thing => thing;

    public void Dispose()
    {
        if (thing is not null) Pool.Despawn(thing);
    }
}
