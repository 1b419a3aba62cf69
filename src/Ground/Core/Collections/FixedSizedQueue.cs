using System.Collections.Concurrent;

namespace LadleLane.Game;

/// <summary>Keeps the latest few and forgets the oldest. Any thread may use it.</summary>
public sealed class FixedSizedQueue<T>(int size) : ConcurrentQueue<T>
{
    private readonly Lock syncObject = new();

    public int Size => size;

    public new void Enqueue(T item)
    {
        base.Enqueue(item);
        lock (syncObject)
            while (Count > size && TryDequeue(out _)) { }
    }
}
