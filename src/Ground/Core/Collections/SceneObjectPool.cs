namespace LadleLane.Game;

/// <summary>Things to be used again, the longest unused first. For objects of a template there is <see cref="Pool"/>.</summary>
public sealed class SceneObjectPool<T>(int count, Func<T> createFunc)
{
    private readonly Queue<T> objectQueue = new(Enumerable.Range(0, count).Select(_ => createFunc()));

    public T Get() => objectQueue.TryDequeue(out var idle) ? idle : createFunc();

    /// <summary>Give each thing back once.</summary>
    public void Set(T thing) => objectQueue.Enqueue(thing);
}
